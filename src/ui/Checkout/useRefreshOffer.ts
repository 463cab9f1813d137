import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { translate } from '@/i18n/translate';
import { CommonError } from '@/model/errors';
import { NavigationService } from '@/navigation/NavigationService';
import { ask } from '@/platform/messages/ask';
import { selectCheckoutError } from '@/store/checkout/checkout';
import { useSelector, useStore } from '@/store/hooks';

const MOST_REFRESHES = 2;

/** When pricing the basket times out, offers to try again a few times, then leaves the checkout. With another screen in front, “Back” would close that one. */
export function useRefreshOffer(refresh: () => void) {
  const hasTimedOut = useSelector(selectCheckoutError) === CommonError.REQUEST_TIMEOUT;
  const isFocused = useIsFocused();
  const navigation = useNavigation();
  const { getState } = useStore();
  const refreshes = useRef(0);

  const offer = useEffectEvent(async () => {
    // When this checkout has replaced another one, its first drawing still knows the other’s error.
    if (selectCheckoutError(getState()) !== CommonError.REQUEST_TIMEOUT) return;
    if (refreshes.current >= MOST_REFRESHES) return NavigationService.back();
    const isWanted = await ask({
      title: translate('checkout_page.request_timeout.alert_title'),
      cancel: translate('checkout_page.request_timeout.alert_back'),
      confirm: translate('checkout_page.request_timeout.alert_refresh'),
    });
    if (!navigation.isFocused()) return;
    if (!isWanted) return NavigationService.back();
    refreshes.current += 1;
    refresh();
  });
  const isOffered = hasTimedOut && isFocused;
  useEffect(() => {
    if (isOffered) void offer();
  }, [isOffered]);
}
