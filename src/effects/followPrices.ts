import type { Action } from '@reduxjs/toolkit';
import { call, race, type SagaGenerator, select, take } from 'typed-redux-saga';
import type { RootState } from '@/store';

type Priced = {
  /** The type of the action that opens the screen. */
  readonly opened: string;
  readonly isClosed: (action: Action) => boolean;
  readonly selectIsOutdated: (state: RootState) => boolean;
  readonly askAnew: () => SagaGenerator<unknown>;
};

const nextTurn = () => Promise.resolve();

/** While its screen is open, each change that affects the price of an order or a parcel asks for a new one, so that none is ordered at an old price. */
export function* followPrices({ opened, isClosed, selectIsOutdated, askAnew }: Priced) {
  function* askAfterChanges() {
    while (true) {
      yield* take('*');
      if (!(yield* select(selectIsOutdated))) continue;
      // More may change in the same moment, and the code that made the change may ask for the price itself.
      yield* call(nextTurn);
      if (yield* select(selectIsOutdated)) yield* askAnew();
    }
  }
  while (true) {
    yield* take(opened);
    yield* race([call(askAfterChanges), take(isClosed)]);
  }
}
