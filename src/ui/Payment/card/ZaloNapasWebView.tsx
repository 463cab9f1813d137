import { useState } from 'react';
import { translate } from '@/i18n/translate';
import { useBackPress } from '@/ui/commons/useBackPress';
import { CardPage } from './CardPage';
import { useCardPayment } from './useCardPayment';

const names = { open: 'Open ZaloNapasWebView', close: 'Close ZaloNapasWebView', paid: 'Payment Success', failed: 'Payment failed' };

/** Pays with a domestic card through ZaloPay. */
export function ZaloNapasWebView() {
  const { params, watch, finish, fail, close } = useCardPayment('ZALOPAY_NAPAS', names);
  // Once the page shows the successful payment, the screen continues by itself.
  const [isPaid, setIsPaid] = useState(false);
  useBackPress(() => undefined);
  return (
    <CardPage
      title={translate('title.payment')}
      uri={params.redirectUrl}
      onLoadStart={watch}
      onLoad={({ url }) => setIsPaid(url.includes('returncode=1'))}
      onDone={finish}
      onError={fail}
      onLeave={isPaid ? undefined : (webViewLoading) => close({ webViewLoading, url: params.redirectUrl })}
    />
  );
}
