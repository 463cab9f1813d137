import type { Action } from '@reduxjs/toolkit';
import { call, race, type SagaGenerator, select, take } from 'typed-redux-saga';
import type { RootState } from '@/store';

type Priced = {
  /** The type of the action with which its screen opens. */
  readonly opened: string;
  readonly isClosed: (action: Action) => boolean;
  readonly selectIsOutdated: (state: RootState) => boolean;
  readonly askAnew: () => SagaGenerator<unknown>;
};

const nextTurn = () => Promise.resolve();

/** While its screen is open, whatever changes the price of an order or a parcel has it asked for anew: nobody orders at a price that doesn't hold. */
export function* followPrices({ opened, isClosed, selectIsOutdated, askAnew }: Priced) {
  function* askAfterChanges() {
    while (true) {
      yield* take('*');
      if (!(yield* select(selectIsOutdated))) continue;
      // More may change in the same moment, and whoever has made the change may be about to ask.
      yield* call(nextTurn);
      if (yield* select(selectIsOutdated)) yield* askAnew();
    }
  }
  while (true) {
    yield* take(opened);
    yield* race([call(askAfterChanges), take(isClosed)]);
  }
}
