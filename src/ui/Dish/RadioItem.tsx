import { StyleSheet } from 'react-native';
import { DataTouchable } from '@/ui/commons/DataTouchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { OptionName } from './OptionName';
import { OptionPriceText } from './OptionPriceText';
import type { OptionItemProps } from './optionItemProps';
import { optionStyles } from './optionStyles';

/** An option of a group that allows only one. */
export function RadioItem({ item, isSoldOutDish, isLast, onChange }: OptionItemProps) {
  const isChosen = (item.quantity ?? 0) > 0;
  const isDisabled = isSoldOutDish || item.isSoldOut === true;
  return (
    <DataTouchable
      role="radio"
      aria-checked={isChosen}
      aria-disabled={isDisabled}
      disabled={isDisabled}
      onPress={() => onChange(1)}
      style={[optionStyles.row, !isLast && optionStyles.line]}
    >
      <View style={[styles.ring, isChosen && styles.chosen, isDisabled && styles.faint]}>{isChosen && <View MINT_400 style={styles.dot} />}</View>
      <OptionName item={item} isChosen={isChosen} isFaint={isDisabled} testID="dishmodal_option_radio_name" />
      <OptionPriceText price={item.price} originPrice={item.originalPrice} disabled={isDisabled} />
    </DataTouchable>
  );
}

const styles = StyleSheet.create({
  ring: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: ColorPalette.GREY_400,
  },
  chosen: { borderColor: ColorPalette.MINT_400 },
  faint: { borderColor: ColorPalette.GREY_200 },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
