import { call, race, type SagaGenerator, take } from 'typed-redux-saga';
import { cancelPayment, finishPayment } from '@/effects/payment/endPayment';
import type { Purchase } from '@/effects/payment/purchases';
import { showWhile } from '@/effects/payment/showWhile';
import { waitForTransition } from '@/effects/waitForTransition';
import { type PlainTextKey, translate } from '@/i18n/translate';
import type { Payable, PaymentParams } from '@/model/payment/params';
import { NavigationService } from '@/navigation/NavigationService';
import type { PaymentPage } from '@/navigation/routes/payment';
import { alert } from '@/platform/messages/alert';
import { ask } from '@/platform/messages/ask';
import { captureException } from '@/platform/vendors/crashReports';

/** How a wallet has ended a payment, as far as the app can tell. */
type Ending = {
  readonly isPaid: boolean;
  /** For analytics. */
  readonly reason?: string;
  /** Set when this build of the app doesn't support the wallet. */
  readonly isMissing?: boolean;
};

export type Wallet = {
  readonly name: PlainTextKey;
  /** Covers the checkout while the wallet is open. */
  readonly screen: PaymentPage;
  /** The parameter without which the wallet can't be opened. */
  readonly needs: keyof PaymentParams;
  readonly missing?: { readonly text: PlainTextKey; readonly reason: string };
  /** Opens the wallet and waits for its result. Tells the customer what goes wrong there. */
  readonly pay: (given: string, paid: Payable) => SagaGenerator<Ending>;
  /** Tells analytics that the payment was cancelled; without a reason, by the customer. */
  readonly countCancel?: (paid: Payable, reason?: string) => void;
};

/** What all payments by wallet have in common. */
export function* payThrough<Paid extends Payable>(purchase: Purchase<Paid>, wallet: Wallet, paid: Paid) {
  const { screen, needs, missing, pay, countCancel } = wallet;
  const given = paid.paymentParams?.[needs];
  if (!given) {
    countCancel?.(paid, missing?.reason);
    yield* cancelPayment(purchase, paid);
    return yield* call(alert, { message: translate(missing?.text ?? 'alert.message.error') });
  }

  const { ending, isLeft } = yield* showWhile(screen, purchase.isExpress, () =>
    race({
      ending: call(follow, () => pay(String(given), paid)),
      isClosed: take(purchase.actions.closePaymentView.type),
      isLeft: take(purchase.actions.leavePaymentView.type),
    }),
  );
  if (isLeft) return yield* purchase.freeCheckout();
  if (ending?.isPaid) return yield* finishPayment(purchase, paid);
  countCancel?.(paid, ending?.reason);
  yield* cancelPayment(purchase, paid);
  if (ending?.isMissing) yield* offerOtherWays(purchase, wallet.name);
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

/** This build of the app doesn't support the wallet: offers to choose another way to pay, which is possible only at the checkout. */
export function* offerOtherWays<Paid extends Payable>({ checkout, chooser }: Purchase<Paid>, name: PlainTextKey) {
  const message = translate('alert.message.payment_method_missing', { name: translate(name).trim() });
  if (!NavigationService.isInFront(checkout)) return yield* call(alert, { message });
  const wantsOther = yield* call(ask, {
    message,
    confirm: translate('title.choose_payment'),
    cancel: translate('alert.button.close'),
  });
  if (wantsOther) NavigationService.navigate(chooser);
}
