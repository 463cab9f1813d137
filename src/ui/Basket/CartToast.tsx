import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useEffectEvent } from 'react';
import { Text as NativeText, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '@/i18n/translate';
import { getPriceText } from '@/model/price';
import { NavigationService } from '@/navigation/NavigationService';
import { selectIsServiceAvailable } from '@/store/app/appScreen';
import { selectBasketItemsCount, selectBasketItemsTotalPrice } from '@/store/basket/merchantBasket';
import { selectBasketIsGroupOrder } from '@/store/groupOrder/groupOrder';
import { useDispatch, useSelector } from '@/store/hooks';
import { getMerchantPromo } from '@/store/merchant/actions';
import { useMerchantPromo } from '@/store/merchant/merchantScreen';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { Icon } from '@/ui/commons/Icon';
import { useLiveText } from '@/ui/commons/speech';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { PromoTiers } from './PromoTiers';

type Props = {
  readonly merchantId: string;
  /** "basket": shown inside the basket, so pressing it doesn't open that. */
  readonly type?: 'default' | 'basket';
  readonly onCheckOut: () => void;
  /** Called with the covered height; 0 when it is hidden. */
  readonly onHeightChanged?: (height: number) => void;
};

/** The bar with the basket's dishes, savings and price, and the button to the checkout. Hidden while the basket is empty. */
export function CartToast(props: Props) {
  const { merchantId } = props;
  const dispatch = useDispatch();
  useEffect(() => void dispatch(getMerchantPromo.request(merchantId)), [dispatch, merchantId]);

  const hasTiers = useMerchantPromo(merchantId).length > 0;
  const isGroupOrder = useSelector((state) => selectBasketIsGroupOrder(state, merchantId));
  const count = useSelector((state) => selectBasketItemsCount(state, merchantId));
  // Phones tell that a dish has come into the basket. In the basket, the dishes themselves tell their quantities.
  useLiveText(props.type === 'basket' ? '' : translate('dish_count', { count }));
  return (hasTiers || isGroupOrder || count > 0) && <Bar {...props} count={count} isGroupOrder={isGroupOrder} />;
}

type BarProps = Props & { readonly count: number; readonly isGroupOrder: boolean };

function Bar({ merchantId, type = 'default', count, isGroupOrder, onCheckOut, onHeightChanged }: BarProps) {
  const { bottom } = useSafeAreaInsets();
  const tiers = useMerchantPromo(merchantId);
  const totalPrice = useSelector((state) => selectBasketItemsTotalPrice(state, merchantId));
  const price = getPriceText(totalPrice);
  const leave = useEffectEvent(() => onHeightChanged?.(0));
  useEffect(() => () => leave(), []);

  const hasButtons = isGroupOrder || count > 0;
  return (
    <View style={styles.bar} onLayout={({ nativeEvent: { layout } }) => onHeightChanged?.(layout.height)}>
      <LinearGradient colors={fade} style={styles.fade} />
      {tiers.length > 0 && <PromoTiers tiers={tiers} totalPrice={totalPrice} />}
      <View WHITE style={[styles.panel, hasButtons && styles.buttons, { paddingBottom: bottom || (hasButtons ? 20 : 0) }]}>
        {isGroupOrder ? (
          <AnimatedButton
            text={translate('group_order.button_view')}
            onPress={() => NavigationService.navigate('GroupOrderReview')}
            containerStyle={styles.order}
          />
        ) : type === 'basket' ? (
          <OrderRow count={count} price={price} onPress={onCheckOut} />
        ) : (
          count > 0 && <Buttons merchantId={merchantId} count={count} price={price} onCheckOut={onCheckOut} />
        )}
      </View>
    </View>
  );
}

type ButtonsProps = { readonly merchantId: string; readonly count: number; readonly price: string; readonly onCheckOut: () => void };

function Buttons({ merchantId, count, price, onCheckOut }: ButtonsProps) {
  const isServiceAvailable = useSelector(selectIsServiceAvailable);
  const title = translate('order_title') + (price && ' · ');
  const color = isServiceAvailable ? ColorPalette.MINT_400 : ColorPalette.DISABLED;
  return (
    <>
      <Touchable
        disabled={!isServiceAvailable}
        accessibilityLabel={`${translate('title.basket')}, ${translate('dish_count', { count })}`}
        onPress={() => NavigationService.navigate('BasketModal', { merchantId })}
        style={[styles.count, { borderColor: color }]}
      >
        <Icon name="Basket" width={32} height={32} fill={color} />
        <Text testID="cart_count" title3Med MINT_400 DISABLED={!isServiceAvailable}>
          {count}
        </Text>
      </Touchable>
      <AnimatedButton
        text={title + price}
        isOneLine
        disabled={!isServiceAvailable}
        disabledBackgroundColor={ColorPalette.DISABLED}
        onPress={onCheckOut}
        containerStyle={styles.order}
        style={styles.orderContent}
      >
        <NativeText testID="cart_button_title">{title}</NativeText>
        <NativeText testID="cart_price">{price}</NativeText>
      </AnimatedButton>
    </>
  );
}

type OrderRowProps = { readonly count: number; readonly price: string; readonly onPress: () => void };

const OrderRow = ({ count, price, onPress }: OrderRowProps) => (
  <Touchable MINT_400 testID="cart_button_title" onPress={onPress} style={[styles.order, styles.row]}>
    <Text title4Med WHITE>
      {translate('dish_count', { count })}
    </Text>
    <Text title3Med WHITE>
      {translate('order_title')}
    </Text>
    <Text title4Med WHITE>
      {price}
    </Text>
  </Touchable>
);

const fade = ['rgba(255, 255, 255, 0)', ColorPalette.WHITE] as const;

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none' },
  fade: { height: 24, pointerEvents: 'none' },
  panel: { flexDirection: 'row', gap: 12, paddingHorizontal: 16 },
  buttons: { paddingTop: 12 },
  count: { width: 80, height: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4, borderWidth: 1, borderRadius: 8 },
  order: { flex: 1, height: 48, borderRadius: 8 },
  orderContent: { height: 48, paddingHorizontal: 8, paddingVertical: 0 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 16 },
});
