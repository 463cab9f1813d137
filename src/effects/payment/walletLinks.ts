import { delay, put } from 'typed-redux-saga';
import { customerCall } from '@/effects/customerCall';
import { openWalletOrTell } from '@/effects/payment/openWalletOrTell';
import { NavigationService } from '@/navigation/NavigationService';
import { paymentService } from '@/services/PaymentService';
import { getSavedPayments } from '@/store/payment/actions';

/** The service learns of a newly linked wallet a little later than the customer. */
const UNTIL_KNOWN = 2500;

/** Opens MoMo, where the customer agrees to link the wallet. */
export function* linkMomo() {
  let isOpen = false;
  try {
    const { deeplink } = yield* customerCall(paymentService.getMomoLinkParams);
    isOpen = yield* openWalletOrTell(deeplink);
  } finally {
    if (!isOpen) NavigationService.dismiss('MomoLink');
  }
}

export function* takeLinkedMomo() {
  yield* delay(UNTIL_KNOWN);
  yield* put(getSavedPayments.request());
  NavigationService.dismiss('MomoLink');
}

export function* linkViettelPay() {
  const params = yield* customerCall(paymentService.getViettelPayLinkParams);
  NavigationService.navigate('ViettelPayWebView');
  return params;
}
