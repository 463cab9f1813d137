import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { translate } from '@/i18n/translate';
import { DataTouchable } from '@/ui/commons/DataTouchable';
import { Text } from '@/ui/commons/Text';
import { ColorPalette, Shadows } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { capitalizeWords } from '@/utils/text';

type Props = {
  /** The coupon is applied to the order at the checkout. */
  readonly isSelected?: boolean;
  readonly enabled?: boolean;
  readonly onOpen: () => void;
  /** Without this, the right part can't be pressed. */
  readonly onUse?: () => void;
  readonly style?: StyleProp<ViewStyle>;
  readonly ticketStyle?: StyleProp<ViewStyle>;
  readonly children: ReactNode;
};

/** The look of all coupons: the left part opens the details, the right part applies or removes the coupon. */
export function CouponTicket({ isSelected = false, enabled = true, onOpen, onUse, style, ticketStyle, children }: Props) {
  const look = [styles.part, !enabled && styles.disabled, isSelected && styles.selected];
  const pressed = isSelected ? ColorPalette.MINT_200 : ColorPalette.MINT_50;
  return (
    <View style={[styles.card, style]}>
      <DataTouchable testID="coupon_detail" onPress={onOpen} underlayColor={pressed} style={[styles.ticket, look, ticketStyle]}>
        <View MINT_400 GREY_300={!enabled} style={styles.edge} />
        {children}
      </DataTouchable>
      <DataTouchable
        testID="coupon_use"
        disabled={!onUse}
        onPress={onUse}
        underlayColor={enabled ? pressed : ColorPalette.GREY_200}
        style={[styles.stub, look]}
      >
        <View style={styles.seam} />
        <Text title4Med MINT_400 GREY_500={!enabled} numberOfLines={2} style={styles.action}>
          {capitalizeWords(translate(isSelected ? 'button.cancel' : 'button.use'))}
        </Text>
      </DataTouchable>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row' },
  part: { backgroundColor: ColorPalette.WHITE, borderWidth: 1, borderColor: ColorPalette.WHITE, ...Shadows.black02 },
  disabled: { backgroundColor: ColorPalette.GREY_200, borderColor: ColorPalette.GREY_200 },
  selected: { backgroundColor: ColorPalette.MINT_50, borderColor: ColorPalette.MINT_200 },
  ticket: {
    width: '79%',
    paddingLeft: 20,
    paddingRight: 12,
    borderRightWidth: 0,
    borderTopLeftRadius: 4,
    borderBottomLeftRadius: 4,
    borderTopRightRadius: 12,
    borderBottomRightRadius: 12,
    overflow: 'hidden',
  },
  edge: { position: 'absolute', left: 0, top: 0, bottom: 0, width: 8 },
  stub: {
    width: '21%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderLeftWidth: 0,
    borderTopLeftRadius: 12,
    borderBottomLeftRadius: 12,
    borderTopRightRadius: 4,
    borderBottomRightRadius: 4,
  },
  seam: { position: 'absolute', left: 0, height: 44, borderLeftWidth: 1, borderStyle: 'dashed', borderColor: ColorPalette.GREY_300 },
  action: { textAlign: 'center' },
});
