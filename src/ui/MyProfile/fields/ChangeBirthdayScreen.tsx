import { useState } from 'react';
import { translate } from '@/i18n/translate';
import { MIN_BIRTHDAY, toBirthday, toDay } from '@/model/account/birthday';
import { selectUser } from '@/store/account/auth';
import { useSelector } from '@/store/hooks';
import { Text } from '@/ui/commons/Text';
import { DayField, DayWheel } from './dayPicker';
import { FieldScreen } from './FieldScreen';

export function ChangeBirthdayScreen() {
  const [day, setDay] = useState(toDay(useSelector(selectUser)?.birthday));
  const [today] = useState(() => toDay(new Date()));
  const picker = { day, min: MIN_BIRTHDAY, max: today, onChange: setDay };
  return (
    <FieldScreen title={translate('profile_date_of_birth')} changes={day ? { birthday: toBirthday(day) } : undefined} foot={<DayWheel {...picker} />}>
      <Text title3Reg GREY_600 style={{ marginBottom: 16 }}>
        {translate('profile_date_of_birth_description')}
      </Text>
      <DayField {...picker} />
    </FieldScreen>
  );
}
