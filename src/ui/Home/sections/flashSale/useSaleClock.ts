import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type FlashSaleData, getCountDownTime } from '@/model/home/flashSale';
import { TIME_SEC_IN_MS } from '@/utils/time';

/** If the phone's clock is ahead, the service still reports the old state. Then the next request waits this long. */
const LEAST_PAUSE = 30 * TIME_SEC_IN_MS;

/**
 * The time at which the sale ends or begins, in milliseconds since 1970; null while another screen is in front.
 * `onEnd` is called at that time, and then every 30 seconds at most until the service reports a change.
 * If the sale has begun or ended behind another screen, it is called once on the way back.
 */
export function useSaleClock(isOn: boolean, sale: FlashSaleData, onEnd: () => void) {
  const isFocused = useIsFocused();
  const [end, setEnd] = useState(() => getEnd(isOn, sale, Date.now()));
  const lastReport = useRef(0);
  const followedHours = useRef(false);
  const report = useEffectEvent(onEnd);
  const hours = JSON.stringify(sale.metadata?.time);

  // biome-ignore lint/correctness/useExhaustiveDependencies: after each change of the sale, the next one is reported without a pause.
  useEffect(() => {
    lastReport.current = 0;
  }, [isOn]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only the sale's hours matter, not the object.
  useEffect(() => {
    const start = Date.now();
    const isInHours = getEnd(true, sale, start) > start;
    if (!isFocused) {
      followedHours.current = isOn === isInHours;
      return;
    }
    // A sale can also be off at its hours, so one question has to do.
    if (followedHours.current && isOn !== isInHours) {
      lastReport.current = start;
      report();
    }
    followedHours.current = false;
    const next = getEnd(isOn, sale, start);
    setEnd(next);
    let timer: ReturnType<typeof setTimeout>;
    const wait = (until: number) => {
      timer = setTimeout(() => {
        lastReport.current = Date.now();
        wait(lastReport.current + LEAST_PAUSE);
        report();
      }, until - Date.now());
    };
    // A sale that was over from the start is reported only after a pause.
    wait(next > start ? Math.max(next, lastReport.current + LEAST_PAUSE) : start + LEAST_PAUSE);
    return () => clearTimeout(timer);
  }, [isFocused, isOn, hours]);

  return isFocused ? end : null;
}

const getEnd = (isOn: boolean, sale: FlashSaleData, now: number) => now + Math.max(0, getCountDownTime(isOn, sale, new Date(now))) * TIME_SEC_IN_MS;
