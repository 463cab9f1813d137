import { take } from 'typed-redux-saga';
import { cancelPayment, finishPayment } from '@/effects/payment/endPayment';
import { offerOtherWays } from '@/effects/payment/payThrough';
import type { Purchase } from '@/effects/payment/purchases';
import { showWhile } from '@/effects/payment/showWhile';
import { translate } from '@/i18n/translate';
import type { PaymentTypes } from '@/model/payment/method';
import type { Payable } from '@/model/payment/params';
import type { PaymentPage } from '@/navigation/routes/payment';
import { isPageAddress } from '@/platform/addresses';
import { alert } from '@/platform/messages/alert';
import { isCardGateway } from '@/platform/vendors/cardGateway';

const pages: Partial<Record<PaymentTypes, PaymentPage>> = {
  ONEPAY_CC: 'OnePayWebView',
  ONEPAY_AP: 'ApplePayWebView',
  ZALOPAY_NAPAS: 'ZaloNapasWebView',
};

/** Opens the page for a card payment. The page's own result is only a hint: the service knows whether it is paid. */
export function* payByCard<Paid extends Payable>(purchase: Purchase<Paid>, paid: Paid) {
  const page = (paid.payment && pages[paid.payment.method]) ?? 'PGWebView';
  const { domain, redirectUrl = '' } = paid.paymentParams ?? {};
  if (page === 'PGWebView' ? !isCardGateway(domain) : !isPageAddress(redirectUrl)) {
    yield* cancelPayment(purchase, paid);
    return yield* offerOtherWays(purchase, 'payment_card');
  }

  const { payPgSuccess, payPgFail, leavePaymentView } = purchase.actions;
  const ending = yield* showWhile(page, purchase.isExpress, () => take([payPgSuccess.type, payPgFail.type, leavePaymentView.type]));
  if (leavePaymentView.match(ending)) return yield* purchase.freeCheckout();
  if (!payPgFail.match(ending)) return yield* finishPayment(purchase, paid);

  const { result } = ending.payload;
  const isReason = result?.resultCd?.startsWith('PG_') && result.resultMsg;
  // A customer who has closed the page needs no explanation.
  if (result) void alert({ message: isReason ? result.resultMsg : translate('alert.message.error') });
  yield* cancelPayment(purchase, paid);
}
