import { useEffect, useRef, useState } from 'react';
import { type CardGatewayTag, type GatewayResult, readCardResult } from '@/model/payment/cardResult';
import { isServicePage } from '@/platform/addresses';
import { getUserAgent } from '@/platform/device/userAgent';
import { sendEvent } from '@/platform/vendors/analytics';
import { useDispatch, useSelector } from '@/store/hooks';
import { orderPayment } from '@/store/payment/actions';
import { expressPayment } from '@/store/payment/expressPayment';
import { selectInProgress, selectInProgressExpress } from '@/store/payment/payment';
import { useOnLeave } from '@/ui/commons/useOnLeave';
import { useRouteParams } from '@/ui/commons/useRouteParams';

type Names = { readonly open: string; readonly close: string; readonly paid: string; readonly failed: string };

/** What all pages for card payments have in common: the purchase, its result, and the analytics events. */
export function useCardPayment(gateway: CardGatewayTag, names: Names) {
  const { isExpress = false } = useRouteParams<'PGWebView' | 'OnePayWebView' | 'ApplePayWebView' | 'ZaloNapasWebView'>();
  const inProgress = useSelector((state) => (isExpress ? selectInProgressExpress(state) : selectInProgress(state)));
  // Kept here, because the store clears it while the page is still closing.
  const [paid] = useState(inProgress);
  const dispatch = useDispatch();
  const actions = isExpress ? expressPayment : orderPayment;
  const wasPaid = useRef(false);

  const tell = (name: string, properties: object, alsoBraze = true) =>
    sendEvent(name, { ...(gateway !== 'EPAY' && { gateway }), ...properties }, { alsoBraze });
  const { open } = names;
  useEffect(() => {
    void getUserAgent().then((userAgent) => sendEvent(open, { ...(gateway !== 'EPAY' && { gateway }), userAgent }, { alsoBraze: true }));
  }, [gateway, open]);
  useOnLeave(() => dispatch(actions.leavePaymentView()));

  const end = (isPaid: boolean, result: GatewayResult | null) => dispatch(isPaid ? actions.payPgSuccess() : actions.payPgFail({ result }));

  return {
    isExpress,
    params: paid?.paymentParams ?? {},

    /** Only the service's own page can report a successful payment, which then stays so. */
    watch(url: string) {
      if (isServicePage(url) && readCardResult(gateway, url).isPaid) wasPaid.current = true;
    },

    finish(url: string, progressInfo?: object) {
      const { isPaid, known, all } = readCardResult(gateway, url);
      end(isPaid, gateway === 'EPAY' ? all : null);
      const method = paid?.payment?.method;
      tell(isPaid ? names.paid : names.failed, { orderId: paid?.id, method, ...known, ...(progressInfo && { progressInfo }) });
    },

    fail: () => tell('Fail PG WebView Load', { orderId: paid?.id, method: paid?.payment?.method }, false),

    close(properties: object) {
      tell(names.close, properties);
      end(wasPaid.current, null);
    },
  };
}
