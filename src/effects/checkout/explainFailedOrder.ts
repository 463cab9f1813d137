import { call, select } from 'typed-redux-saga';
import { explainRefusal } from '@/effects/checkout/explainRefusal';
import { translate } from '@/i18n/translate';
import { CommonError, type Failure, getErrorMessage, getRefusalCode } from '@/model/errors';
import { NavigationService } from '@/navigation/NavigationService';
import { openOutside } from '@/platform/device/links';
import { alert } from '@/platform/messages/alert';
import { ask } from '@/platform/messages/ask';
import { openDialog } from '@/platform/messages/dialog';
import { sendEvent } from '@/platform/vendors/analytics';
import { captureException } from '@/platform/vendors/crashReports';
import { PaymentError } from '@/services/PaymentAPI';
import { selectClaimLink, selectHelpCenterPhoneNumber } from '@/store/app/configs';
import { selectPaymentMethodType } from '@/store/payment/methods';

/** Says why the order failed, and offers what the customer can do about it. */
export function* explainFailedOrder(failure: Failure) {
  if (failure === CommonError.SESSION_ENDED) return;
  const code = getRefusalCode(failure);
  const message = getErrorMessage(failure) ?? translate('alert.message.error');
  sendEvent(
    'Order Failed',
    {
      majorErrorCode: code,
      majorErrorMessage: message,
      errorcode: typeof failure === 'string' ? undefined : failure.code,
      paymentmethod: yield* select(selectPaymentMethodType),
    },
    { alsoBraze: true },
  );

  switch (code) {
    case CommonError.BLOCKED_USER_ERROR:
      return yield* offerClaim(message);
    case CommonError.REQUEST_TIMEOUT:
      return yield* call(alert, { title: translate('alert.title.order_timeout'), message: translate('alert.message.order_timeout') });
    case PaymentError.PAYMENT_INSUFFICIENT:
      // It can't open where there is no checkout.
      if (!NavigationService.open('PaymentBalanceModal')) yield* call(alert, { message });
      return;
    case PaymentError.FRAUD_ORDER_ERROR:
      return yield* offerSupport();
    default:
      captureException(new Error(`[${code}] ${message}`));
      return yield* explainRefusal(failure);
  }
}

function* offerClaim(message: string) {
  const link = yield* select(selectClaimLink);
  const close = translate('alert.button.close');
  if (!link) yield* call(alert, { message, buttons: [{ text: close }] });
  else if (yield* call(ask, { message, cancel: close, confirm: translate('alert.button.claim_account') }))
    NavigationService.navigate('WebView', { uri: link });
}

function* offerSupport() {
  const answer = yield* call(openDialog, {
    image: 'cat_detective',
    title: translate('fraud_order_modal.title'),
    subtitle: translate('fraud_order_modal.description'),
    confirmButtonTitle: translate('fraud_order_modal.ok'),
    cancelButtonTitle: translate('fraud_order_modal.call_support'),
  });
  if (answer === 'cancel') yield* call(openOutside, `tel:${yield* select(selectHelpCenterPhoneNumber)}`);
}
