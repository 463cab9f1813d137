import { call, delay, put, select, spawn } from 'typed-redux-saga';
import { answerOf, answerTo } from '@/effects/answerTo';
import { closeDish } from '@/effects/basket/closeDish';
import { getRecommendation, sendAddBasket } from '@/effects/basket/events';
import { deleteBaskets, followAppState, followNetwork, loadBaskets, readList, saveAll, saveBasket, saveEach } from '@/effects/basket/sync';
import { takeOverBasket } from '@/effects/basket/takeOverBasket';
import { every, inTurnPer, latest } from '@/effects/watch';
import { translate } from '@/i18n/translate';
import { isCheckoutOpen } from '@/navigation/isCheckoutOpen';
import { NavigationService } from '@/navigation/NavigationService';
import { ask } from '@/platform/messages/ask';
import { sendEvent } from '@/platform/vendors/analytics';
import { refreshTokenSuccess, setCredentials, signIns } from '@/store/account/actions';
import { appStateChange, changeNetworkState, fetchRemoteConfigSuccess, setRemoteConfigs } from '@/store/app/actions';
import {
  addBaskets,
  type DishAddition,
  getLatestData,
  getListBaskets,
  type LineChange,
  removeDish,
  removeSelectedCarts,
  requestAddNewDish,
  requestRemoveDish,
  requestUpdateDish,
  saveAllBaskets,
  setShowInfo,
} from '@/store/basket/actions';
import { selectBasket } from '@/store/basket/newBaskets';
import { endBaskets, validateOrder, validateOrderTemp } from '@/store/checkout/actions';
import { getGroupOrder, syncDataGroupOrder, updateGroupOrder } from '@/store/groupOrder/actions';
import { selectBasketIsGroupOrder, selectGroupOrderCart } from '@/store/groupOrder/groupOrder';
import { getSubHome } from '@/store/home/actions';

/** The baskets of customers who can keep several, one for each merchant. */
export function* newBasketsWatcher() {
  yield* every(requestAddNewDish, finishAddition);
  yield* every(requestUpdateDish, finishUpdate);
  yield* latest(requestRemoveDish, removeLine);

  yield* inTurnPer((merchantId) => merchantId, addBaskets, saveBasket);
  yield* every(saveAllBaskets, saveAll);
  yield* latest(getListBaskets, loadBaskets);
  yield* latest(getListBaskets.success, saveEach);
  yield* every(removeSelectedCarts, deleteBaskets);
  yield* every(setCredentials, takeOverBasket);
  yield* every(setRemoteConfigs, takeOverBasket);
  yield* every(fetchRemoteConfigSuccess, takeOverBasket);
  yield* latest([...signIns, refreshTokenSuccess], loadAll);
  yield* latest(getLatestData, readAnew);
  yield* latest(appStateChange, followAppState);
  yield* latest(changeNetworkState, followNetwork);

  yield* latest(getSubHome.success, ({ config }) => showInfo(config));
  yield* latest(getSubHome.failure, () => showInfo());
}

function* loadAll() {
  yield* readList();
  yield* put(getGroupOrder.request(null));
}

function* readAnew() {
  yield* put(getGroupOrder.request(null));
  yield* answerTo(getListBaskets, { showExceed: true });
}

function* showInfo({ showBasketIcon = false, showOngoingOrders = false } = {}) {
  yield* put(setShowInfo({ showBasket: showBasketIcon, showOngoing: showOngoingOrders }));
}

/** Sends a changed dish to the group order that the basket belongs to. */
function* tellGroup(merchantId: string, isGroupOrder = false) {
  const isTold = isGroupOrder && (yield* select(selectBasketIsGroupOrder, merchantId));
  if (isTold) yield* put(syncDataGroupOrder());
  return isTold;
}

