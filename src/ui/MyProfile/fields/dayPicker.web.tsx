import type { ChangeEvent, MouseEvent } from 'react';
import { translate } from '@/i18n/translate';
import { View } from '@/ui/commons/View';
import { DayText } from './DayText';
import type { DayPickerProps } from './dayPickerProps';

/** The browser's own date field, invisible above the date, so that a press opens the usual calendar or wheels. */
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

/** Without this, only a press on the field's small icon opens the calendar. */
const open = ({ currentTarget }: MouseEvent<HTMLInputElement>) => currentTarget.showPicker?.();

const cover = { position: 'absolute', inset: 0, width: '100%', opacity: 0, cursor: 'pointer' } as const;

export const DayWheel = (_: DayPickerProps) => null;
