import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/platform/vendors/analytics';
import { selectHeldQuantity, selectMerchantIdOfOnlyBasket } from '@/store/basket/merchantBasket';
import { selectBasketIsGroupOrder } from '@/store/groupOrder/groupOrder';
import { useSelector } from '@/store/hooks';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette, Shadows } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

/** Opens the merchant of the customer's single basket or group order. */
export function BasketShortcut({ bottom }: { readonly bottom: number }) {
  const merchantId = useSelector(selectMerchantIdOfOnlyBasket);
  const isGroupOrder = useSelector(selectBasketIsGroupOrder);
  const count = useSelector((state) => selectHeldQuantity(state, merchantId));
  if (!merchantId) return null;

  function open() {
    sendEvent('Select Basket Shortcut', { isGroupOrder, from: 'home screen' });
    NavigationService.navigate('Merchant', { merchantId });
  }

  return (
    <View style={[styles.place, { bottom }]}>
      <Touchable MINT_400 onPress={open} testID="cart_button" accessibilityLabel={translate('title.basket')} style={styles.button}>
        <Icon name="Basket" width={32} height={32} fill={ColorPalette.WHITE} />
      </Touchable>
      {isGroupOrder ? (
        <View WHITE style={styles.group}>
          <Text textBtn MINT_400 numberOfLines={1}>
            {translate('group_order.title')}
          </Text>
        </View>
      ) : (
        <View WHITE style={styles.badge}>
          <Text title5Med MINT_500 testID="cart_badge">
            {count}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 24, width: 64, height: 64 },
  button: { ...Shadows.black06, width: 64, height: 64, borderRadius: 32, alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    minWidth: 22,
    height: 22,
    paddingHorizontal: 4,
    borderRadius: 11,
    borderWidth: 2,
    borderColor: ColorPalette.MINT_400,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  group: {
    ...Shadows.type2,
    position: 'absolute',
    right: 45,
    bottom: 0,
    height: 27,
    paddingHorizontal: 8,
    borderRadius: 24,
    borderWidth: 2,
    borderColor: ColorPalette.MINT_400,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
