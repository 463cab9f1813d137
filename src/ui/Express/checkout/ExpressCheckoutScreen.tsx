import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { getCoupons } from '@/store/coupon/actions';
import { selectAreCouponsForFood } from '@/store/coupon/coupons';
import { selectExpressIsLoading } from '@/store/express/express';
import { selectIsBooking } from '@/store/express/expressBookings';
import { selectExpressPrices } from '@/store/express/prices';
import { useDispatch, useSelector } from '@/store/hooks';
import { getSavedPayments } from '@/store/payment/actions';
import { CouponStrip } from '@/ui/Checkout/coupons/CouponStrip';
import { useOrderCoupon } from '@/ui/Coupon/useOrderCoupon';
import { DividerLine } from '@/ui/commons/DividerLine';
import { Picture } from '@/ui/commons/Picture';
import { Screen } from '@/ui/commons/Screen';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { ExpressAddressCard } from '@/ui/Express/ExpressAddressCard';
import { ExpressPriceView } from '@/ui/Express/ExpressPriceView';
import { ExpressCheckoutFooter } from './ExpressCheckoutFooter';
import { AddOnsView, DeliveryTypeView, PackageView } from './ParcelRows';

/** The last step before a rider is booked: the parcel, its price and its payment. */
export function ExpressCheckoutScreen() {
  const dispatch = useDispatch();
  const isPricing = useSelector(selectExpressIsLoading);
  const isBooking = useSelector(selectIsBooking);
  useEffect(() => void dispatch(getSavedPayments.request()), [dispatch]);
  useLoadCoupons();

  return (
    <Screen title={translate('order_title')} isLoading={isPricing || isBooking} dim>
      <ScrollView style={styles.ground} contentContainerStyle={styles.content}>
        <DetailsHeader />
        <View WHITE>
          <ExpressAddressCard borderWidth={0} canSwap={false} showNote={false} />
          <DividerLine type="inset" />
          <PackageView />
          <DividerLine type="inset" />
          <DeliveryTypeView />
          <AddOnsView />
        </View>
        <Text title4Med GREY_600 role="heading" style={styles.heading}>
          {translate('express.payment_details')}
        </Text>
        <Bill />
        <ExpressCouponListHorizontal />
      </ScrollView>
      <ExpressCheckoutFooter />
    </Screen>
  );
}

/** Loads the coupons for parcels when the checkout opens, and again after a food checkout above it has loaded a merchant's. */
function useLoadCoupons() {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const areForFood = useSelector(selectAreCouponsForFood);
  const hasAsked = useRef(false);
  useEffect(() => {
    if (!isFocused || (hasAsked.current && !areForFood)) return;
    hasAsked.current = true;
    dispatch(getCoupons.request(null));
  }, [dispatch, isFocused, areForFood]);
}

const DetailsHeader = () => (
  <View style={styles.header}>
    <Text title4Med GREY_600 role="heading">
      {translate('express.delivery_details')}
    </Text>
    <Touchable testID="express_checkout_change_info_button" hitSlop={12} onPress={NavigationService.back}>
      <Text title4Med MINT_500>
        {translate('common.change')}
      </Text>
    </Touchable>
  </View>
);

/** Drawn like a receipt. */
const Bill = () => (
  <>
    <View WHITE>
      <ExpressPriceView prices={useSelector(selectExpressPrices) ?? {}} from="ExpressCheckoutScreen" />
    </View>
    <Picture name="img_order_bottom_bg" width="100%" />
  </>
);

function ExpressCouponListHorizontal() {
  const { coupons, isApplied, use, cancel } = useOrderCoupon(true);
  return (
    <CouponStrip
      coupons={coupons}
      isApplied={isApplied}
      from="ExpressCheckoutScreen"
      onPress={({ code }) => (isApplied(code) ? cancel() : use(code))}
    />
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: ColorPalette.GREY_100 },
  content: { paddingBottom: 24 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 16, paddingTop: 20, paddingBottom: 10 },
  heading: { paddingHorizontal: 16, paddingTop: 20, paddingBottom: 10 },
});
