import { put, select, take } from 'typed-redux-saga';
import { answerTo } from '@/effects/answerTo';
import { afterOrder } from '@/effects/checkout/afterOrder';
import { findPlacedOrder } from '@/effects/checkout/sendOrder';
import { translate } from '@/i18n/translate';
import type { SentOrder } from '@/model/checkout/checkoutRequest';
import { NavigationService } from '@/navigation/NavigationService';
import { alert } from '@/platform/alert';
import { getMyStatus } from '@/store/account/actions';
import { changeNetworkState } from '@/store/app/actions';
import { selectIsMultiBasketsEnabled } from '@/store/app/remoteConfigs';
import { getListBaskets } from '@/store/basket/actions';
import { forgetSentOrder, validateOrder, validateOrderTemp } from '@/store/checkout/actions';
import { selectIsOrdering } from '@/store/checkout/checkout';
import { selectSentOrders } from '@/store/checkout/sentOrders';

/** Home is shown, the line is back, or the checkout has heard from the service. */
const occasions = [getMyStatus, changeNetworkState, validateOrder.success, validateOrderTemp.success].map(({ type }) => type);

/** The service makes no order later than this after it was sent one, in milliseconds. */
const LONGEST_WORK = 5 * 60_000;

/** Finishes orders that the app has lost sight of: their answer was lost, or the app ended while they were placed or paid. */
export function* followSentOrders() {
  while (true) {
    try {
      for (const sent of yield* select(selectSentOrders)) yield* finishSentOrder(sent);
    } catch {
      // The next occasion comes.
    }
    yield* take(occasions);
  }
}

function* finishSentOrder(sent: SentOrder) {
  // An order that is being placed or paid is in good hands.
  if (yield* select(selectIsOrdering)) return;
  const order = yield* findPlacedOrder(sent.userId, sent.request);
  const isOpen = (yield* select(selectSentOrders)).includes(sent) && !(yield* select(selectIsOrdering));
  if (!isOpen || order?.status === 'PROCESSING') return;
  if (order) {
    // After a start they may not be here yet.
    if (yield* select(selectIsMultiBasketsEnabled)) yield* answerTo(getListBaskets, undefined);
    const isAtCheckout = NavigationService.getCurrentScreenName() === 'Basket';
    if (isAtCheckout) void alert({ message: translate('checkout.ordered_before') });
    yield* afterOrder(order, { isQuiet: !isAtCheckout });
  } else if (Date.now() - sent.sentAt > LONGEST_WORK) yield* put(forgetSentOrder(sent));
}
