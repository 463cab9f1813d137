import { translate } from '@/i18n/translate';
import { useBackPress } from '@/ui/commons/useBackPress';
import { CardPage } from './CardPage';
import { useCardPayment } from './useCardPayment';

const names = { open: 'Open OnePayWebview', close: 'Close OnePayWebview', paid: 'Payment Success', failed: 'Payment failed' };

/** Pays with an international card at OnePay. */
export function OnePayWebView() {
  const { params, watch, finish, fail, close } = useCardPayment('ONEPAY', names);
  useBackPress(() => undefined);
  return (
    <CardPage
      title={translate('title.payment')}
      uri={params.redirectUrl}
      onLoadStart={watch}
      onDone={finish}
      onError={fail}
      onLeave={(webViewLoading) => close({ webViewLoading, url: params.redirectUrl })}
    />
  );
}
