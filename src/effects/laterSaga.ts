import { call, fork } from 'typed-redux-saga';
import { addressWatcher } from '@/effects/addressWatcher';
import { basketWatcher } from '@/effects/basketWatcher';
import { checkoutWatcher } from '@/effects/checkoutWatcher';
import { collectionWatcher } from '@/effects/collectionWatcher';
import { couponBoxWatcher } from '@/effects/couponBoxWatcher';
import { couponWatcher } from '@/effects/couponWatcher';
import { entryWatcher } from '@/effects/entryWatcher';
import { favoriteMerchantWatcher } from '@/effects/favoriteMerchantWatcher';
import { gifthubWatcher } from '@/effects/gifthubWatcher';
import { groupOrderWatcher } from '@/effects/groupOrderWatcher';
import { kessaMarketWatcher } from '@/effects/kessaMarketWatcher';
import { loyaltyWatcher } from '@/effects/loyaltyWatcher';
import { merchantWatcher } from '@/effects/merchantWatcher';
import { newBasketsWatcher } from '@/effects/newBasketsWatcher';
import { orderTrackingWatcher } from '@/effects/orderTrackingWatcher';
import { orderWatcher } from '@/effects/orderWatcher';
import { paymentWatcher } from '@/effects/paymentWatcher';
import { promotionWatcher } from '@/effects/promotionWatcher';
import { runWatchers } from '@/effects/runWatchers';
import { subHomeWatcher } from '@/effects/subHomeWatcher';
import { myVizaRirListWatcher, vizaRirListWatcher } from '@/effects/vizaRirWatcher';
import { walletWatcher } from '@/effects/walletWatcher';
import { yieldToUser } from '@/platform/yieldToUser';

/** The watchers of areas that the first screen doesn't need. They come after it, and hear what has happened before. */
const watchers = [
  entryWatcher,
  addressWatcher,
  merchantWatcher,
  collectionWatcher,
  favoriteMerchantWatcher,
  groupOrderWatcher,
  orderWatcher,
  orderTrackingWatcher,
  checkoutWatcher,
  couponWatcher,
  couponBoxWatcher,
  vizaRirListWatcher,
  myVizaRirListWatcher,
  loyaltyWatcher,
  gifthubWatcher,
  promotionWatcher,
  basketWatcher,
  newBasketsWatcher,
  paymentWatcher,
  walletWatcher,
  subHomeWatcher,
  kessaMarketWatcher,
];

export function* laterSaga(onStart: () => void) {
  for (const watcher of watchers) {
    yield* fork(runWatchers, [watcher]);
    yield* call(yieldToUser);
  }
  onStart();
}
