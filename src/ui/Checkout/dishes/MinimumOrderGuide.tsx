import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { getPriceText } from '@/model/price';
import { sendEvent } from '@/platform/vendors/analytics';
import { useDeliveryConfig } from '@/store/app/configs';
import { selectValidatedOrder } from '@/store/checkout/checkout';
import { useSelector } from '@/store/hooks';
import { useMerchantType } from '@/store/merchant/merchantState';
import { useBasket } from '@/ui/Basket/useBasket';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

/** Leads back to the menu, and shows what more dishes would save. */
export function MinimumOrderGuide({ merchantId }: { readonly merchantId: string }) {
  const basket = useBasket(merchantId);
  const minOrder = getPriceText(useDeliveryConfig(useMerchantType(merchantId) ?? '', 'minimumOrderAmount'));
  const details = useSelector(selectValidatedOrder)?.deliveryFeeDetails;
  const surcharge = details?.find(({ type }) => type === 'minimum_order')?.amount ?? 0;

  function openMenu() {
    sendEvent('Small Order Fee Tooltip');
    basket.openMenu();
  }

  return (
    <View WHITE style={styles.block}>
      <Touchable hitSlop={8} onPress={openMenu} style={styles.add}>
        <Text title4Med MINT_500>
          {translate('minimum_order_add_item')}
        </Text>
      </Touchable>
      {surcharge > 0 && minOrder !== '' && (
        <Touchable onPress={openMenu}>
          <Icon name="TooltipUpArrow" width={48} height={10} fill={ColorPalette.ORANGE_50} />
          <View ORANGE_50 style={styles.box}>
            <Text captionReg ORANGE_900 style={styles.words}>
              {translate('minimum_order_guide', { minOrderSurcharge: getPriceText(surcharge), minOrder })}
            </Text>
            <Icon name="SmallPlus" width={24} height={24} fill={ColorPalette.ORANGE_900} />
          </View>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 16 },
  add: { alignSelf: 'flex-start', paddingVertical: 4 },
  box: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12, paddingVertical: 8, borderRadius: 8 },
  words: { flex: 1 },
});
