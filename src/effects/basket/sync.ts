import { all, put, select } from 'typed-redux-saga';
import { answerOf, answerTo } from '@/effects/answerTo';
import { apiCall } from '@/effects/apiCall';
import { getUserId } from '@/effects/requireUserId';
import { translate } from '@/i18n/translate';
import { AppStateTypes } from '@/model/app/appState';
import { isUnsaved } from '@/model/basket/basket';
import { refusal } from '@/model/errors';
import { toOrderDish } from '@/model/merchant/dish';
import { NavigationService } from '@/navigation/NavigationService';
import { showToast } from '@/platform/toast';
import { LOW_TOAST } from '@/platform/toastPlace';
import { basketService } from '@/services/BasketService';
import { selectIsLoggedIn, selectUserId } from '@/store/account/auth';
import { selectMaxAllowSingleBaskets } from '@/store/app/configs';
import { selectIsMultiBasketsEnabled } from '@/store/app/remoteConfigs';
import { addBaskets, type Clearing, getListBaskets, type ListRequest } from '@/store/basket/actions';
import { selectAreBasketsComplete, selectBasket, selectSingleBaskets } from '@/store/basket/newBaskets';

const TOAST_DURATION = 5000;

/** What has changed since the service last heard of it. A group order's dishes go another way. Before the list has come, saving would overwrite what lies there. */
export function* saveBasket(merchantId: string) {
  if (!merchantId) throw refusal('Wrong params');
  const userId = yield* select(selectUserId);
  if (!userId) throw refusal('Unauthorized');
  if (!(yield* select(selectIsMultiBasketsEnabled))) throw refusal('Not supported');
  const basket = yield* select(selectBasket, merchantId);
  if (!basket || !isUnsaved(basket) || !(yield* isListComplete())) return null;
  const { dishes, confirmedIsAdult } = basket;
  yield* apiCall(basketService.addBasket, userId, { merchantId, dishes: dishes.map(toOrderDish), confirmedIsAdult });
  return { ...basket, savedDishes: dishes };
}

/** All at once: the page may be about to close. One that can't be saved stays marked for the next time. */
export function* saveAll() {
  if (!(yield* select(selectIsLoggedIn)) || !(yield* select(selectIsMultiBasketsEnabled))) return;
  if (!(yield* isListComplete())) return;
  const unsaved = (yield* select(selectSingleBaskets)).filter(isUnsaved);
  yield* all(unsaved.map(({ merchantId }) => trySaving(merchantId)));
}

/** Once a missing list has come, all is saved. */
function* isListComplete() {
  const isComplete = yield* select(selectAreBasketsComplete);
  if (!isComplete) yield* put(getListBaskets.request());
  return isComplete;
}

function* trySaving(merchantId: string) {
  try {
    yield* answerTo(addBaskets, merchantId);
  } catch {
    // Its action tells.
  }
}

/** The customer may have gone on choosing on another phone. */
export function* followAppState(state: AppStateTypes) {
  if (state !== AppStateTypes.active) yield* saveAll();
  else if ((yield* select(selectIsLoggedIn)) && (yield* select(selectIsMultiBasketsEnabled))) yield* put(getListBaskets.request());
}

export function* followNetwork(isConnected: boolean) {
  if (isConnected) yield* saveAll();
}

export function* loadBaskets({ showExceed }: ListRequest = {}) {
  const answer = yield* apiCall(basketService.getListBaskets, yield* getUserId());
  if (!Array.isArray(answer)) throw refusal('No list');
  const baskets = answer.flatMap((basket) => (basket.merchant ? { ...basket, merchantId: basket.merchant.id, isGroupOrder: false } : []));

  const limit = yield* select(selectMaxAllowSingleBaskets);
  const { length } = yield* select(selectSingleBaskets);
  if (showExceed && baskets.length > 0 && baskets.length <= limit && length > limit) {
    showToast(translate('basket_list.snack_bar.full_list'), TOAST_DURATION, LOW_TOAST);
  }
  return baskets;
}

/** They have gone from the phone already, and come back if the service keeps them. */
export function* deleteBaskets({ merchantIds }: Clearing) {
  const userId = yield* select(selectUserId);
  if (!userId || merchantIds.length === 0) return [];
  if (!(yield* isListComplete())) yield* answerOf(getListBaskets);
  try {
    yield* apiCall(basketService.deleteBaskets, userId, merchantIds);
  } catch (error) {
    yield* put(getListBaskets.request());
    throw error;
  }
  if (NavigationService.getCurrentScreenName() === 'BasketsListScreen')
    showToast(translate('basket_list.toast.count_basket_cleared', { count: merchantIds.length }), TOAST_DURATION, LOW_TOAST);
  return merchantIds;
}
