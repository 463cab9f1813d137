import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '@/i18n/translate';
import { CommonError } from '@/model/errors';
import { NavigationService } from '@/navigation/NavigationService';
import { isServicePage } from '@/platform/addresses';
import { getUserAgent } from '@/platform/userAgent';
import { sendEvent } from '@/platform/vendors/analytics';
import { getRegistrationUrl } from '@/platform/vendors/viettelPay';
import { useDispatch, useSelector } from '@/store/hooks';
import { getSavedPayments } from '@/store/payment/actions';
import { selectLinkAccountInfo } from '@/store/payment/payment';
import { CustomNavigationBar } from '@/ui/commons/CustomNavigationBar';
import { Icon } from '@/ui/commons/Icon';
import { LoadingErrorContainer } from '@/ui/commons/LoadingErrorContainer';
import { useBackPress } from '@/ui/commons/useBackPress';
import { View } from '@/ui/commons/View';
import { WebView } from '@/ui/commons/webView/WebView';

const DONE = 'ZR_VTP_LINK_ACCOUNT_RESULT';

/** Only the service's own result page can tell that a wallet is linked. */
const readCode = (url: string) => (isServicePage(url) ? new URL(url).searchParams.get('error_code') : null);

/** ViettelPay's own page, on which a customer links a Viettel Money wallet. */
export function ViettelPayWebView() {
  const params = useSelector(selectLinkAccountInfo);
  const dispatch = useDispatch();
  const { bottom } = useSafeAreaInsets();
  const [attempt, setAttempt] = useState(1);
  const [isLoading, setIsLoading] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);
  const code = useRef<string>(null);

  useEffect(() => {
    void getUserAgent().then((userAgent) => sendEvent('Open ViettelPayWebView Link Account', { userAgent }, { alsoBraze: true }));
  }, []);

  function leave() {
    if (code.current === '00') dispatch(getSavedPayments.request());
    NavigationService.back();
  }
  const close = () => {
    sendEvent('Close ViettelPayWebView Link Account', { webViewLoading: isLoading }, { alsoBraze: true });
    leave();
  };
  useBackPress(close);

  const finish = (message: string, url: string) => {
    if (message !== DONE) return;
    code.current = readCode(url);
    sendEvent(`${code.current === '00' ? 'Success' : 'Fail'} ViettelPay Link Account`, { error_code: code.current });
    leave();
  };
  const fail = () => {
    setIsLoading(false);
    setHasFailed(true);
    sendEvent('Fail ViettelPay Link Account WebView Load');
  };
  const retry = () => {
    setAttempt(attempt + 1);
    setIsLoading(true);
    setHasFailed(false);
  };

  return (
    <View WHITE style={[styles.screen, { paddingBottom: bottom }]}>
      <CustomNavigationBar
        showBottomBorder
        titleText={translate('payment_vtp')}
        leftButton={<Icon name="Close" testID="close_button" onPress={close} />}
      />
      <LoadingErrorContainer
        isLoading={isLoading}
        error={hasFailed || !params ? CommonError.REQUEST_TIMEOUT : null}
        onPress={params ? retry : undefined}
      >
        {params && (
          <WebView
            key={attempt}
            uri={getRegistrationUrl(params)}
            method="POST"
            style={styles.page}
            onLoadStart={(url) => {
              code.current = readCode(url);
            }}
            onLoad={() => setIsLoading(false)}
            onError={fail}
            onMessage={finish}
          />
        )}
      </LoadingErrorContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { flex: 1 },
});
