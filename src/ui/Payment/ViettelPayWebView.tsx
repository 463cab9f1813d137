import { useEffect, useRef } from 'react';
import { translate } from '@/i18n/translate';
import { CommonError } from '@/model/errors';
import { isServicePage } from '@/platform/addresses';
import { getUserAgent } from '@/platform/device/userAgent';
import { sendEvent } from '@/platform/vendors/analytics';
import { getRegistrationUrl } from '@/platform/vendors/viettelPay';
import { useDispatch, useSelector } from '@/store/hooks';
import { getSavedPayments } from '@/store/payment/actions';
import { selectLinkAccountInfo } from '@/store/payment/payment';
import { Screen } from '@/ui/commons/Screen';
import { useBackPress } from '@/ui/commons/useBackPress';
import { useLeave } from '@/ui/commons/useLeave';
import { CardPage } from './card/CardPage';

/** The result counts only on the service's own page, because any other page could claim it. */
const readCode = (url: string) => (isServicePage(url) ? new URL(url).searchParams.get('error_code') : null);

/** ViettelPay's page, on which the customer links a Viettel Money wallet. */
export function ViettelPayWebView() {
  const params = useSelector(selectLinkAccountInfo);
  const dispatch = useDispatch();
  const code = useRef<string>(null);
  const isLoading = useRef(true);

  useEffect(() => {
    void getUserAgent().then((userAgent) => sendEvent('Open ViettelPayWebView Link Account', { userAgent }, { alsoBraze: true }));
  }, []);

  const closePage = useLeave();
  function leave() {
    if (code.current === '00') dispatch(getSavedPayments.request());
    closePage();
  }
  const close = () => {
    sendEvent('Close ViettelPayWebView Link Account', { webViewLoading: isLoading.current }, { alsoBraze: true });
    leave();
  };
  useBackPress(close);
  const finish = (url: string) => {
    code.current = readCode(url);
    sendEvent(`${code.current === '00' ? 'Success' : 'Fail'} ViettelPay Link Account`, { error_code: code.current });
    leave();
  };

  if (!params) return <Screen title={translate('payment_vtp')} leave="Close" error={CommonError.REQUEST_TIMEOUT} />;
  return (
    <CardPage
      title={translate('payment_vtp')}
      uri={getRegistrationUrl(params)}
      method="POST"
      onLoadStart={(url) => {
        code.current = readCode(url);
      }}
      onLoad={() => {
        isLoading.current = false;
      }}
      onError={() => sendEvent('Fail ViettelPay Link Account WebView Load')}
      onDone={finish}
      onLeave={close}
    />
  );
}
