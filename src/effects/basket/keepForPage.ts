import { put, select } from 'typed-redux-saga';
import { AppStateTypes } from '@/model/app/appState';
import { readPageText, writePageText } from '@/platform/storage/pageStorage';
import type { RootState } from '@/store';
import { selectIsLoggedIn } from '@/store/account/auth';
import { selectAppState } from '@/store/app/appScreen';
import { setBasket, setConfirmedIsAdult } from '@/store/basket/actions';
import { type BasketState, selectSingleBasket } from '@/store/basket/basket';
import { selectSingleBaskets } from '@/store/basket/newBaskets';
import { selectBasketIsGroupOrder } from '@/store/groupOrder/groupOrder';

const KEY = 'basket';

type KeptBasket = Pick<BasketState, 'merchantId' | 'merchantName' | 'items' | 'confirmedIsAdult'>;

/** What the service hasn't saved: the single basket, or that of a guest who has to sign in to keep several. A group order's dishes come back with its cart. */
function selectUnsavedBasket(state: RootState): KeptBasket | null {
  const [basket] = selectIsLoggedIn(state) ? [] : selectSingleBaskets(state);
  if (basket)
    return { merchantId: basket.merchantId, merchantName: basket.merchant.name, items: basket.dishes, confirmedIsAdult: basket.confirmedIsAdult };
  const single = selectSingleBasket(state);
  return selectBasketIsGroupOrder(state, single.merchantId) ? null : single;
}

/** Keeps the basket while the page is hidden, so that it survives a reload. The browser can drop a hidden page without telling it. */
export function* keepForPage() {
  if ((yield* select(selectAppState)) !== AppStateTypes.active) writePageText(KEY, JSON.stringify(yield* select(selectUnsavedBasket)));
}

export function* restoreFromPage() {
  const kept = readKept();
  const { items: held } = yield* select(selectSingleBasket);
  if (!kept || held.length > 0) return;
  const { merchantId, merchantName, items, confirmedIsAdult } = kept;
  yield* put(setBasket({ merchantId, merchantName, dishes: items }));
  yield* put(setConfirmedIsAdult({ isConfirmed: confirmedIsAdult }));
}

function readKept(): KeptBasket | null {
  try {
    return JSON.parse(readPageText(KEY) ?? 'null');
  } catch {
    return null;
  }
}