/** Saves and prices a change at the checkout at once, unless the customer has left it. An open dish above it closes. */
function* checkOutAnew(merchantId: string, isCovered = false) {
  yield* put(addBaskets.request(merchantId));
  const isOpen = isCovered || NavigationService.getCurrentScreenName() === 'Basket';
  if (isOpen) yield* put(validateOrderTemp.request(merchantId));
}

function* finishAddition({ merchant, item, isGroupOrder, from, quickAdd, goBack }: DishAddition) {
  const isAtCheckout = from === 'Basket';
  const isTold = yield* tellGroup(merchant.id, isGroupOrder);
  if (goBack) closeDish(merchant.id, item.id);
  // The checkout orders the group's cart, and the service refuses an outdated one.
  if (isTold && isAtCheckout && !(yield* isTakenByGroup())) {
    const { id: cartId } = (yield* select(selectGroupOrderCart)) ?? {};
    sendEvent('Can not add RD for Group Order', { cartId, merchantId: merchant.id, dishId: item.id, quantity: item.quantity });
    return;
  }
  if (isAtCheckout) yield* checkOutAnew(merchant.id, goBack);
  yield* sendAddBasket({ merchantId: merchant.id, merchantName: merchant.name, item, quickAdd, from });
}

/** Waits until the cart has the dish, then loads it again. */
function* isTakenByGroup() {
  try {
    yield* answerOf(updateGroupOrder);
    yield* answerOf(getGroupOrder);
    return true;
  } catch {
    return false;
  }
}

const describe = ({ merchantId, item, from = '' }: LineChange) => ({
  merchantId,
  itemId: item.id,
  itemName: item.name,
  itemCategory: item.category,
  itemSection: item.section,
  from,
});

function* finishUpdate(change: LineChange) {
  const { merchantId, item, isGroupOrder, from, goBack } = change;
  yield* tellGroup(merchantId, isGroupOrder);
  if (from === 'Basket') yield* checkOutAnew(merchantId, goBack);
  if (goBack) closeDish(merchantId, item.id);
  sendEvent('Update Dish', { ...describe(change), quantity: item.quantity, optionCount: item.options?.length ?? 0 }, { alsoBraze: true });
}

/** With the last line the basket goes too, unless it belongs to a group order. At the checkout the customer is asked before. */
function* removeLine(change: LineChange) {
  const { merchantId, item, isGroupOrder, from, goBack } = change;
  const isAtCheckout = from === 'Basket';
  const basket = yield* select(selectBasket, merchantId);
  const isLast = !basket?.isGroupOrder && basket?.dishes.every(({ uniqueId }) => uniqueId === item.uniqueId);
  if (isLast && isAtCheckout) {
    if (!(yield* call(confirmLastRemoval))) return;
    yield* put(endBaskets([merchantId]));
    // A link may have opened the checkout of another shop in its place.
    if (isCheckoutOpen(merchantId)) {
      // The basket is about to be empty: its price is no longer needed.
      yield* put(validateOrder.failure(null));
      yield* spawn(leaveCheckout);
    }
  }
  yield* put(removeDish({ merchantId, uniqueId: item.uniqueId, isGroupOrder, from }));
  if (isAtCheckout && !isLast) yield* checkOutAnew(merchantId, goBack);
  else yield* put(addBaskets.request(merchantId));
  yield* tellGroup(merchantId, isGroupOrder);
  if (goBack) closeDish(merchantId, item.id);
  sendEvent('Remove Dish', { ...describe(change), itemCount: item.quantity, ...(yield* getRecommendation(item)) }, { alsoBraze: true });
}

const confirmLastRemoval = () =>
  ask({
    title: translate('checkout.remove_last_item_confirmation.title'),
    message: translate('checkout.remove_last_item_confirmation.desc'),
    confirm: translate('common.clear'),
    cancel: translate('common.cancel'),
    isDestructive: true,
  });

/** The screen of the dish may have to close first. */
function* leaveCheckout() {
  yield* delay(500);
  NavigationService.dismiss('Basket');
}
