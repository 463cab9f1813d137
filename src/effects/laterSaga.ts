import { basketWatcher } from '@/effects/basketWatcher';
import { favoriteMerchantWatcher } from '@/effects/favoriteMerchantWatcher';
import { groupOrderWatcher } from '@/effects/groupOrderWatcher';
import { newBasketsWatcher } from '@/effects/newBasketsWatcher';
import { orderWatcher } from '@/effects/orderWatcher';
import { paymentWatcher } from '@/effects/paymentWatcher';
import { preOrderWatcher } from '@/effects/preOrderWatcher';
import { runWatchers } from '@/effects/runWatchers';
import { walletWatcher } from '@/effects/walletWatcher';

/** The watchers of areas that the first screen doesn't need. They come after it, and hear what has happened before. */
const watchers = [
  favoriteMerchantWatcher,
  basketWatcher,
  newBasketsWatcher,
  groupOrderWatcher,
  orderWatcher,
  preOrderWatcher,
  paymentWatcher,
  walletWatcher,
];

export function* laterSaga() {
  yield* runWatchers(watchers);
}
