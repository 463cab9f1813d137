import { useEffect, useEffectEvent, useRef } from 'react';
import { translate } from '@/i18n/translate';
import { CommonError } from '@/model/errors';
import { NavigationService } from '@/navigation/NavigationService';
import { ask } from '@/platform/messages/ask';
import { selectCheckoutError } from '@/store/checkout/checkout';
import { useSelector } from '@/store/hooks';

const MOST_REFRESHES = 2;

/** When pricing the basket times out, offers to try again a few times, then leaves the checkout. */
export function useRefreshOffer(refresh: () => void) {
  const hasTimedOut = useSelector(selectCheckoutError) === CommonError.REQUEST_TIMEOUT;
  const refreshes = useRef(0);

  const offer = useEffectEvent(async () => {
    if (refreshes.current >= MOST_REFRESHES) return NavigationService.back();
    const isStillHere = NavigationService.markScreen();
    const isWanted = await ask({
      title: translate('checkout_page.request_timeout.alert_title'),
      cancel: translate('checkout_page.request_timeout.alert_back'),
      confirm: translate('checkout_page.request_timeout.alert_refresh'),
    });
    if (!isStillHere()) return;
    if (!isWanted) return NavigationService.back();
    refreshes.current += 1;
    refresh();
  });
  useEffect(() => {
    if (hasTimedOut) void offer();
  }, [hasTimedOut]);
}
