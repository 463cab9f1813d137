import { call, delay, put, select } from 'typed-redux-saga';
import { answerTo } from '@/effects/answerTo';
import { closeDish } from '@/effects/basket/closeDish';
import { confirmResetCurrentBasketPromise } from '@/effects/basket/confirmReset';
import { sendAddBasket } from '@/effects/basket/events';
import { isOfAge } from '@/effects/basket/isOfAge';
import { keepForPage, restoreFromPage } from '@/effects/basket/keepForPage';
import { latest } from '@/effects/watch';
import { translate } from '@/i18n/translate';
import { listField } from '@/model/basket/basket';
import { GroupCartStatus } from '@/model/groupOrder/groupCart';
import { NavigationService } from '@/navigation/NavigationService';
import { alert } from '@/platform/messages/alert';
import { tellInDialog } from '@/platform/messages/tellInDialog';
import { sendEvent } from '@/platform/vendors/analytics';
import { selectUserId } from '@/store/account/auth';
import { appStateChange } from '@/store/app/actions';
import { selectDishRoute } from '@/store/app/remoteConfigs';
import {
  addToBasket,
  type DishRequest,
  type ItemAddition,
  requestAddItemToBasket,
  resetBasket,
  setBasket,
  setConfirmedIsAdult,
  showDishDetail,
} from '@/store/basket/actions';
import { selectActiveMerchantName, selectSingleBasket } from '@/store/basket/basket';
import { selectBasketConfirmedAdult, selectBasketItemsCount, selectItemCountLimit } from '@/store/basket/merchantBasket';
import { clearRecommendedDishesHistory, resetDoorToDoorOption, validateOrder } from '@/store/checkout/actions';
import { resetCoupon } from '@/store/coupon/actions';
import { removeOrLeaveGroupOrder, syncDataGroupOrder } from '@/store/groupOrder/actions';
import { selectBasketIsGroupOrder, selectGroupOrderCart, selectGroupOrderIsLoading } from '@/store/groupOrder/groupOrder';

/** The basket of customers who can keep only one, and the way to every dish. */
export function* basketWatcher() {
  yield* latest(showDishDetail, openDish);
  yield* latest(requestAddItemToBasket, addItem);
  yield* latest(resetBasket, reset);
  yield* latest(appStateChange, keepForPage);
  yield* latest(setBasket, keepForPage);
  yield* latest(resetBasket.success, keepForPage);
  yield* restoreFromPage();
}

function* openDish(request: DishRequest) {
  const { merchantId, isBasket } = request;
  const isFull = (yield* select(selectBasketItemsCount, merchantId)) >= (yield* select(selectItemCountLimit, merchantId));
  if (!isBasket && isFull) {
    yield* call(alert, { message: translate('alert.message.max_item_count_per_order') });
    return;
  }
  const isGroupOrder = yield* select(selectBasketIsGroupOrder, merchantId);
  NavigationService.navigate(yield* select(selectDishRoute), { ...request, isGroupOrder });
}

function* addItem(addition: ItemAddition) {
  const { merchantId, merchantType, item, from, quickAdd = false, isGroupOrder = false } = addition;
  const mustAsk = item.isAdult && !(yield* select(selectBasketConfirmedAdult, merchantId));
  if (mustAsk && !(yield* isOfAge(merchantId))) return;
  if (!(yield* makeRoom(addition))) return;
  // The answer to this press was lost if the basket has been emptied since.
  if (mustAsk) yield* put(setConfirmedIsAdult({ isConfirmed: true }));

  yield* put(addToBasket(addition));
  // The group order may have begun since the press.
  const cart = yield* select(selectGroupOrderCart);
  const isOfGroup = cart?.merchantId === merchantId;
  if (isOfGroup) yield* put(syncDataGroupOrder());
  if (!quickAdd) closeDish(merchantId, item.id);
  yield* sendAddBasket(addition, {
    merchantType,
    quantity: String(item.quantity),
    optioncount: String(item.options?.length ?? 0),
    ...(isOfGroup && { isGroupOrder: true, groupCartId: cart.id }),
  });

  if (from !== 'Basket') return;
  if (isGroupOrder) {
    do yield* delay(200);
    while (yield* select(selectGroupOrderIsLoading));
  }
  yield* put(validateOrder.request());
}

/** Empties another merchant's basket first, if the customer agrees. */
function* makeRoom({ merchantId, isGroupOrder }: ItemAddition) {
  const { merchantId: heldId, items } = yield* select(selectSingleBasket);
  const cart = yield* select(selectGroupOrderCart);
  const isElsewhere = heldId !== '' && merchantId !== '' && heldId !== merchantId;
  if (!isElsewhere || (items.length === 0 && !cart)) return true;

  const userId = yield* select(selectUserId);
  if (cart?.status === GroupCartStatus.PROCESSING && cart.userId !== userId) {
    sendEvent('Create New Basket Failed', { reason: 'User is in another processing Group Order' }, { alsoBraze: true });
    void tellInDialog({ title: translate('group_order.action.guest_can_not_leave') });
    return false;
  }

  const endsGroup = !isGroupOrder && cart !== null && cart.merchantId !== merchantId;
  const question = translate('alert.message.reset_basket', { merchantName: yield* select(selectActiveMerchantName) });
  const isAgreed = yield* call(confirmResetCurrentBasketPromise, question, endsGroup && cart.userId === userId);
  sendEvent('Create New Basket', { merchantIdOfBasket: heldId, merchantId, action: isAgreed ? 'yes' : 'no' }, { alsoBraze: true });
  if (!isAgreed) return false;
  // During the question a group order may have begun here, and has made room itself.
  if ((yield* select(selectSingleBasket)).merchantId === merchantId) return true;
  if (endsGroup) yield* put(removeOrLeaveGroupOrder.request(null));
  yield* answerTo(resetBasket, { logRequired: true });
  yield* put(clearRecommendedDishesHistory());
  return true;
}

function* reset({ logRequired } = { logRequired: false }) {
  const { merchantId, items } = yield* select(selectSingleBasket);
  const merchantName = yield* select(selectActiveMerchantName);
  yield* put(resetCoupon());
  yield* put(resetDoorToDoorOption());
  if (!logRequired || !merchantId || items.length === 0) return merchantId;
  sendEvent(
    'Escape Cart',
    {
      merchantid: merchantId,
      merchantname: merchantName,
      itemids: listField(items, 'id'),
      itemnames: listField(items, 'name'),
      itemcategories: listField(items, 'category'),
      itemsections: listField(items, 'section'),
      itemcounts: listField(items, 'quantity'),
    },
    { alsoBraze: true },
  );
  return merchantId;
}
