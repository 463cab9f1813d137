import { type BasketLine, getTotalPrice, getTotalQuantity } from '@/model/basket/basket';
import type { BasketLimits } from '@/model/basket/limits';
import { merchantDefaults } from '@/model/merchant/merchant';
import type { RootState } from '@/store';
import { selectMaxHeavyItemQuantity } from '@/store/app/configs';
import { selectIsMultiBasketsEnabled } from '@/store/app/remoteConfigs';
import { selectSingleBasket } from '@/store/basket/basket';
import { selectBasket } from '@/store/basket/newBaskets';
import { useSelector } from '@/store/hooks';
import { selectMerchantInfo } from '@/store/merchant/merchantState';
import { perRecord } from '@/utils/perRecord';

const noLines: readonly BasketLine[] = [];

/** What a customer has chosen at a merchant, whether there is one basket for all merchants or one for each. */
export function selectBasketLines(state: RootState, merchantId: string) {
  if (selectIsMultiBasketsEnabled(state)) return selectBasket(state, merchantId)?.dishes ?? noLines;
  const basket = selectSingleBasket(state);
  return basket.merchantId === merchantId ? basket.items : noLines;
}

const countAll = perRecord((lines: readonly BasketLine[]) => getTotalQuantity(lines));
const addUp = perRecord(getTotalPrice);
const countDishes = perRecord((lines: readonly BasketLine[]): ReadonlyMap<string, number> => {
  const quantities = new Map<string, number>();
  for (const { id, quantity } of lines) quantities.set(id, (quantities.get(id) ?? 0) + quantity);
  return quantities;
});

export const selectBasketItemsCount = (state: RootState, merchantId: string) => countAll(selectBasketLines(state, merchantId));
/** How many units are lost when a group order at this merchant takes the basket's place. */
export const selectBasketCountToGiveUp = (state: RootState, merchantId: string) =>
  selectIsMultiBasketsEnabled(state) ? selectBasketItemsCount(state, merchantId) : countAll(selectSingleBasket(state).items);
export const selectBasketItemsTotalPrice = (state: RootState, merchantId: string) => addUp(selectBasketLines(state, merchantId));
/** How many units of each dish, by its id. */
export const selectQuantityPerItem = (state: RootState, merchantId: string) => countDishes(selectBasketLines(state, merchantId));
/** One line, to show or change it. */
export const selectBasketDishInfo = (state: RootState, merchantId: string, uniqueId: string) =>
  selectBasketLines(state, merchantId).find((line) => line.uniqueId === uniqueId);

/** Whether the customer has said to be of age, for what lies in this basket. */
export const selectBasketConfirmedAdult = (state: RootState, merchantId: string) =>
  selectIsMultiBasketsEnabled(state) ? selectBasket(state, merchantId)?.confirmedIsAdult === true : selectSingleBasket(state).confirmedIsAdult;

export const selectItemCountLimit = (state: RootState, merchantId: string) =>
  selectMerchantInfo(state, merchantId)?.itemCountLimitPerOrder || merchantDefaults.itemCountLimitPerOrder;

export const useBasketLines = (merchantId: string) => useSelector((state) => selectBasketLines(state, merchantId));
export const useBasketLimits = (merchantId: string): BasketLimits => ({
  perOrder: useSelector((state) => selectItemCountLimit(state, merchantId)),
  heavy: useSelector(selectMaxHeavyItemQuantity),
});
