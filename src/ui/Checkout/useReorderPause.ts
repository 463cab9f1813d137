import { useEffect, useState } from 'react';
import { build } from '@/platform/build';
import { resetTryToReorderError } from '@/store/checkout/actions';
import { selectTryToReorderError } from '@/store/checkout/checkout';
import { useDispatch, useSelector } from '@/store/hooks';

const PAUSE = build.environment === 'development' ? 1 : 10;

/** Soon after an order the next one has to wait a little. Returns the remaining seconds. */
export function useReorderPause() {
  const dispatch = useDispatch();
  const isSoon = useSelector(selectTryToReorderError) !== null;
  const [passed, setPassed] = useState(0);

  useEffect(() => {
    if (!isSoon) return;
    const timer = setInterval(() => setPassed((seconds) => seconds + 1), 1000);
    return () => {
      clearInterval(timer);
      setPassed(0);
    };
  }, [isSoon]);

  const left = isSoon ? PAUSE - passed : 0;
  const isOver = isSoon && left <= 0;
  useEffect(() => {
    if (isOver) dispatch(resetTryToReorderError());
  }, [dispatch, isOver]);
  return left;
}
