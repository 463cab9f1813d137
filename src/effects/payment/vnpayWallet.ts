import { take } from 'typed-redux-saga';
import { openWalletOrTell } from '@/effects/payment/openWalletOrTell';
import type { Wallet } from '@/effects/payment/payThrough';
import { RouteName } from '@/navigation/routes';
import { build } from '@/platform/build';
import { receivedVnpwPaymentInfo } from '@/store/payment/actions';
import { isIOS } from '@/utils/system';

/** The wallet takes the payment's content, and the link by which it gives the customer back. */
export function makeVnpwLink(content: string, orderId: string, isForIOS = isIOS) {
  const [base, query] = `f5smartaccount://${isForIOS ? '' : 'view?data='}${content}`.split(/\?(.*)/s);
  const parameters = new URLSearchParams(query);
  parameters.set(isForIOS ? 'callbackurl' : 'newcallbackurl', `${build.scheme}://vnpw?orderId=${orderId}`);
  return `${base}?${parameters}`;
}

export const vnpayWallet: Wallet = {
  name: 'payment_vnpw',
  screen: RouteName.VnpwPayment,
  needs: 'vnpwQrContent',

  *pay(content, { id }) {
    if (!(yield* openWalletOrTell(makeVnpwLink(content, id)))) return { isPaid: false };
    while (true) if ((yield* take(receivedVnpwPaymentInfo)).payload.orderId === id) return { isPaid: true };
  },
};
