import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getCurrentLocale, translate } from '@/i18n/translate';
import { getCardFields, makeCardPage } from '@/model/payment/cardForm';
import { getLanguages } from '@/platform/device/locale';
import { getIpAddress } from '@/platform/network/ipAddress';
import { getPageUrl } from '@/platform/pages';
import { afterTransition } from '@/platform/screen/afterTransition';
import { isCardGateway, needsJquery } from '@/platform/vendors/cardGateway';
import { selectUser } from '@/store/account/auth';
import { selectCheckoutDishes } from '@/store/checkout/checkout';
import { useSelector } from '@/store/hooks';
import { selectPaymentMethodType, selectSavesNewCard } from '@/store/payment/methods';
import { useBackPress } from '@/ui/commons/useBackPress';
import { getFormattedDateString } from '@/utils/date';
import { isValidUrl } from '@/utils/text';
import { CardPage } from './CardPage';
import { useCardPayment } from './useCardPayment';

const names = { open: 'Open PGWebView', close: 'Close PGWebView', paid: 'Payment Success', failed: 'Payment Fail' };

type Step = { readonly startTime: string; readonly url: string };

/** Pays with a card at the gateway that is opened with a form. */
export function PGWebView() {
  const payment = useCardPayment('EPAY', names);
  const html = useCardPage(payment);
  const steps = useRef<readonly Step[]>([]);
  useBackPress(() => undefined);

  /** Records the address without its query, which can contain secrets. */
  function record(address: string) {
    const [url = ''] = address.split('?');
    if (!isValidUrl(url) || url === steps.current.at(-1)?.url) return;
    steps.current = [...steps.current, { startTime: getFormattedDateString(new Date(), 'HH:mm:ss'), url }];
  }

  return (
    <CardPage
      title={translate('title.payment')}
      html={html}
      onLoadStart={(url) => {
        record(url);
        payment.watch(url);
      }}
      onDone={(url) => payment.finish(url, Object.fromEntries(steps.current.map((step, index) => [`progress_${index}`, JSON.stringify(step)])))}
      onError={payment.fail}
      onLeave={(webViewLoading) => payment.close({ webViewLoading, url: steps.current.at(-1)?.url ?? '' })}
    />
  );
}

/** The page is created once, with the data at the moment when the screen opens. */
function useCardPage({ isExpress, params }: ReturnType<typeof useCardPayment>) {
  const [html, setHtml] = useState<string>();
  const user = useSelector(selectUser);
  const [dish] = useSelector(selectCheckoutDishes);
  const method = useSelector(selectPaymentMethodType);
  const savesCard = useSelector(selectSavesNewCard);

  const write = useEffectEvent(async () => {
    const { domain } = params;
    if (!domain || !isCardGateway(domain)) return;
    const fields = getCardFields({
      params,
      method,
      savesCard,
      user: user ?? undefined,
      goods: isExpress ? 'Express' : String(dish?.name ?? ''),
      resultPage: `${getPageUrl('app/paymentResult.html')}?lang=${getCurrentLocale()}`,
      ipAddress: await getIpAddress(),
      language: getLanguages()[0],
    });
    setHtml(makeCardPage(domain, fields, { needsJquery: needsJquery(domain) }));
  });
  useEffect(() => afterTransition(() => void write()), []);
  return html;
}
