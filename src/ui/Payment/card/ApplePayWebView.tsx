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

/** Apple Pay pays at OnePay. A page that may ask for it can't speak to the app: how it ended stands in its address. */
export function ApplePayWebView() {
  const { params, watch, finish, fail, close } = useCardPayment('ONEPAY', names);
  const { applePayAutoDirectTime } = useSelector(selectApplePayFirebaseConfigs);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  function look({ url, canGoBack }: Page) {
    if (timer.current || !canGoBack || !isServicePage(url) || !url.includes(OnePayResultKey.RESPONSE_CODE)) return;
    // The customer first reads what has come of it.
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
