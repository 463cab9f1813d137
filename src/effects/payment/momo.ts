import { call, take } from 'typed-redux-saga';
import { openWalletOrTell } from '@/effects/payment/openWalletOrTell';
import type { Wallet } from '@/effects/payment/payThrough';
import { translate } from '@/i18n/translate';
import { MomoPaymentResult } from '@/model/payment/results';
import { alert } from '@/platform/messages/alert';
import { sendEvent } from '@/platform/vendors/analytics';
import { receivedMomoPaymentInfo } from '@/store/payment/actions';

export const momo: Wallet = {
  name: 'payment_momo',
  screen: 'MomoPayment',
  needs: 'deeplink',

  *pay(link, { id }) {
    if (!(yield* openWalletOrTell(link))) return { isPaid: false, reason: 'Not installed' };
    while (true) {
      const { orderId, resultCode } = (yield* take(receivedMomoPaymentInfo)).payload;
      // An answer for another purchase: the right one may still come.
      if (orderId !== id) continue;
      if (resultCode === MomoPaymentResult.SUCCESS) return { isPaid: true };
      const isLate = resultCode === MomoPaymentResult.TIMEOUT;
      yield* call(alert, {
        title: isLate ? translate('alert.title.order_timeout') : undefined,
        message: translate(isLate ? 'alert.message.order_timeout' : 'alert.message.error'),
      });
      return { isPaid: false, reason: resultCode };
    }
  },

  countCancel: (_, reason) => reason === undefined && sendEvent('Close MOMO Payment', {}, { alsoBraze: true }),
};
