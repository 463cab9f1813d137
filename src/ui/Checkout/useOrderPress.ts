import { useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { NavigationService } from '@/navigation/NavigationService';
import { order } from '@/store/checkout/actions';
import { useDispatch, useStore } from '@/store/hooks';
import { confirmOrder } from './confirmOrder';

/** Further presses within this time are ignored, in milliseconds. */
const PAUSE = 1000;

/** Places one order for one press, after the customer has answered all questions. */
export function useOrderPress(merchantId: string) {
  const dispatch = useDispatch();
  const { getState } = useStore();
  const { key } = useRoute();
  const isOpen = () => NavigationService.getOpenRoutes().some((route) => route.key === key);
  const isPressed = useRef(false);

  return async () => {
    if (isPressed.current) return;
    isPressed.current = true;
    try {
      // During the questions a link can open the checkout of another shop.
      if ((await confirmOrder(getState, merchantId)) && isOpen()) dispatch(order.request());
    } finally {
      setTimeout(() => {
        isPressed.current = false;
      }, PAUSE);
    }
  };
}
