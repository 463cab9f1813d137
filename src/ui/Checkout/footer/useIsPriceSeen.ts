import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

/** How long the customer sees a price before it can be paid, in milliseconds. The second press of a double press comes sooner. */
const LOOK = 500;
/** How long the checkout slides in, in milliseconds. */
const ARRIVAL = 400;

/**
 * Whether the customer has had time to see the price. The buttons that lead to the checkout, or back to it, lie where the
 * button that pays does: otherwise their second press would pay.
 */
export function useIsPriceSeen(isPricing: boolean) {
  const isInFront = useHasLasted(useIsFocused(), ARRIVAL + LOOK);
  const isPriced = useHasLasted(!isPricing, LOOK);
  return isInFront && isPriced;
}

function useHasLasted(isTrue: boolean, milliseconds: number) {
  const [hasLasted, setHasLasted] = useState(false);
  if (hasLasted && !isTrue) setHasLasted(false);
  useEffect(() => {
    if (!isTrue) return;
    const timer = setTimeout(() => setHasLasted(true), milliseconds);
    return () => clearTimeout(timer);
  }, [isTrue, milliseconds]);
  return hasLasted;
}
