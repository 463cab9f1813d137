import { ScrollView, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { editNote } from '@/navigation/editNote';
import { updateOrderMemo } from '@/store/checkout/actions';
import { selectIsIncludedNonPartnerFee, selectIsShowSurchargeIcon, selectValidatedOrder } from '@/store/checkout/checkout';
import { selectMemo, selectNotedBasketId } from '@/store/checkout/checkoutRequest';
import { useDispatch, useSelector } from '@/store/hooks';
import { selectLoyaltyTierMetadata } from '@/store/loyalty/loyalty';
import { useMerchantInfo } from '@/store/merchant/merchantState';
import { DividerLine } from '@/ui/commons/DividerLine';
import { Picture } from '@/ui/commons/Picture';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { MemoRow } from '@/ui/Dish/MemoRow';
import { FeeBreakdown } from '@/ui/Order/bill/FeeBreakdown';
import { LoyaltyCoinBanner } from './coins/LoyaltyCoinBanner';
import { CheckoutCouponStrip } from './coupons/CheckoutCouponStrip';
import { CheckoutDishList } from './dishes/CheckoutDishList';
import { MinimumOrderGuide } from './dishes/MinimumOrderGuide';
import { BasketCheckAddressBanner } from './header/BasketCheckAddressBanner';
import { CheckoutDeliveryHeader } from './header/CheckoutDeliveryHeader';
import { AdultItemsNotice } from './notices/AdultItemsNotice';
import { DelayedDeliveryInfo } from './notices/DelayedDeliveryInfo';
import { DoorToDoorOption } from './notices/DoorToDoorOption';
import { RecommendedDishes } from './recommended/RecommendedDishes';
import { RiderTipSection } from './tip/RiderTipSection';

type Props = { readonly merchantId: string };

/** The order above its button: the address, the dishes and the price. */
export const CheckoutBody = ({ merchantId }: Props) => (
  <ScrollView keyboardShouldPersistTaps="handled" style={styles.body} contentContainerStyle={styles.content}>
    <CheckoutDeliveryHeader merchantId={merchantId} />
    <BasketCheckAddressBanner merchantId={merchantId} />
    <DoorToDoorOption merchantId={merchantId} />
    <DividerLine type="thick" />
    <DelayedDeliveryInfo merchantId={merchantId} />
    <CheckoutDishList merchantId={merchantId} />
    <MinimumOrderGuide merchantId={merchantId} />
    <RecommendedDishes merchantId={merchantId} />
    <OrderNote merchantId={merchantId} />
    <LoyaltyCoinBanner merchantId={merchantId} />
    <Bill merchantId={merchantId} />
    <AdultItemsNotice />
    <CheckoutCouponStrip merchantId={merchantId} />
    <RiderTipSection merchantId={merchantId} />
  </ScrollView>
);

function OrderNote({ merchantId }: Props) {
  const dispatch = useDispatch();
  const basketId = useSelector((state) => selectNotedBasketId(state, merchantId));
  const memo = useSelector((state) => selectMemo(state, merchantId)) ?? '';
  const merchantType = useMerchantInfo(merchantId)?.type;

  async function write() {
    const orderMemo = await editNote({ memo, merchantType });
    if (orderMemo !== undefined) dispatch(updateOrderMemo({ orderMemo, basketId }));
  }
  return (
    <View WHITE>
      <MemoRow placeholder={translate('order_note_button')} memo={memo} onChangeNote={write} />
    </View>
  );
}

/** The lines of the price, drawn like a receipt. */
function Bill({ merchantId }: Props) {
  const merchant = useMerchantInfo(merchantId);
  const validated = useSelector(selectValidatedOrder);
  const hasNonPartnerFee = useSelector(selectIsIncludedNonPartnerFee);
  const isShowSurchargeIcon = useSelector(selectIsShowSurchargeIcon);
  const { coinUrl } = useSelector(selectLoyaltyTierMetadata);
  if (!validated) return null;
  return (
    <>
      <View WHITE>
        <FeeBreakdown
          basket={validated}
          from="Basket"
          deliveryType={merchant?.deliveryType}
          merchantType={merchant?.type}
          hasNonPartnerFee={hasNonPartnerFee}
          isShowSurchargeIcon={isShowSurchargeIcon}
          coinUrl={coinUrl}
        />
      </View>
      <Picture name="img_order_bottom_bg" width="100%" />
    </>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, backgroundColor: ColorPalette.GREY_100 },
  content: { paddingBottom: 24 },
});
