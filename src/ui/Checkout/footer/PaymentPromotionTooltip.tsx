import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { ColorPalette, Shadows } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

/** Tells the customer that some payment methods have a promotion. */
export const PaymentPromotionTooltip = () => (
  <View GOLD style={styles.bubble}>
    <Icon name="PromoIcon" width={24} height={24} fill={ColorPalette.WHITE} />
    <Text title4Med WHITE numberOfLines={1} style={styles.text}>
      {translate('payment_promotion_tooltip')}
    </Text>
    <Icon name="TooltipDownArrow" width={13} height={7} fill={ColorPalette.GOLD} containerStyle={styles.arrow} />
  </View>
);

const styles = StyleSheet.create({
  bubble: { ...Shadows.black04, flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 6, padding: 8, borderRadius: 4 },
  text: { flexShrink: 1 },
  arrow: { position: 'absolute', bottom: -6, left: '30%' },
});
