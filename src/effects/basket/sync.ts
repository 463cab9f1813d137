import { all, put, select } from 'typed-redux-saga';
import { answerOf, answerTo } from '@/effects/answerTo';
import { apiCall } from '@/effects/apiCall';
import { getUserId } from '@/effects/requireUserId';
import { translate } from '@/i18n/translate';
import { AppStateTypes } from '@/model/app/appState';
import { type Basket, mergeLines, removeLines } from '@/model/basket/basket';
import { refusal } from '@/model/errors';
import { toOrderDish } from '@/model/merchant/dish';
import { NavigationService } from '@/navigation/NavigationService';
import { isPageClosing } from '@/platform/device/appState';
import { showToast } from '@/platform/messages/toast';
import { LOW_TOAST } from '@/platform/messages/toastPlace';
import { basketService } from '@/services/BasketService';
import { unreadable } from '@/services/unreadable';
import { selectIsLoggedIn, selectUserId } from '@/store/account/auth';
import { selectMaxAllowSingleBaskets } from '@/store/app/configs';
import { selectIsMultiBasketsEnabled } from '@/store/app/remoteConfigs';
import { addBaskets, type Clearing, getListBaskets, type ListRequest } from '@/store/basket/actions';
import {
  selectAreBasketsComplete,
  selectBasketsIsLoading,
  selectRemovedLines,
  selectSingleBaskets,
  selectUnsavedBasket,
  selectUnsavedBaskets,
} from '@/store/basket/newBaskets';

const TOAST_DURATION = 5000;

/** Saves a changed basket, joined with what another phone has saved there since. Before the list has loaded, nothing is saved. */
export function* saveBasket(merchantId: string) {
  if (!merchantId) throw refusal('Wrong params');
  if (!(yield* select(selectUserId))) throw refusal('Unauthorized');
  if (!(yield* select(selectIsMultiBasketsEnabled))) throw refusal('Not supported');
  if (!(yield* select(selectUnsavedBasket, merchantId)) || !(yield* isListComplete())) return null;
  const there = (yield* loadBaskets()).find((one) => one.merchantId === merchantId);
  return yield* sendBasket(merchantId, there ?? { dishes: [], confirmedIsAdult: false });
}

/** Brings the service's basket to the state of this one. A group order's dishes are sent with its cart. */
function* sendBasket(merchantId: string, there?: Pick<Basket, 'dishes' | 'confirmedIsAdult'>) {
  const basket = yield* select(selectUnsavedBasket, merchantId);
  if (!basket) return null;
  const dishes = there ? mergeLines(basket.savedDishes ?? [], basket.dishes, there.dishes) : basket.dishes;
  const confirmedIsAdult = basket.confirmedIsAdult || there?.confirmedIsAdult === true;
  const userId = yield* getUserId();
  if (dishes.length === 0) yield* apiCall(basketService.deleteBaskets, userId, [merchantId]);
  else yield* apiCall(basketService.addBasket, userId, { merchantId, dishes: dishes.map(toOrderDish), confirmedIsAdult });
  return { ...basket, confirmedIsAdult, savedDishes: dishes };
}

export function* saveEach() {
  for (const { merchantId } of yield* select(selectUnsavedBaskets)) yield* put(addBaskets.request(merchantId));
}

/** Saves all baskets, because the app may be about to close. One that can't be saved stays marked for the next time. */
export function* saveAll() {
  if (!(yield* select(selectIsLoggedIn)) || !(yield* select(selectIsMultiBasketsEnabled))) return;
  if (!(yield* isListComplete())) return;
  yield* all((yield* select(selectUnsavedBaskets)).map(({ merchantId }) => trySaving(merchantId)));
}

/** Loads a missing list; once that has come, all baskets are saved. */
function* isListComplete() {
  const isComplete = yield* select(selectAreBasketsComplete);
  if (!isComplete) yield* readList();
  return isComplete;
}

/** At the start the connection, the session and the app's return all ask for the list at the same moment: one request is enough. */
export function* readList() {
  if (!(yield* select(selectBasketsIsLoading))) yield* put(getListBaskets.request());
}

function* trySaving(merchantId: string) {
  try {
    // A closing page has no time to ask what another phone has saved there since.
    if (isPageClosing()) yield* put(addBaskets.success(yield* sendBasket(merchantId), merchantId));
    else yield* answerTo(addBaskets, merchantId);
  } catch {
    // The basket stays marked as unsaved, and is saved with the next change.
  }
}

export function* followAppState(state: AppStateTypes) {
  yield* state === AppStateTypes.active ? readAgain() : saveAll();
}

export function* followNetwork(isConnected: boolean) {
  if (isConnected) yield* readAgain();
}

/** The customer may have changed the baskets on another phone meanwhile. What wasn't saved here joins them. */
function* readAgain() {
  if ((yield* select(selectIsLoggedIn)) && (yield* select(selectIsMultiBasketsEnabled))) yield* readList();
}

/** The service's baskets, without the lines that were removed here: a basket that still had some there is unsaved. */
export function* loadBaskets({ showExceed }: ListRequest = {}) {
  const answer = yield* apiCall(basketService.getListBaskets, yield* getUserId());
  // It would seem to have been emptied on another phone.
  if (answer.some(({ merchant, dishes }) => merchant && !dishes)) throw unreadable(answer, 'the dishes of a basket');
  const removed = yield* select(selectRemovedLines);
  const baskets = answer.flatMap(({ dishes: savedDishes, ...basket }) =>
    basket.merchant
      ? { ...basket, merchantId: basket.merchant.id, isGroupOrder: false, dishes: removeLines(savedDishes, removed[basket.merchant.id]), savedDishes }
      : [],
  );

  const limit = yield* select(selectMaxAllowSingleBaskets);
  const { length } = yield* select(selectSingleBaskets);
  if (showExceed && baskets.length > 0 && baskets.length <= limit && length > limit) {
    showToast(translate('basket_list.snack_bar.full_list'), TOAST_DURATION, LOW_TOAST);
  }
  return baskets;
}

/** The app has removed them already. Any that the service couldn't delete come back. */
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
