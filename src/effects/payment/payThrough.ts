import { call, race, type SagaGenerator, take } from 'typed-redux-saga';
import type { Purchase } from '@/effects/payment/purchases';
import { waitForTransition } from '@/effects/waitForTransition';
import { type PlainTextKey, translate } from '@/i18n/translate';
import type { Payable, PaymentParams } from '@/model/payment/params';
import { NavigationService } from '@/navigation/NavigationService';
import { alert } from '@/platform/alert';
import { ask } from '@/platform/ask';
import { captureException } from '@/platform/vendors/crashReports';

/** How a wallet has ended a payment, as far as the app can tell. */
export type Ending = {
  readonly isPaid: boolean;
  /** For analytics. */
  readonly reason?: string;
  /** This build of the app doesn't know the wallet. */
  readonly isMissing?: boolean;
};

export type Wallet = {
  readonly name: PlainTextKey;
  /** Waits over the checkout as long as the wallet is at work. */
  readonly screen: 'MomoPayment' | 'ZaloPayment' | 'VnpPayment' | 'VnpwPayment' | 'PaymentProcessing';
  /** What it must be given; without that it is never opened. */
  readonly needs: keyof PaymentParams;
  readonly missing?: { readonly text: PlainTextKey; readonly reason: string };
  /** Leads the customer through the wallet. What goes wrong there is said there. */
  readonly pay: (given: string, paid: Payable) => SagaGenerator<Ending>;
  /** Tells analytics that a payment is given up: by the customer, when there is no reason. */
  readonly countCancel?: (paid: Payable, reason?: string) => void;
};

/** The road of every payment by wallet, from its screen to its end. Tells whether the wallet says that it has paid. */
export function* payThrough<Paid extends Payable>(purchase: Purchase<Paid>, wallet: Wallet, paid: Paid) {
  const { actions, finish, cancel, leave } = purchase;
  const { screen, needs, missing, pay, countCancel } = wallet;
  const given = paid.paymentParams?.[needs];
  if (!given) {
    countCancel?.(paid, missing?.reason);
    yield* cancel(paid);
    yield* call(alert, { message: translate(missing?.text ?? 'alert.message.error') });
    return false;
  }

  NavigationService.navigate(screen, { isExpress: purchase.isExpress });
  const { ending, isLeft } = yield* race({
    ending: call(follow, () => pay(String(given), paid)),
    isClosed: take(actions.closePaymentView.type),
    isLeft: take(actions.leavePaymentView.type),
  });
  if (isLeft) {
    yield* leave();
    return false;
  }
  NavigationService.dismiss(screen);
  if (ending?.isPaid) {
    yield* finish(paid);
    return true;
  }
  countCancel?.(paid, ending?.reason);
  yield* cancel(paid);
  if (ending?.isMissing) yield* offerOtherWays(purchase.chooser, wallet.name);
  return false;
}

function* follow(pay: () => SagaGenerator<Ending>): SagaGenerator<Ending> {
  try {
    yield* waitForTransition();
    return yield* pay();
  } catch (error) {
    captureException(error);
    yield* call(alert, { message: translate('alert.message.error') });
    return { isPaid: false, reason: 'EXCEPTION' };
  }
}

/** This build of the app can't pay so. */
export function* offerOtherWays(chooser: Purchase<Payable>['chooser'], name: PlainTextKey) {
  const wantsOther = yield* call(ask, {
    message: translate('alert.message.payment_method_missing', { name: translate(name).trim() }),
    confirm: translate('title.choose_payment'),
    cancel: translate('alert.button.close'),
  });
  if (wantsOther) NavigationService.navigate(chooser);
}
