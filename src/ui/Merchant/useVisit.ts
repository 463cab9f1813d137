import { type NavigationProp, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getMenu } from '@/model/merchant/menu';
import { DeliveryType, type MerchantRecord } from '@/model/merchant/merchant';
import { NavigationService } from '@/navigation/NavigationService';
import type { RouteParams } from '@/navigation/routes';
import { afterTransition } from '@/platform/afterTransition';
import { selectUser } from '@/store/account/auth';
import { selectPosition } from '@/store/address/address';
import { addBaskets } from '@/store/basket/actions';
import { useDispatch, useSelector } from '@/store/hooks';
import { getMerchant, resetMerchant, setDeliveryType } from '@/store/merchant/actions';
import { useMerchantVisit } from '@/store/merchant/merchantScreen';
import { trackArrival, trackVisit } from './trackMerchant';
import { useShowDish } from './useOpenDish';

type Params = RouteParams['Merchant'];

/** Loads a merchant for as long as its page is open, and does what belongs to coming and going. */
export function useVisit(params: Params) {
  const { merchantId } = params;
  const dispatch = useDispatch();
  const { merchant, isFavorite, isLoading, error } = useMerchantVisit(merchantId);
  const load = () => dispatch(getMerchant.request(merchantId));
  /** The page stays while it is loaded anew. */
  const [keepsPage, setKeepsPage] = useState(false);
  const refresh = () => {
    setKeepsPage(true);
    load();
  };

  // The answer depends on who asks.
  const reader = useSelector(selectUser)?.id ?? '';
  const [answeredTo, setAnsweredTo] = useState<string>();
  const isOutdated = answeredTo !== reader;
  const isWanted = isOutdated || (!merchant && !isLoading && !error);
  const begin = useEffectEvent(() => {
    setAnsweredTo(reader);
    setKeepsPage(false);
    load();
  });
  useEffect(() => (isWanted ? afterTransition(() => begin()) : undefined), [isWanted]);

  // From another address it is nearer or farther, or out of reach.
  const position = useSelector(selectPosition);
  const isFocused = useIsFocused();
  const askedFrom = useRef(position);
  const follow = useEffectEvent(() => {
    if (askedFrom.current !== position) refresh();
    askedFrom.current = position;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: an address that is chosen over the page counts when the page is back.
  useEffect(() => (isFocused ? follow() : undefined), [isFocused, position]);

  useEffect(() => {
    afterTransition(() => trackVisit(merchantId));
    return () =>
      void afterTransition(() => {
        dispatch(addBaskets.request(merchantId));
        // The checkout still needs to know what was chosen here.
        if (NavigationService.getCurrentScreenName() !== 'Basket') dispatch(resetMerchant(merchantId));
      });
  }, [dispatch, merchantId]);

  // One that is known from before is still loaded anew, and that would undo what is chosen on arrival.
  useArrival(isOutdated || isLoading ? null : merchant, params);
  useWantedDish(merchant, params);
  return {
    merchant,
    isFavorite,
    isLoading: isOutdated || (isLoading && !keepsPage),
    isRefreshing: isLoading && keepsPage,
    error: isOutdated ? null : error,
    load,
    refresh,
  };
}

/** What happens once, when the merchant is there for the first time. */
function useArrival(merchant: MerchantRecord | null, params: Params) {
  const dispatch = useDispatch();
  const hasArrived = useRef(false);

  const arrive = useEffectEvent((arrived: MerchantRecord) => {
    if (hasArrived.current) return;
    hasArrived.current = true;
    if (!params.isRecommendMerchant) void trackArrival(arrived, params);
    if (params.isPickupType && arrived.allowSelfPickup) {
      dispatch(setDeliveryType({ merchantId: arrived.id, deliveryType: DeliveryType.SELF_PICKUP }));
    }
  });
  useEffect(() => {
    if (merchant) arrive(merchant);
  }, [merchant]);
}

/** Opens the dish that the customer has come for, once. */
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
