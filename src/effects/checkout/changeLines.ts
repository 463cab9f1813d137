import { call, put, select } from 'typed-redux-saga';
import { priceAnew } from '@/effects/checkout/checkBasket';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { ask } from '@/platform/messages/ask';
import { sendEvent } from '@/platform/vendors/analytics';
import { removeBasketItem, resetBasket, setBasket, type tryRemoveBasketItem, type updateToBasket } from '@/store/basket/actions';
import { selectSingleBasket } from '@/store/basket/basket';
import { selectRecommendedDishesIdsHistory } from '@/store/checkout/recommendedDishes';
import { syncDataGroupOrder } from '@/store/groupOrder/actions';

type Edit = ReturnType<typeof updateToBasket.request>['payload'];
type Removal = ReturnType<typeof tryRemoveBasketItem>['payload'];

/** The basket holds the changed line already. Only the checkout shows its price, so only there it is asked for. */
export function* priceChangedLine({ isGroupOrder, from }: Edit) {
  if (isGroupOrder) yield* put(syncDataGroupOrder());
  else if (from === 'Basket') yield* priceAnew();
}

/** Removing the last line empties the basket, if the customer agrees. */
export function* removeLine({ item, isGroupOrder }: Removal) {
  const { merchantId, merchantName, items } = yield* select(selectSingleBasket);
  // A price that failed leaves the removed line on the screen, where it can be pressed again.
  if (!items.some(({ uniqueId }) => uniqueId === item.uniqueId)) return;
  const isLast = items.length === 1;
  if (isGroupOrder) {
    yield* put(isLast ? setBasket({ merchantId, dishes: [] }) : removeBasketItem({ item, isGroupOrder }));
    yield* put(syncDataGroupOrder());
    return;
  }
  if (isLast && !(yield* call(ask, getQuestion()))) return;

  const recommendedDishesIds = yield* select(selectRecommendedDishesIdsHistory);
  sendEvent(
    'Remove Dish',
    {
      itemid: item.id,
      itemname: item.name,
      itemcategory: item.category,
      itemsection: item.section,
      itemcount: item.quantity,
      merchantid: merchantId,
      merchantname: merchantName,
      isRecommended: recommendedDishesIds.includes(item.id),
      recommendedDishesIds,
    },
    { alsoBraze: true },
  );
  yield* put(removeBasketItem({ item }));
  if (!isLast) return;
  yield* put(resetBasket.request({ logRequired: true }));
  NavigationService.dismiss('Basket');
}

const getQuestion = () => ({
  title: translate('alert.title.delete_cart'),
  message: translate('alert.message.delete_cart'),
  cancel: translate('alert.button.cancel'),
  confirm: translate('alert.button.ok'),
});
