import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { DeliveryType } from '@/model/merchant/merchant';
import { isShopAboveCheckout } from '@/navigation/isShopAboveCheckout';
import { NavigationService } from '@/navigation/NavigationService';
import { afterTransition } from '@/platform/screen/afterTransition';
import { getMe } from '@/store/account/actions';
import { selectIsLoggedIn } from '@/store/account/auth';
import { refreshDynamicConfigs, updatePaymentMethod } from '@/store/app/actions';
import { removeBasketErrorItems } from '@/store/basket/actions';
import { usePriceRequest } from '@/store/basket/merchantBasket';
import { checkTooFastReorder, clearData, getRecommendedDishes, resetTryToReorderError, resumeChoices, validateOrder } from '@/store/checkout/actions';
import { selectCheckedFor, selectIsCheckoutLoading } from '@/store/checkout/checkout';
import { selectCheckoutMerchantId } from '@/store/checkout/checkoutRequest';
import { resetCoupon } from '@/store/coupon/actions';
import { keepCashByRecipient } from '@/store/express/actions';
import { useDispatch, useSelector, useStore } from '@/store/hooks';
import { getLoyaltyProfiles, selectLoyaltyOption } from '@/store/loyalty/actions';
import { getMerchant, setDeliveryType } from '@/store/merchant/actions';
import { selectChosenDeliveryType, selectIsMerchantLoading, useMerchant } from '@/store/merchant/merchantScreen';
import { getPaymentPromotions, getSavedPayments } from '@/store/payment/actions';
import { selectPaymentMethodType } from '@/store/payment/methods';
import { useAskAgain } from '@/ui/commons/useAskAgain';
import { useOnLeave, useOnOpen } from '@/ui/commons/useOnLeave';

/** Prepares the checkout when it opens, and cleans up when it closes. Returns a function that prices the basket; after changes that happens by itself. */
export function useCheckoutVisit(merchantId: string) {
  const dispatch = useDispatch();
  const priceRequest = usePriceRequest(merchantId);
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const validate = () => void dispatch(priceRequest);

  const dropCoupon = () => {
    dispatch(resetCoupon());
    dispatch(resetTryToReorderError());
  };
  useOnOpen(() => {
    dispatch(selectLoyaltyOption(null));
    dispatch(clearData());
  });
  useOnLeave(() => {
    dispatch(validateOrder.failure(null));
    dispatch(removeBasketErrorItems());
    dropCoupon();
  });

  const isMerchantMissing = useMerchant(merchantId) === null;
  const { getState } = useStore();
  const loadMerchant = useEffectEvent(() => {
    if (!merchantId || !isMerchantMissing) return;
    const deliveryType = selectChosenDeliveryType(getState(), merchantId);
    dispatch(getMerchant.request(merchantId));
    // The question for the merchant forgets the chosen way of delivery.
    if (deliveryType === DeliveryType.SELF_PICKUP) dispatch(setDeliveryType({ merchantId, deliveryType }));
  });
  const begin = useEffectEvent(() => {
    loadMerchant();
    dispatch(resumeChoices(merchantId));
  });
  useEffect(() => begin(), []);

  // “Home” may have another floor now. Browsers send six requests at a time, so this goes before the price, after which ORDER is ready.
  const loadCustomer = useEffectEvent(() => {
    if (isLoggedIn) dispatch(getMe.request());
  });
  // The recommended dishes come with the price: later they would move what lies below them.
  const price = useEffectEvent(() => {
    if (isShopAboveCheckout()) return;
    validate();
    dispatch(getRecommendedDishes.request(merchantId));
  });
  const loadRest = useEffectEvent(() => {
    // ORDER waits for a linked wallet.
    if (isLoggedIn) dispatch(getSavedPayments.request());
    dispatch(getPaymentPromotions.request());
    dispatch(checkTooFastReorder());
    if (isLoggedIn) dispatch(getLoyaltyProfiles.request());
    dispatch(refreshDynamicConfigs());
  });
  useAskAgain(() => {
    loadMerchant();
    loadCustomer();
    price();
    loadRest();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a reload opens the checkout before the customer is signed in again.
  useEffect(() => loadCustomer(), [isLoggedIn]);
  const hasCustomer = useRef(isLoggedIn);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another customer has other prices, ways to pay and coupons.
  useEffect(() => {
    // The end of a session empties the basket and opens home, so there is nothing to load.
    const isSessionOver = hasCustomer.current && !isLoggedIn;
    if (hasCustomer.current !== isLoggedIn) dropCoupon();
    hasCustomer.current = isLoggedIn;
    if (isSessionOver) return;
    price();
    return afterTransition(() => loadRest());
  }, [dispatch, isLoggedIn, priceRequest.type]);

  // “Add item” may open the shop above this checkout. There the customer may empty the basket or begin a group order, which takes the price away,
  // and a shop that fails to load takes the merchant away.
  const isFocused = useIsFocused();
  const restore = useEffectEvent(() => {
    const state = getState();
    // The only basket has been begun anew in another shop.
    const current = selectCheckoutMerchantId(state, merchantId);
    if (current !== merchantId) return NavigationService.navigate('Basket', { merchantId: current });
    if (!selectIsMerchantLoading(state, merchantId)) loadMerchant();
    if (selectCheckedFor(state) === null && !selectIsCheckoutLoading(state)) price();
  });
  useEffect(() => {
    if (isFocused) restore();
  }, [isFocused]);

  // Only parcels can be paid by the receiver, so food falls back to cash. A parcel's checkout may be open above this one.
  const isParcelMethod = useSelector(selectPaymentMethodType) === 'CASH_BY_RECIPIENT' && isFocused;
  useEffect(() => {
    if (!isParcelMethod) return;
    dispatch(updatePaymentMethod({ paymentMethod: 'CASH' }));
    dispatch(keepCashByRecipient());
  }, [dispatch, isParcelMethod]);

  return validate;
}
