import { useEffect, useRef } from 'react';
import { translate } from '@/i18n/translate';
import { OnePayResultKey } from '@/model/payment/results';
import { isServicePage } from '@/platform/addresses';
import { selectApplePayFirebaseConfigs } from '@/store/app/remoteConfigs';
import { useSelector } from '@/store/hooks';
import type { Page } from '@/ui/commons/webView/webViewProps';
import { CardPage } from './CardPage';
import { useCardPayment } from './useCardPayment';

const names = { open: 'Open ApplePayWebview', close: 'Close ApplePayWebview', paid: 'Payment Success', failed: 'Payment failed' };

/** Pays with Apple Pay at OnePay. A page with Apple Pay can't send messages to the app, so its address shows the result. */
export function ApplePayWebView() {
  const { params, watch, finish, fail, close } = useCardPayment('ONEPAY', names);
  const { applePayAutoDirectTime } = useSelector(selectApplePayFirebaseConfigs);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  function look({ url, canGoBack }: Page) {
    if (timer.current || !canGoBack || !isServicePage(url) || !url.includes(OnePayResultKey.RESPONSE_CODE)) return;
    // Leaves the customer time to read the result.
    timer.current = setTimeout(() => finish(url), applePayAutoDirectTime);
  }

  return (
    <CardPage
      title={translate('title.payment')}
      uri={params.redirectUrl}
      hasApplePay
      onLoadStart={watch}
      onLoad={look}
      onError={fail}
      onLeave={(webViewLoading) => close({ webViewLoading, url: params.redirectUrl })}
    />
  );
}
