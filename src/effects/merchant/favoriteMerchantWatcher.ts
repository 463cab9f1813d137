import { delay, put, race, select, spawn } from 'typed-redux-saga';
import { alertOnFailure } from '@/effects/alertOnFailure';
import { apiCall } from '@/effects/apiCall';
import { customerCall } from '@/effects/customerCall';
import { requireUserId } from '@/effects/requireUserId';
import { latestPer, paged } from '@/effects/watch';
import { translate } from '@/i18n/translate';
import type { MerchantDoc } from '@/model/merchant/merchant';
import { getDocs } from '@/model/page';
import { showToast } from '@/platform/messages/toast';
import { LOW_TOAST } from '@/platform/messages/toastPlace';
import { merchantService } from '@/services/MerchantService';
import { selectPosition } from '@/store/address/address';
import { type FavoriteChange, getFavoriteMerchants, getMoreFavoriteMerchants, requestSetFavoriteMerchant } from '@/store/merchant/actions';
import { selectFavoriteMerchantListScreen } from '@/store/merchant/favoriteMerchantListScreen';

const TOAST_DURATION = 2000;

export function* favoriteMerchantWatcher() {
  yield* paged(getFavoriteMerchants, getMoreFavoriteMerchants, selectFavoriteMerchantListScreen, loadFavorites);
  yield* latestPer(({ merchantId }) => merchantId, requestSetFavoriteMerchant, alertOnFailure(changeFavorite));
}

function* loadFavorites(_: void, page: number) {
  const userId = yield* requireUserId();
  const position = yield* select(selectPosition);
  const { isDataChange } = yield* select(selectFavoriteMerchantListScreen);
  const docs: MerchantDoc[] = [];
  // After some were removed, later ones have moved up to pages that are loaded already: those are loaded again.
  for (let next = isDataChange ? 1 : page; ; next += 1) {
    const answer = yield* apiCall(merchantService.getFavoriteMerchants, userId, position, next);
    docs.push(...getDocs(answer));
    if (next === page) return { ...answer, docs };
  }
}

function* changeFavorite({ merchantId, isFavorite, canUndo }: FavoriteChange) {
  const change = isFavorite ? merchantService.setFavoriteMerchant : merchantService.deleteFavoriteMerchant;
  const answer = yield* customerCall(change, merchantId);
  if (answer?.result !== 'success') throw translate('alert.message.error');
  if (isFavorite) {
    showToast(translate('title.add_success'), TOAST_DURATION, LOW_TOAST);
    yield* completeList(merchantId);
  } else if (canUndo) yield* spawn(offerUndo, merchantId);
  else showToast(translate('title.delete_success'), TOAST_DURATION, LOW_TOAST);
}

/** An open list that was read before lacks the merchant, so it loads again. */
function* completeList(merchantId: string) {
  const { asked, items } = yield* select(selectFavoriteMerchantListScreen);
  if (asked && !items.some(({ id }) => id === merchantId)) yield* put(getFavoriteMerchants.request());
}

function* offerUndo(merchantId: string) {
  const pressed = new Promise<true>((press) => {
    const button = { rightButtonTitle: translate('title.undo'), onPress: () => press(true) };
    showToast(translate('title.delete_success'), TOAST_DURATION, { ...LOW_TOAST, ...button });
  });
  const { wantsBack } = yield* race({ wantsBack: pressed, isOver: delay(TOAST_DURATION) });
  if (wantsBack) yield* put(requestSetFavoriteMerchant.request({ merchantId, isFavorite: true }));
}
