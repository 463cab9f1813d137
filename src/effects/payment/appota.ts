import { call, select, take } from 'typed-redux-saga';
import type { Wallet } from '@/effects/payment/payThrough';
import { openOutside } from '@/platform/device/links';
import { sendEvent } from '@/platform/vendors/analytics';
import { openWallet } from '@/platform/vendors/wallets';
import { selectAppotaStoreLink } from '@/store/app/remoteConfigs';
import { receivedEWalletPaymentInfo } from '@/store/payment/actions';

export const appota: Wallet = {
  name: 'payment_appota',
  screen: 'PaymentProcessing',
  needs: 'paymentUrl',

  *pay(deepLink, { id }) {
    if (yield* call(openWallet, deepLink)) {
      sendEvent('Start opening app', { deepLink });
    } else {
      // The customer can cancel the payment after coming back from the store.
      const storeLink = yield* select(selectAppotaStoreLink);
      sendEvent('App not found redirect to store', { storeLink });
      yield* call(openOutside, storeLink);
    }
    while (true) if ((yield* take(receivedEWalletPaymentInfo)).payload.orderId === id) return { isPaid: true };
  },

  countCancel: ({ id: orderId }) => sendEvent('Cancel Payment Processing', { paymentMethod: 'APPOTA', orderId }),
};
