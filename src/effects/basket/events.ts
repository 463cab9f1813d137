import { select } from 'typed-redux-saga';
import type { EventProperties } from '@/model/app/analytics';
import type { NewLine } from '@/model/basket/basket';
import { sendEvent } from '@/platform/vendors/analytics';
import { selectRecommendedDishesIdsHistory } from '@/store/checkout/recommendedDishes';
import { selectChosenDeliveryType } from '@/store/merchant/merchantScreen';

type Addition = {
  readonly merchantId: string;
  readonly merchantName: string;
  readonly item: NewLine;
  readonly quickAdd?: boolean;
  readonly from?: string;
};

export function* sendAddBasket({ merchantId, merchantName, item, quickAdd = false, from = '' }: Addition, extra: EventProperties = {}) {
  sendEvent(
    'Add Basket',
    {
      deliveryType: yield* select(selectChosenDeliveryType, merchantId),
      quickAdd,
      merchantid: merchantId,
      merchantname: merchantName,
      itemid: item.id,
      itemname: item.name,
      quantity: item.quantity,
      optioncount: item.options?.length ?? 0,
      itemcategory: item.category,
      itemsection: item.section,
      from,
      ...(yield* getRecommendation(item)),
      ...extra,
    },
    { alsoBraze: true },
  );
}

/** Whether the dish was recommended to the customer at the checkout. */
export function* getRecommendation({ id }: NewLine) {
  const recommendedDishesIds = yield* select(selectRecommendedDishesIdsHistory);
  return { isRecommended: recommendedDishesIds.includes(id), recommendedDishesIds };
}
