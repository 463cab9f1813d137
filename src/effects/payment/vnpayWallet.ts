import { take } from 'typed-redux-saga';
import { openWalletOrTell } from '@/effects/payment/openWalletOrTell';
import type { Wallet } from '@/effects/payment/payThrough';
import { makeVnpwLink } from '@/model/payment/vnpwLink';
import { build } from '@/platform/build';
import { receivedVnpwPaymentInfo } from '@/store/payment/actions';

export const vnpayWallet: Wallet = {
  name: 'payment_vnpw',
  screen: 'VnpwPayment',
  needs: 'vnpwQrContent',

  *pay(content, { id }) {
    if (!(yield* openWalletOrTell(makeVnpwLink({ content, callback: `${build.scheme}://vnpw?orderId=${id}` })))) return { isPaid: false };
    while (true) if ((yield* take(receivedVnpwPaymentInfo)).payload.orderId === id) return { isPaid: true };
  },
};
