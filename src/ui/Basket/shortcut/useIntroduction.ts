import { useEffect, useRef, useState } from 'react';
import { getItem, setItem } from '@/platform/storage/storedItems';
import { sendEvent } from '@/platform/vendors/analytics';
import { selectMultiBasketsFirebaseConfigs } from '@/store/app/remoteConfigs';
import { selectBasketsHasChanges } from '@/store/basket/newBaskets';
import { useSelector } from '@/store/hooks';

const COUNT = 'multiBasketsTooltipCount';

/** Whether the button explains itself: once in each run of the app, a few times on each phone, and only with something in a basket. */
export function useIntroduction(isButtonShown: boolean) {
  const { showTooltip, maxCount } = useSelector(selectMultiBasketsFirebaseConfigs);
  const hasChanges = useSelector(selectBasketsHasChanges);
  const isDue = showTooltip && isButtonShown && hasChanges;
  const [isVisible, setIsVisible] = useState(false);
  const hasStarted = useRef(false);

  useEffect(() => {
    if (!isDue || hasStarted.current) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isOver = false;
    void getItem(COUNT).then((stored) => {
      const toolTipCount = (Number(stored) || 0) + 1;
      if (isOver || toolTipCount > maxCount) return;
      hasStarted.current = true;
      timer = setTimeout(() => setIsVisible(true), 500);
      sendEvent('Show Multi Baskets tooltip', { toolTipCount });
      void setItem(COUNT, toolTipCount);
    });
    return () => {
      isOver = true;
      clearTimeout(timer);
      setIsVisible(false);
    };
  }, [isDue, maxCount]);

  function close() {
    setIsVisible(false);
    sendEvent('Close Multi Baskets tooltip');
  }
  return { isVisible, close };
}
