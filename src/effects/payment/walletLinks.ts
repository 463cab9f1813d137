import { delay, put } from 'typed-redux-saga';
import { customerCall } from '@/effects/customerCall';
import { openWalletOrTell } from '@/effects/payment/openWalletOrTell';
import { CommonError } from '@/model/errors';
import { NavigationService } from '@/navigation/NavigationService';
import { paymentService } from '@/services/PaymentService';
import { getSavedPayments } from '@/store/payment/actions';

/** The service learns of a newly linked wallet a little later than the customer. */
const UNTIL_KNOWN = 2500;

/** Opens MoMo, where the customer agrees to link the wallet, unless they have gone elsewhere in the meantime. */
export function* linkMomo() {
  const isStillThere = NavigationService.markScreen();
  try {
    const { deeplink } = yield* customerCall(paymentService.getMomoLinkParams);
    if (isStillThere() && (yield* openWalletOrTell(deeplink))) return;
  } catch (error) {
    NavigationService.dismiss('MomoLink');
    throw error;
  }
  NavigationService.dismiss('MomoLink');
}

export function* takeLinkedMomo() {
  yield* delay(UNTIL_KNOWN);
  yield* put(getSavedPayments.request());
  NavigationService.dismiss('MomoLink');
}

export function* linkViettelPay() {
  const isStillThere = NavigationService.markScreen();
  const params = yield* customerCall(paymentService.getViettelPayLinkParams);
  if (!isStillThere()) throw CommonError.CANCELLED;
  NavigationService.navigate('ViettelPayWebView');
  return params;
}
