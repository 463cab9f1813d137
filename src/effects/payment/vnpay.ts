import { buffers, eventChannel } from 'redux-saga';
import { call, take } from 'typed-redux-saga';
import type { Wallet } from '@/effects/payment/payThrough';
import { translate } from '@/i18n/translate';
import type { Payable } from '@/model/payment/params';
import { type VnpayResponse, VnpCancelReason, VnpPaymentResult } from '@/model/payment/results';
import { alert } from '@/platform/messages/alert';
import { sendEvent } from '@/platform/vendors/analytics';
import { onPaymentBack, show } from '@/platform/vendors/vnpay';

/** A payment that VNPAY is still processing counts as paid: the order's screen shows how it goes on. */
const paidCodes: readonly unknown[] = [VnpPaymentResult.SUCCESS, VnpPaymentResult.PROCESSING];

const hear = (paymentUrl?: string) => eventChannel<VnpayResponse>((listener) => onPaymentBack(paymentUrl, listener), buffers.expanding());

export const vnpay: Wallet = {
  name: 'payment_vnp',
  screen: 'VnpPayment',
  needs: 'vnpUrl',
  missing: { text: 'alert.message.vnp_order_invalid', reason: VnpCancelReason.INVALID_URL },

  *pay(paymentUrl) {
    const responses = hear(paymentUrl);
    try {
      const look = { title: translate('vnpay_sdk_title'), titleColor: '000000', beginColor: 'ffffff', endColor: 'ffffff', iconBackName: 'ic_close' };
      if (!(yield* call(show, paymentUrl, look))) return { isPaid: false, reason: 'NOT_IN_APP', isMissing: true };
      const { resultCode } = yield* take(responses);
      if (paidCodes.includes(resultCode)) return { isPaid: true };
      if (resultCode === VnpPaymentResult.USERCANCEL) return { isPaid: false };
      yield* call(alert, { message: translate('alert.message.vnp_order_failed') });
      return { isPaid: false, reason: VnpCancelReason.FAIL_FROM_VNP };
    } finally {
      responses.close();
    }
  },

  countCancel: ({ id: orderId }, reason = VnpCancelReason.USER_CLOSE) => sendEvent('Vnp cancel payment', { orderId, reason }, { alsoBraze: true }),
};

/** Waits until VNPAY reports that this purchase is paid. */
export function* hearVnpayPaid({ paymentParams }: Payable) {
  const responses = hear(paymentParams?.vnpUrl);
  try {
    while (true) if (paidCodes.includes((yield* take(responses)).resultCode)) return;
  } finally {
    responses.close();
  }
}
