import { useRef } from 'react';
import { order } from '@/store/checkout/actions';
import { useDispatch, useStore } from '@/store/hooks';
import { confirmOrder } from './confirmOrder';

/** Further presses within this time are ignored, in milliseconds. */
const PAUSE = 1000;

/** Places one order for one press, after the customer has answered all questions. */
export function useOrderPress(merchantId: string) {
  const dispatch = useDispatch();
  const { getState } = useStore();
  const isPressed = useRef(false);

  return async () => {
    if (isPressed.current) return;
    isPressed.current = true;
    try {
      if (await confirmOrder(getState, merchantId)) dispatch(order.request());
    } finally {
      setTimeout(() => {
        isPressed.current = false;
      }, PAUSE);
    }
  };
}
