import type { PlainTextKey } from '@/i18n/translate';
import { GenderType } from '@/model/account/user';

export const genders: Readonly<Record<GenderType, PlainTextKey>> = {
  [GenderType.MALE]: 'gender.male',
  [GenderType.FEMALE]: 'gender.female',
  [GenderType.OTHER]: 'gender.other',
};
