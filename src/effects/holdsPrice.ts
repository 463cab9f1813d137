import { call, type SagaGenerator, select } from 'typed-redux-saga';
import { translate } from '@/i18n/translate';
import { alert } from '@/platform/messages/alert';
import type { RootState } from '@/store';

/** The service accepts a price only for a limited time. */
const PRICE_LIFE = 5 * 60_000;

export const isPriceFresh = (pricedAt: number) => Date.now() - pricedAt < PRICE_LIFE;

type Price = {
  /** The total that the screen shows. */
  readonly selectTotal: (state: RootState) => number | undefined;
  readonly selectIsGood: (state: RootState) => boolean;
  /** Asks for the price, and throws when it can't be loaded: then the customer has been told. */
  readonly priceAnew: () => SagaGenerator<unknown>;
};

/** For the press that orders. An outdated price is asked for first; if it has changed, the customer sees the new one before ordering. */
export function* holdsPrice({ selectTotal, selectIsGood, priceAnew }: Price) {
  const shown = yield* select(selectTotal);
  try {
    while (!(yield* select(selectIsGood))) yield* priceAnew();
  } catch {
    return false;
  }
  const isSame = shown === (yield* select(selectTotal));
  if (!isSame) yield* call(alert, { message: translate('checkout.total_changed') });
  return isSame;
}
