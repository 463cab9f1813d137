import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { PermissionStatus } from '@/model/app/permission';
import { GroupCartStatus, getCartOfHost } from '@/model/groupOrder/groupCart';
import { NavigationService } from '@/navigation/NavigationService';
import { selectUserId } from '@/store/account/auth';
import { selectNotificationPermission } from '@/store/app/appScreen';
import { selectGroupOrderFirebaseConfigs } from '@/store/app/remoteConfigs';
import { getGroupOrder, hostBackToReview } from '@/store/groupOrder/actions';
import { selectGroupOrderCart } from '@/store/groupOrder/groupOrder';
import { useDispatch, useSelector } from '@/store/hooks';

/** These lie over the review: whoever comes back from one has been there all along. */
const overlays: readonly unknown[] = ['ModalDialog', 'Dish', 'DishNew'];

/** Keeps the cart fresh while its review is in front. Pushes tell guests; the host, and whoever gets none, asks now and then. */
export function useFollowCart(isBack: boolean) {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const cart = useSelector(selectGroupOrderCart);
  const isHost = useSelector(selectUserId) === cart?.userId;
  const hasPushes = useSelector(selectNotificationPermission) === PermissionStatus.AUTHORIZED;
  const isPolling = isHost || !hasPushes;
  const { intervalRefresh } = useSelector(selectGroupOrderFirebaseConfigs);

  const read = (isQuiet: boolean) => {
    if (cart) dispatch(getGroupOrder.request({ ...getCartOfHost(cart), isQuiet }));
  };
  const arrive = useEffectEvent(() => {
    const before = NavigationService.getRouteBefore();
    if (!cart) {
      // It ended while a question about it was open.
      if (NavigationService.getCurrentScreenName() === 'GroupOrderReview') NavigationService.back();
      return;
    }
    // The host may have left the checkout for another screen: its guests wait until the cart is open again.
    const isCheckoutLeft = isBack || before === 'Basket' || cart.status === GroupCartStatus.PROCESSING;
    if (isHost && isCheckoutLeft && !overlays.includes(before)) dispatch(hostBackToReview.request());
  });
  const poll = useEffectEvent(() => read(true));

  const cartId = cart?.id;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another cart begins anew.
  useEffect(() => {
    if (!isFocused) return;
    // By then the navigation knows where the customer comes from.
    const arrival = setTimeout(() => arrive());
    const polling = isPolling ? setInterval(() => poll(), intervalRefresh) : undefined;
    return () => {
      clearTimeout(arrival);
      clearInterval(polling);
    };
  }, [isFocused, isPolling, isBack, cartId, intervalRefresh]);

  return () => read(false);
}
