import { call, type SagaGenerator, select } from 'typed-redux-saga';
import { translate } from '@/i18n/translate';
import { alert } from '@/platform/alert';
import type { RootState } from '@/store';

/** The service doesn't stand by a price for ever. */
const PRICE_LIFE = 5 * 60_000;

export const isPriceFresh = (pricedAt: number) => Date.now() - pricedAt < PRICE_LIFE;

type Price = {
  /** The total that stands on the screen. */
  readonly selectTotal: (state: RootState) => number | undefined;
  readonly selectIsGood: (state: RootState) => boolean;
  /** Asks for it, and throws when it can't be had: the customer knows by then. */
  readonly priceAnew: () => SagaGenerator<unknown>;
};

/** For the press that orders. A price that is being asked for anew may come out as it was; any other the customer sees before ordering. */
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
