import { DatePicker } from '@quidone/react-native-wheel-picker';
import { StyleSheet } from 'react-native';
import { getCurrentLocale } from '@/i18n/translate';
import { bottomSpace } from '@/ui/commons/layout';
import { DSTypography } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { DayText } from './DayText';
import type { DayPickerProps } from './dayPickerProps';

export const DayField = ({ day }: DayPickerProps) => <DayText day={day} />;

/** A date without a time counts as UTC, which west of Greenwich is the day before. */
const atNoon = (day: string) => `${day}T12:00:00`;

/** Three wheels, in the same order as the date in the field. They begin at the latest possible day. */
export const DayWheel = ({ day, min, max, onChange }: DayPickerProps) => (
  <View WHITE style={styles.wheels}>
    <DatePicker
      date={atNoon(day || max)}
      minDate={atNoon(min)}
      maxDate={atNoon(max)}
      locale={getCurrentLocale() === 'vi' ? 'vi' : 'en-GB'}
      onDateChanged={({ date }) => onChange(date)}
      itemTextStyle={styles.text}
    />
  </View>
);

const styles = StyleSheet.create({
  wheels: { alignItems: 'center', paddingBottom: bottomSpace },
  text: DSTypography.title2Reg,
});
