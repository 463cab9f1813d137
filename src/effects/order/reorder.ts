import type { Action } from '@reduxjs/toolkit';
import { call, put, race, select, take } from 'typed-redux-saga';
import { confirmGroupEnd } from '@/dialogs/confirmGroupEnd';
import { tellGroupIsClosed } from '@/dialogs/tellGroupIsClosed';
import { answerOf } from '@/effects/answerTo';
import { confirmResetCurrentBasketPromise } from '@/effects/basket/confirmReset';
import { changeGroup } from '@/effects/groupOrder/leaveCart';
import { translate } from '@/i18n/translate';
import type { BasketLine } from '@/model/basket/basket';
import { type GroupCart, GroupCartStatus } from '@/model/groupOrder/groupCart';
import { type DishRecord, mergeDishLine } from '@/model/merchant/dish';
import { getMenu } from '@/model/merchant/menu';
import { DeliveryType } from '@/model/merchant/merchant';
import type { OrderedDish, ReorderParams } from '@/model/order/order';
import { NavigationService } from '@/navigation/NavigationService';
import { confirmInDialog } from '@/platform/messages/confirmInDialog';
import { sendEvent } from '@/platform/vendors/analytics';
import { selectUserId } from '@/store/account/auth';
import { changeNavigationState } from '@/store/app/actions';
import { selectIsMultiBasketsEnabled } from '@/store/app/remoteConfigs';
import { setBasket, setLocalBasket } from '@/store/basket/actions';
import { selectMerchantIdOfActiveBasket } from '@/store/basket/basket';
import { selectBasket } from '@/store/basket/newBaskets';
import { endBaskets, resetDoorToDoorOption } from '@/store/checkout/actions';
import { selectGroupOrderCart, selectIsGuestAlreadyConfirmed } from '@/store/groupOrder/groupOrder';
import { getMerchant, resetMerchant, setDeliveryType } from '@/store/merchant/actions';
import { selectChosenDeliveryType } from '@/store/merchant/merchantScreen';
import { reorder } from '@/store/order/actions';
import { pick } from '@/utils/pick';
import { getUniqueString } from '@/utils/uniqueString';

/** Asks before it ends a group order, or replaces a basket of a customer who can keep several. A single basket is replaced without a question. */
export function* askToReorder(order: ReorderParams) {
  const mayGoOn = (yield* select(selectIsMultiBasketsEnabled)) ? yield* askForBasketOf(order.merchantId) : yield* askForOnlyBasket();
  if (mayGoOn) yield* put(reorder(order));
}

function* askForBasketOf(merchantId: string) {
  const cart = yield* select(selectGroupOrderCart);
  if (cart?.merchantId === merchantId) return yield* askForGroup(cart);
  if (!(yield* select(selectBasket, merchantId))) return true;
  return yield* call(confirmInDialog, {
    title: translate('basket_list.your_current_basket_will_be_replaced'),
    confirm: translate('reorder_button'),
    cancel: translate('common.cancel'),
  });
}

function* askForGroup(cart: GroupCart) {
  const userId = yield* select(selectUserId);
  if (cart.userId === userId) return yield* call(confirmGroupEnd, true);
  const isConfirmed = yield* select(selectIsGuestAlreadyConfirmed);
  if (isConfirmed || cart.status === GroupCartStatus.PROCESSING) {
    yield* call(tellGroupIsClosed, isConfirmed);
    return false;
  }
  return yield* call(confirmGroupEnd, false);
}

/** A customer with a single basket can't keep a group order beside it. */
function* askForOnlyBasket() {
  const cart = yield* select(selectGroupOrderCart);
  if (!cart) return true;
  const isHost = cart.userId === (yield* select(selectUserId));
  return yield* call(confirmResetCurrentBasketPromise, translate('group_order.action.reorder_desc', { merchantName: cart.merchantName }), isHost);
}

export function* orderAgain(order: ReorderParams) {
  const { merchantId, dishes, deliveryType, name, price, groupCartId, ispartner } = order;
  const hasManyBaskets = yield* select(selectIsMultiBasketsEnabled);
  const cart = yield* select(selectGroupOrderCart);
  const isStillThere = NavigationService.markScreen();
  if (cart && (!hasManyBaskets || cart.merchantId === merchantId)) yield* changeGroup(cart);
  if (!isStillThere()) return;
  const who = { userid: yield* select(selectUserId), isGroupOrder: Boolean(groupCartId) };
  sendEvent('Reorder', { price, ...who, deliveryType, merchantid: merchantId, merchatname: name, ispartner }, { alsoBraze: true });

  const merchant = yield* openMerchant(merchantId);
  if (!merchant) return;
  // Some merchants no longer allow self-pickup.
  if (deliveryType !== DeliveryType.SELF_PICKUP || merchant.allowSelfPickup) yield* put(setDeliveryType({ merchantId, deliveryType }));
  const { dishById } = getMenu(merchant);
  const lines = dishes.map((ordered) => asInMenu(toBasketLine(ordered), dishById.get(ordered.dishId)));
  // The only basket can be another merchant's.
  yield* put(endBaskets(hasManyBaskets ? [merchantId] : [merchantId, yield* select(selectMerchantIdOfActiveBasket)]));
  yield* put(resetDoorToDoorOption());
  if (hasManyBaskets) yield* put(setLocalBasket({ merchant, items: lines }));
  else yield* put(setBasket({ merchantId, merchantName: merchant.name, dishes: lines }));
  // A link may have opened another screen above the merchant's page.
  if (NavigationService.getCurrentScreenName() === 'Merchant') NavigationService.navigate('Basket', { merchantId });
}

/** Gives nothing when the page fails to load, or the customer leaves it before. */
function* openMerchant(merchantId: string) {
  const deliveryType = yield* select(selectChosenDeliveryType, merchantId);
  // The page loads a known merchant again, which would reset the chosen way of delivery. Resetting first makes it load now.
  yield* put(resetMerchant(merchantId));
  // The merchant's checkout may lie below, and needs its self-pickup if the customer goes back.
  if (deliveryType === DeliveryType.SELF_PICKUP) yield* put(setDeliveryType({ merchantId, deliveryType }));
  NavigationService.navigate('Merchant', { merchantId });
  const isOpen = () => NavigationService.isOpen('Merchant', { merchantId });
  // The navigators know it, because the page can close before it has been drawn.
  const isLeft = (action: Action) => changeNavigationState.match(action) && action.payload.currentRouteName !== 'Merchant' && !isOpen();
  try {
    const { merchant } = yield* race({ merchant: answerOf(getMerchant, (asked) => asked === merchantId), left: take(isLeft) });
    return isOpen() ? merchant : undefined;
  } catch {
    return undefined;
  }
}

/** Takes today's price and limit of the dish from the menu. */
const asInMenu = (line: BasketLine, dish?: DishRecord) =>
  dish ? mergeDishLine(dish, { ...pick(line, ['id', 'uniqueId', 'quantity', 'memo', 'options']), price: dish.price }) : line;

const toBasketLine = ({ dishId, options = [], memo = '', ...line }: OrderedDish): BasketLine => ({
  ...line,
  id: dishId,
  memo,
  // Each line gets an id of its own, by which the checkout recognises the order that was made of a basket.
  uniqueId: getUniqueString(),
  options: options.map(({ optionId, items, ...option }) => ({
    ...option,
    id: optionId,
    items: items.map(({ itemId, ...item }) => ({ ...item, id: itemId })),
  })),
});
