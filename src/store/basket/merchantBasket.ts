import { type BasketLine, getTotalPrice, getTotalQuantity } from '@/model/basket/basket';
import type { BasketLimits } from '@/model/basket/limits';
import { merchantDefaults } from '@/model/merchant/merchant';
import type { RootState } from '@/store';
import { selectIsLoggedIn } from '@/store/account/auth';
import { selectMaxHeavyItemQuantity, selectMultiBasketsConfigsForNewHome } from '@/store/app/configs';
import { selectIsMultiBasketsEnabled } from '@/store/app/remoteConfigs';
import { selectSingleBasket } from '@/store/basket/basket';
import { selectBasket } from '@/store/basket/newBaskets';
import { validateOrder, validateOrderTemp } from '@/store/checkout/actions';
import { selectGroupOrderMerchantId } from '@/store/groupOrder/groupOrder';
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
/** What is in the basket that this merchant's dishes would go into. A single basket may hold those of another merchant. */
export const selectHeldLines = (state: RootState, merchantId: string) =>
  selectIsMultiBasketsEnabled(state) ? selectBasketLines(state, merchantId) : selectSingleBasket(state).items;
export const selectHeldQuantity = (state: RootState, merchantId: string) => countAll(selectHeldLines(state, merchantId));
export const selectBasketItemsTotalPrice = (state: RootState, merchantId: string) => addUp(selectBasketLines(state, merchantId));
/** How many units of each dish, by its id. */
export const selectQuantityPerItem = (state: RootState, merchantId: string) => countDishes(selectBasketLines(state, merchantId));
/** One line, to show or change it. */
export const selectBasketDishInfo = (state: RootState, merchantId: string, uniqueId: string) =>
  selectBasketLines(state, merchantId).find((line) => line.uniqueId === uniqueId);

/** Whether the customer has said to be of age, for what lies in this basket. */
export const selectBasketConfirmedAdult = (state: RootState, merchantId: string) =>
  selectIsMultiBasketsEnabled(state) ? selectBasket(state, merchantId)?.confirmedIsAdult === true : selectSingleBasket(state).confirmedIsAdult;

/** Several baskets belong to an account, so a guest has to sign in before choosing dishes. */
export const selectMustSignInToChoose = (state: RootState) => selectIsMultiBasketsEnabled(state) && !selectIsLoggedIn(state);

/** The merchant of the only basket, or of the group order in its place; empty when there is nothing in it, or when there is a list of baskets. */
export function selectMerchantIdOfOnlyBasket(state: RootState) {
  if (selectIsMultiBasketsEnabled(state)) return '';
  const { merchantId, items } = selectSingleBasket(state);
  return selectGroupOrderMerchantId(state) ?? (items.length > 0 ? merchantId : '');
}

const onlyHome = { showBasketIconOnScreens: [], showOngoingOrdersOnScreens: ['Home'] } as const;
/** The screens over which the shortcuts to the baskets and to the ongoing orders float. */
export const selectShortcutScreens = (state: RootState) =>
  selectIsMultiBasketsEnabled(state) ? selectMultiBasketsConfigsForNewHome(state) : onlyHome;

export const selectItemCountLimit = (state: RootState, merchantId: string) =>
  selectMerchantInfo(state, merchantId)?.itemCountLimitPerOrder || merchantDefaults.itemCountLimitPerOrder;

export const useBasketLines = (merchantId: string) => useSelector((state) => selectBasketLines(state, merchantId));
/** Asks for the price of the basket at the checkout. */
export const usePriceRequest = (merchantId: string) =>
  useSelector(selectIsMultiBasketsEnabled) ? validateOrderTemp.request(merchantId) : validateOrder.request();
export const useBasketLimits = (merchantId: string): BasketLimits => ({
  perOrder: useSelector((state) => selectItemCountLimit(state, merchantId)),
  heavy: useSelector(selectMaxHeavyItemQuantity),
});
