import { useIsFocused } from '@react-navigation/native';
import { useHasLasted } from '@/ui/commons/useHasLasted';

/** How long the customer sees a price before it can be paid, in milliseconds. The second press of a double press comes sooner. */
const LOOK = 500;
/** How long the checkout slides in, in milliseconds. */
const ARRIVAL = 400;

/**
 * Whether the customer has had time to see the price that can be paid. The buttons that lead to the checkout, or back to it,
 * lie where the button that pays does: otherwise their second press would pay.
 */
export function useIsPriceSeen(canPay: boolean) {
  const isInFront = useHasLasted(useIsFocused(), ARRIVAL + LOOK);
  const isReady = useHasLasted(canPay, LOOK);
  return isInFront && isReady;
}
