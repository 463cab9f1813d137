import { Text as NativeText, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { LimitedMaximumQuantityTypes, type QuantityLimit } from '@/model/basket/limits';
import { AlertText } from '@/ui/commons/AlertText';
import { ColorPalette, DSTypography } from '@/ui/commons/theme';

/** Explains why an order can't have more of a dish. */
export function DishLimitInfo({ limit: { type, maxCount, room } }: { readonly limit: QuantityLimit }) {
  const key = type === LimitedMaximumQuantityTypes.HEAVY ? 'heavy_maxquantity_info' : 'dish_maxquantity_info';
  const parts = [
    translate(`${key}.0`),
    translate(`${key}.1`, { count: maxCount }),
    translate(`${key}.2`),
    translate(`${key}.3`, { count: room }),
    translate(`${key}.4`),
  ] as const;
  return (
    <AlertText captionReg GREY_600 text={parts.join('')} style={styles.text}>
      {parts[0]}
      <NativeText style={styles.number}>{parts[1]}</NativeText>
      {parts[2]}
      <NativeText style={styles.number}>{parts[3]}</NativeText>
      {parts[4]}
    </AlertText>
  );
}

const styles = StyleSheet.create({
  text: { marginBottom: 12 },
  number: { ...DSTypography.captionMed, color: ColorPalette.GREY_950 },
});
