import { useRef } from 'react';
import { order } from '@/store/checkout/actions';
import { useDispatch, useStore } from '@/store/hooks';
import { confirmOrder } from './confirmOrder';

/** So long after a press the next one is the same press. */
const PAUSE = 1000;

/** One press orders once, after all that had to be asked. */
export function useOrderPress(merchantId: string) {
  const dispatch = useDispatch();
  const { getState } = useStore();
  const isPressed = useRef(false);

  return async () => {
    if (isPressed.current) return;
    isPressed.current = true;
    if (await confirmOrder(getState, merchantId)) dispatch(order.request());
    setTimeout(() => {
      isPressed.current = false;
    }, PAUSE);
  };
}
