import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { afterTransition } from '@/platform/afterTransition';
import { getMe } from '@/store/account/actions';
import { selectIsLoggedIn } from '@/store/account/auth';
import { refreshDynamicConfigs, updatePaymentMethod } from '@/store/app/actions';
import { removeBasketErrorItems } from '@/store/basket/actions';
import { usePriceRequest } from '@/store/basket/merchantBasket';
import { checkTooFastReorder, clearData, getRecommendedDishes, resetTryToReorderError, validateOrder } from '@/store/checkout/actions';
import { resetCoupon } from '@/store/coupon/actions';
import { useDispatch, useSelector } from '@/store/hooks';
import { getLoyaltyProfiles, selectLoyaltyOption } from '@/store/loyalty/actions';
import { getMerchant } from '@/store/merchant/actions';
import { useMerchant } from '@/store/merchant/merchantScreen';
import { getPaymentPromotions, getSavedPayments } from '@/store/payment/actions';
import { selectPaymentMethodType } from '@/store/payment/methods';
import { useAskAgain } from '@/ui/commons/useAskAgain';

/** What belongs to coming to the checkout and to leaving it. It returns what has the basket priced; while the checkout is open its changes are priced by themselves. */
export function useCheckoutVisit(merchantId: string) {
  const dispatch = useDispatch();
  const priceRequest = usePriceRequest(merchantId);
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const validate = () => void dispatch(priceRequest);

  useEffect(() => {
    dispatch(selectLoyaltyOption(null));
    dispatch(clearData());
    return () => {
      dispatch(validateOrder.failure(null));
      dispatch(removeBasketErrorItems());
    };
  }, [dispatch]);

  const isMerchantMissing = useMerchant(merchantId) === null;
  const loadMerchant = useEffectEvent(() => {
    if (merchantId && isMerchantMissing) dispatch(getMerchant.request(merchantId));
  });
  useEffect(() => loadMerchant(), []);
  useAskAgain(() => {
    loadMerchant();
    validate();
  });

  const price = useEffectEvent(validate);
  const loadRest = useEffectEvent(() => {
    dispatch(getPaymentPromotions.request());
    dispatch(checkTooFastReorder());
    if (isLoggedIn) {
      dispatch(getLoyaltyProfiles.request());
      dispatch(getSavedPayments.request());
      dispatch(getMe.request());
    }
    dispatch(refreshDynamicConfigs());
    dispatch(getRecommendedDishes.request(merchantId));
  });
  const hasCustomer = useRef(isLoggedIn);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another customer has other prices, ways to pay and coupons.
  useEffect(() => {
    // A session that ends takes the basket along, and the way leads home.
    const isSessionOver = hasCustomer.current && !isLoggedIn;
    hasCustomer.current = isLoggedIn;
    if (isSessionOver) return;
    price();
    const stop = afterTransition(() => loadRest());
    return () => {
      stop();
      dispatch(resetCoupon());
      dispatch(resetTryToReorderError());
    };
  }, [dispatch, isLoggedIn, priceRequest.type]);

  // The one who receives a parcel can pay for it; a meal is paid by whoever orders it. A parcel's checkout may lie over this one.
  const isFocused = useIsFocused();
  const isParcelMethod = useSelector(selectPaymentMethodType) === 'CASH_BY_RECIPIENT' && isFocused;
  useEffect(() => {
    if (isParcelMethod) dispatch(updatePaymentMethod({ paymentMethod: 'CASH' }));
  }, [dispatch, isParcelMethod]);

  return validate;
}
