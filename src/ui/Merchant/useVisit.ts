import { type NavigationProp, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getMenu } from '@/model/merchant/menu';
import { DeliveryType, type MerchantRecord } from '@/model/merchant/merchant';
import { isCheckoutOpen } from '@/navigation/isCheckoutOpen';
import { NavigationService } from '@/navigation/NavigationService';
import type { RouteParams } from '@/navigation/routes';
import { afterTransition } from '@/platform/screen/afterTransition';
import { selectUser } from '@/store/account/auth';
import { selectPosition } from '@/store/address/address';
import { addBaskets } from '@/store/basket/actions';
import { useDispatch, useSelector } from '@/store/hooks';
import { getMerchant, resetMerchant, setDeliveryType } from '@/store/merchant/actions';
import { useMerchantVisit } from '@/store/merchant/merchantScreen';
import { useOnLeave } from '@/ui/commons/useOnLeave';
import { trackArrival, trackVisit } from './trackMerchant';
import { useShowDish } from './useOpenDish';

type Params = RouteParams['Merchant'];

/** Loads a merchant for its page, and handles opening and leaving the page. */
export function useVisit(params: Params) {
  const { merchantId } = params;
  const dispatch = useDispatch();
  const { merchant, isLoading, error, deliveryType } = useMerchantVisit(merchantId);
  const load = () => {
    dispatch(getMerchant.request(merchantId));
    // The checkout shows this way of delivery, with its price, and keeps it. Without the merchant only a self-pickup is known.
    const isKnown = merchant !== null || deliveryType === DeliveryType.SELF_PICKUP;
    const isShown = isCheckoutOpen(merchantId) || NavigationService.getRouteBefore() === 'Basket';
    if (isKnown && isShown) dispatch(setDeliveryType({ merchantId, deliveryType }));
  };
  /** A refresh keeps the page visible while the merchant loads. */
  const [keepsPage, setKeepsPage] = useState(false);
  const refresh = () => {
    setKeepsPage(true);
    load();
  };

  // The answer depends on the customer. Below the checkout the page waits: the order needs the choices that were made here.
  const isFocused = useIsFocused();
  const reader = useSelector(selectUser)?.id ?? '';
  const [answeredTo, setAnsweredTo] = useState<string>();
  const isOutdated = isFocused && answeredTo !== reader;
  const isWanted = isOutdated || (!merchant && !isLoading && !error);
  const begin = useEffectEvent(() => {
    setAnsweredTo(reader);
    setKeepsPage(false);
    load();
  });
  useEffect(() => (isWanted ? afterTransition(() => begin()) : undefined), [isWanted]);

  // The distance and the availability depend on the address.
  const position = useSelector(selectPosition);
  const askedFrom = useRef(position);
  const follow = useEffectEvent(() => {
    // An outdated page is about to load by itself.
    if (askedFrom.current !== position && !isOutdated) refresh();
    askedFrom.current = position;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: an address that was changed on a screen above applies when this page is in front again.
  useEffect(() => (isFocused ? follow() : undefined), [isFocused, position]);

  useEffect(() => void afterTransition(() => trackVisit(merchantId)), [merchantId]);
  useOnLeave(() => {
    afterTransition(() => {
      dispatch(addBaskets.request(merchantId));
      // The merchant's checkout still needs the choices that were made here.
      if (!isCheckoutOpen(merchantId)) dispatch(resetMerchant(merchantId));
    });
  }, merchantId);

  // A known merchant is still loaded again, which would reset the delivery type that `useArrival` sets.
  useArrival(isOutdated || isLoading ? null : merchant, params);
  useWantedDish(merchant, params);
  return {
    merchant,
    isLoading: isOutdated || (isLoading && !keepsPage),
    isRefreshing: isLoading && keepsPage,
    error: isOutdated ? null : error,
    load,
    refresh,
  };
}

/** Runs when the merchant has loaded, and again for each link that leads to its open page. */
function useArrival(merchant: MerchantRecord | null, latest: Params) {
  const dispatch = useDispatch();
  const arrivedBy = useRef<Params>(undefined);

  const arrive = useEffectEvent((arrived: MerchantRecord, params: Params) => {
    if (arrivedBy.current === params) return;
    if (!arrivedBy.current && !params.isRecommendMerchant) void trackArrival(arrived, params);
    arrivedBy.current = params;
    if (params.isPickupType && arrived.allowSelfPickup) {
      dispatch(setDeliveryType({ merchantId: arrived.id, deliveryType: DeliveryType.SELF_PICKUP }));
    }
  });
  useEffect(() => {
    if (merchant) arrive(merchant, latest);
  }, [merchant, latest]);
}

/** Opens the dish for which the page was opened, once. */
function useWantedDish(merchant: MerchantRecord | null, { merchantId, presentDishId, fromSearchDishId }: Params) {
  const { setParams } = useNavigation<NavigationProp<RouteParams, 'Merchant'>>();
  const showDish = useShowDish(merchantId);
  const dishId = presentDishId ?? fromSearchDishId;
  const open = useEffectEvent(() => {
    const dish = merchant && dishId && getMenu(merchant).dishById.get(dishId);
    setParams({ presentDishId: undefined, fromSearchDishId: undefined });
    if (dish) showDish(dish);
  });
  const isWanted = Boolean(merchant && dishId);
  useEffect(() => (isWanted ? afterTransition(() => open()) : undefined), [isWanted]);
}
