import { put, select } from 'typed-redux-saga';
import { AppStateTypes } from '@/model/app/appState';
import { readPageText, writePageText } from '@/platform/storage/pageStorage';
import { setBasket, setConfirmedIsAdult } from '@/store/basket/actions';
import { type BasketState, selectSingleBasket } from '@/store/basket/basket';
import { selectBasketIsGroupOrder } from '@/store/groupOrder/groupOrder';

const KEY = 'basket';

/** The single basket isn't saved at the service: it is kept here, so that it survives a reload of the page. A group order's dishes come back with its cart. */
export function* keepForPage(state: AppStateTypes) {
  if (state === AppStateTypes.active) return;
  const basket = yield* select(selectSingleBasket);
  writePageText(KEY, JSON.stringify((yield* select(selectBasketIsGroupOrder, basket.merchantId)) ? null : basket));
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
