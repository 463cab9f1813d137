import { DatePicker } from '@quidone/react-native-wheel-picker';
import { StyleSheet } from 'react-native';
import { getCurrentLocale } from '@/i18n/translate';
import { bottomSpace } from '@/ui/commons/layout';
import { DSTypography } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { DayText } from './DayText';
import type { DayPickerProps } from './dayPickerProps';

export const DayField = ({ day }: DayPickerProps) => <DayText day={day} />;

/** A date alone would be read as one in UTC: west of Greenwich that is the day before. */
const atNoon = (day: string) => `${day}T12:00:00`;

/** Three wheels, in the order in which the field shows the date. They stand at the latest day until one is chosen. */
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
