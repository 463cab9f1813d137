import { take } from 'typed-redux-saga';
import { cancelPayment, finishPayment } from '@/effects/payment/endPayment';
import { offerOtherWays } from '@/effects/payment/payThrough';
import { orders } from '@/effects/payment/purchases';
import { translate } from '@/i18n/translate';
import type { Order } from '@/model/order/order';
import type { PaymentTypes } from '@/model/payment/method';
import { NavigationService } from '@/navigation/NavigationService';
import { isPageAddress } from '@/platform/addresses';
import { alert } from '@/platform/alert';
import { isCardGateway } from '@/platform/vendors/cardGateway';
import { payPgFail, payPgSuccess } from '@/store/checkout/actions';
import { orderPayment } from '@/store/payment/actions';

type Page = 'PGWebView' | 'OnePayWebView' | 'ApplePayWebView' | 'ZaloNapasWebView';
const pages: Partial<Record<PaymentTypes, Page>> = {
  ONEPAY_CC: 'OnePayWebView',
  ONEPAY_AP: 'ApplePayWebView',
  ZALOPAY_NAPAS: 'ZaloNapasWebView',
};

/** Opens the page on which a card pays. How that ended the page only believes: the service knows. */
export function* payByCard(order: Order) {
  const page = (order.payment && pages[order.payment.method]) ?? 'PGWebView';
  const { domain, redirectUrl = '' } = order.paymentParams ?? {};
  if (page === 'PGWebView' ? !isCardGateway(domain) : !isPageAddress(redirectUrl)) {
    yield* cancelPayment(order);
    return yield* offerOtherWays(orders.chooser, 'payment_card');
  }

  NavigationService.navigate(page);
  const ending = yield* take([payPgSuccess.type, payPgFail.type, orderPayment.leavePaymentView.type]);
  if (orderPayment.leavePaymentView.match(ending)) return yield* orders.leave();
  NavigationService.dismiss(page);
  if (!payPgFail.match(ending)) return yield* finishPayment(order);

  const { result } = ending.payload;
  const isReason = result?.resultCd?.startsWith('PG_') && result.resultMsg;
  // A customer who has closed the page knows why nothing is paid.
  if (result) void alert({ message: isReason ? result.resultMsg : translate('alert.message.error') });
  yield* cancelPayment(order);
}
