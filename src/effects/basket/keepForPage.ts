import { put, select } from 'typed-redux-saga';
import { AppStateTypes } from '@/model/app/appState';
import { readPageText, writePageText } from '@/platform/pageStorage';
import { setBasket, setConfirmedIsAdult } from '@/store/basket/actions';
import { type BasketState, selectSingleBasket } from '@/store/basket/basket';

const KEY = 'basket';

/** Nobody saves the one basket elsewhere: a browser that loads its page anew finds it again. */
export function* keepForPage(state: AppStateTypes) {
  if (state !== AppStateTypes.active) writePageText(KEY, JSON.stringify(yield* select(selectSingleBasket)));
}

export function* restoreFromPage() {
  const kept = readKept();
  const { items: held } = yield* select(selectSingleBasket);
  if (!kept || held.length > 0) return;
  const { merchantId, merchantName, items, confirmedIsAdult } = kept;
  yield* put(setBasket({ merchantId, merchantName, dishes: items }));
  yield* put(setConfirmedIsAdult({ isConfirmed: confirmedIsAdult }));
}

function readKept(): BasketState | null {
  try {
    return JSON.parse(readPageText(KEY) ?? 'null');
  } catch {
    return null;
  }
}
