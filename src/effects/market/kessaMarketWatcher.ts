import { put, race, select, take } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import { latest } from '@/effects/watch';
import type { Coordinates } from '@/model/coordinates';
import { HomeSectionType } from '@/model/home/section';
import { IMerchantType } from '@/model/merchant/merchant';
import { getDocs } from '@/model/page';
import { homeService } from '@/services/HomeService';
import { unreadable } from '@/services/unreadable';
import { selectPosition } from '@/store/address/address';
import { getKessaMarket, getKessaMarketStores } from '@/store/market/actions';
import { getMerchant } from '@/store/merchant/actions';

const noPlace = 'Failed to Load location';

export function* kessaMarketWatcher() {
  yield* latest(getKessaMarketStores, findStores);
  yield* latest(getKessaMarket, loadStore);
}

function* findStores(position: Coordinates | undefined) {
  if (!position) throw noPlace;
  const page = yield* apiCall(homeService.getKessaMarketStores, position);
  const docs = getDocs(page);
  const [first] = docs;
  if (first) yield* put(getKessaMarket.request(first.id));
  return { ...page, docs };
}

/** When the search for stores begins again, this store's answer is outdated. */
function* loadStore(storeId: string) {
  const position = yield* select(selectPosition);
  if (!position) throw noPlace;
  const { home, isOver } = yield* race({
    home: apiCall(homeService.getKessaMarket, storeId, IMerchantType.KESSA_MARKET, position),
    isOver: take(getKessaMarketStores.type),
  });
  if (isOver) return null;
  // Any section may be missing, but not all: the screen would stay empty.
  if (!home || !Object.values(HomeSectionType).some((section) => section in home)) throw unreadable(home, 'sections');
  // The menu is needed for the dishes that are opened and ordered here.
  yield* put(getMerchant.request(storeId));
  return home;
}
