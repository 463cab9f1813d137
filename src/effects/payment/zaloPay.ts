import { buffers, eventChannel } from 'redux-saga';
import { call, take } from 'typed-redux-saga';
import { countFailedPayment } from '@/effects/payment/countFailedPayment';
import type { Wallet } from '@/effects/payment/payThrough';
import { translate } from '@/i18n/translate';
import type { Payable } from '@/model/payment/params';
import { ZALO_CANCEL_REASON, ZALO_FAILED, ZaloPaymentResult, type ZaloPayResponse, zaloPaymentValidationCheck } from '@/model/payment/results';
import { alert } from '@/platform/messages/alert';
import { sendEvent } from '@/platform/vendors/analytics';
import { installApp, onPayZalo, payOrder, wasOpened } from '@/platform/vendors/zaloPay';
import { getFormattedDateString } from '@/utils/date';

const refusals = {
  [ZaloPaymentResult.INVALID]: { text: 'alert.message.zalo_order_invalid', reason: ZALO_CANCEL_REASON.INVALID },
  [ZaloPaymentResult.EXCEPTION]: { text: 'alert.message.zalo_order_invalid', reason: ZALO_CANCEL_REASON.EXCEPTION },
  [ZaloPaymentResult.USERCANCEL]: { text: 'alert.message.zalo_user_cancel', reason: ZALO_CANCEL_REASON.USER_CANCEL },
  other: { text: 'alert.message.zalo_order_failed', reason: ZALO_CANCEL_REASON.UNKNOWN },
} as const;
const getRefusal = (code: string) => refusals[code in refusals ? (code as keyof typeof refusals) : 'other'];

const count = (name: string, properties: object) =>
  sendEvent(name, { ...properties, dateTime: getFormattedDateString(new Date(), 'DD, MMM HH:mm') }, { alsoBraze: true });

export const zaloPay: Wallet = {
  name: 'payment_zalo',
  screen: 'ZaloPayment',
  needs: 'zptranstoken',
  missing: { text: 'alert.message.zalo_order_invalid', reason: ZALO_CANCEL_REASON.TOKEN_INVALID },

  *pay(token, paid) {
    const { id: orderId } = paid;
    const responses = eventChannel<ZaloPayResponse>(onPayZalo, buffers.expanding());
    try {
      count('Start opening ZaloPay', { orderId });
      if (!(yield* call(payOrder, token))) return { isPaid: false, reason: 'NOT_IN_APP', isMissing: true };
      while (true) {
        const response = yield* take(responses);
        const { returnCode = 'empty' } = response;
        if (returnCode === ZaloPaymentResult.NOTINSTALL) {
          yield* call(installApp);
        } else if (!zaloPaymentValidationCheck(paid, response)) {
          if (wasOpened(response)) continue;
          countFailedPayment(paid, ZALO_FAILED.ORDER_NOT_MATCH);
          yield* call(alert, { message: translate('alert.message.order_disappeared') });
        } else {
          const isPaid = returnCode === ZaloPaymentResult.SUCCESS;
          count('Receive result from Zalo', { returnCode, orderId, status: isPaid ? 'SUCCESS' : 'FAILED' });
          if (isPaid) return { isPaid };
          const { text, reason } = getRefusal(returnCode);
          // Not awaited: the order is cancelled while the customer reads this.
          void alert({ message: translate(text) });
          return { isPaid, reason };
        }
      }
    } finally {
      responses.close();
    }
  },

  countCancel(paid, reason = ZALO_CANCEL_REASON.USER_CLOSE) {
    sendEvent('Zalo cancel payment', { orderId: paid.id, reason }, { alsoBraze: true });
    countFailedPayment(paid, ZALO_FAILED.PAYMENT_IS_CANCELED);
  },
};

/** Waits until ZaloPay reports that this purchase is paid. */
export function* hearZaloPaid(paid: Payable) {
  const responses = eventChannel<ZaloPayResponse>(onPayZalo, buffers.expanding());
  try {
    while (true) {
      const response = yield* take(responses);
      if (response.returnCode === ZaloPaymentResult.SUCCESS && zaloPaymentValidationCheck(paid, response)) return;
    }
  } finally {
    responses.close();
  }
}
