import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type FlashSaleData, getCountDownTime } from '@/model/home/flashSale';
import { TIME_SEC_IN_MS } from '@/utils/time';

/** Where the clocks of phone and service differ, what has ended here goes on there: the next question waits. */
const LEAST_PAUSE = 30 * TIME_SEC_IN_MS;

/**
 * When the sale ends, or begins, in milliseconds since 1970; nothing while another screen covers it.
 * `onEnd` hears when that has come, and from then on at most every 30 seconds until the service says something else.
 */
export function useSaleClock(isOn: boolean, sale: FlashSaleData, onEnd: () => void) {
  const isFocused = useIsFocused();
  const [end, setEnd] = useState(() => getEnd(isOn, sale));
  const lastReport = useRef(0);
  const report = useEffectEvent(onEnd);
  const hours = JSON.stringify(sale.metadata?.time);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a sale that has just begun may end at any time.
  useEffect(() => {
    lastReport.current = 0;
  }, [isOn]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the same hours end at the same time.
  useEffect(() => {
    if (!isFocused) return;
    const start = Date.now();
    const next = getEnd(isOn, sale);
    setEnd(next);
    let timer: ReturnType<typeof setTimeout>;
    const wait = (until: number) => {
      timer = setTimeout(() => {
        lastReport.current = Date.now();
        wait(lastReport.current + LEAST_PAUSE);
        report();
      }, until - Date.now());
    };
    // What was over from the start isn't reported as if it had just ended.
    wait(next > start ? Math.max(next, lastReport.current + LEAST_PAUSE) : start + LEAST_PAUSE);
    return () => clearTimeout(timer);
  }, [isFocused, isOn, hours]);

  return isFocused ? end : null;
}

const getEnd = (isOn: boolean, sale: FlashSaleData) => Date.now() + Math.max(0, getCountDownTime(isOn, sale)) * TIME_SEC_IN_MS;
