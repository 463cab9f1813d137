import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { VipEvent } from '@/model/loyalty/promotionEvent';
import { showModal } from '@/platform/messages/actionSheet';
import { getItem, setItem } from '@/platform/storage/storedItems';
import { VizaRirFirstTimeModal } from './VizaRirFirstTimeModal';

const LENGTH = 3000;

/** Congratulates a new VIP once, and then explains what to do next. */
export function useVipWelcome(event: VipEvent | null, isVip: boolean) {
  const isKnown = event !== null;
  const [isShown, setIsShown] = useState(false);
  const [isSheetDue, setIsSheetDue] = useState(false);
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!isKnown) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isOver = false;
    getItem('isWelcomeVizaRir').then((welcomed) => {
      if (isOver || isVip === (welcomed?.result === true)) return;
      setItem('isWelcomeVizaRir', { result: isVip });
      if (!isVip) return;
      setIsShown(true);
      timer = setTimeout(() => {
        setIsShown(false);
        setIsSheetDue(true);
      }, LENGTH);
    });
    return () => {
      isOver = true;
      clearTimeout(timer);
      setIsShown(false);
    };
  }, [isKnown, isVip]);

  const count = event?.totalReward ?? 0;
  useEffect(() => {
    // If the customer has opened a deal in the meantime, the sheet waits until they return.
    if (!isSheetDue || !isFocused) return;
    setIsSheetDue(false);
    showModal(<VizaRirFirstTimeModal numberOfCoupon={count} />);
  }, [isSheetDue, isFocused, count]);

  return { isShown, hide: () => setTimeout(() => setIsShown(false), 100) };
}
