import { type ReactNode, useRef } from 'react';
import { type View as NativeView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ColorPalette, Shadows } from '@/ui/commons/theme';
import { ZRTooltip } from '@/ui/commons/tooltip/ZRTooltip';
import { View } from '@/ui/commons/View';
import { PaymentPromotionTooltip } from './PaymentPromotionTooltip';

type Props = {
  /** Why ordering isn't possible now. */
  readonly obstacle: ReactNode;
  readonly paymentMethod: ReactNode;
  readonly coupon: ReactNode;
  readonly total: ReactNode;
  readonly button: ReactNode;
  /** Some payment methods have a promotion. */
  readonly hasPromotions: boolean;
};

/** The lower end of a checkout for food or parcels: payment method, price and button. */
export function FooterPanel({ obstacle, paymentMethod, coupon, total, button, hasPromotions }: Props) {
  const { bottom } = useSafeAreaInsets();
  const row = useRef<NativeView>(null);
  return (
    <View WHITE style={[styles.panel, { paddingBottom: bottom || 24 }]}>
      {obstacle}
      <View ref={row} style={styles.row}>
        {paymentMethod}
        <View GREY_200 style={styles.divider} />
        {coupon}
        <ZRTooltip target={row} isVisible={hasPromotions} isAbove alignment="leading" duration={3000} content={<PaymentPromotionTooltip />} />
      </View>
      <View style={styles.orderRow}>
        {total}
        {button}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { ...Shadows.black06Top, borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: ColorPalette.BLACK_BORDER_RGB2 },
  row: { height: 56, flexDirection: 'row', alignItems: 'center' },
  divider: { width: 1, height: 32 },
  // With enlarged text the button goes below the price.
  orderRow: {
    minHeight: 50,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 12,
    paddingHorizontal: 16,
  },
});
