import type { ChangeEvent, MouseEvent } from 'react';
import { translate } from '@/i18n/translate';
import { View } from '@/ui/commons/View';
import { DayText } from './DayText';
import type { DayPickerProps } from './dayPickerProps';

/** The browser's own field lies unseen over the date: it opens the calendar or the wheels that people know there. */
export const DayField = ({ day, min, max, onChange }: DayPickerProps) => (
  <View>
    <DayText hasCalendar day={day} />
    <input
      type="date"
      aria-label={translate('profile_date_of_birth')}
      defaultValue={day}
      min={min}
      max={max}
      onClick={open}
      onChange={({ target }: ChangeEvent<HTMLInputElement>) => target.value && target.validity.valid && onChange(target.value)}
      style={cover}
    />
  </View>
);

/** Elsewhere only a press on its small picture would. */
const open = ({ currentTarget }: MouseEvent<HTMLInputElement>) => currentTarget.showPicker?.();

const cover = { position: 'absolute', inset: 0, width: '100%', opacity: 0, cursor: 'pointer' } as const;

export const DayWheel = (_: DayPickerProps) => null;
