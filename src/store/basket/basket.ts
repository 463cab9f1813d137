import { addLine, type BasketLine, changeLine, removeLines } from '@/model/basket/basket';
import type { RootState } from '@/store';
import {
  addToBasket,
  announceLineChange,
  removeBasketErrorItems,
  removeBasketItem,
  requestChangeQuantity,
  resetBasket,
  setBasket,
  setConfirmedIsAdult,
  tryRemoveBasketItem,
  updateToBasket,
} from '@/store/basket/actions';
import { createReducer } from '@/store/createReducer';
import { selectMerchantName } from '@/store/merchant/merchantState';
import { pick } from '@/utils/pick';

/** The basket of customers who can keep only one. It belongs to the phone, not to an account. */
export type BasketState = {
  /** Stays when the last dish is removed, until a new basket is begun. */
  readonly merchantId: string;
  /** Known also after the merchant's page was left. */
  readonly merchantName: string;
  readonly items: readonly BasketLine[];
  readonly confirmedIsAdult: boolean;
  /** The customer has changed a line, but the change isn't stored here yet. */
  readonly isLineChanging: boolean;
};

const initialState: BasketState = { merchantId: '', merchantName: '', items: [], confirmedIsAdult: false, isLineChanging: false };

export const basketReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(setConfirmedIsAdult, (state, { payload }) => {
      state.confirmedIsAdult = payload.isConfirmed;
    })
    .addCase(setBasket, (state, { payload: { merchantId, merchantName, dishes = [] } }) => {
      state.merchantName = merchantName ?? (merchantId === state.merchantId ? state.merchantName : '');
      state.merchantId = merchantId;
      state.items = dishes;
    })
    .addCase(addToBasket, (state, { payload: { merchantId, merchantName, item } }) => {
      state.merchantId = merchantId;
      state.merchantName = merchantName;
      state.items = addLine(state.items, item);
    })
    .addCase(announceLineChange, (state) => {
      state.isLineChanging = true;
    })
    .addCase(tryRemoveBasketItem, (state) => {
      state.isLineChanging = false;
    })
    .addCase(updateToBasket.request, (state, { payload: { item } }) => {
      state.isLineChanging = false;
      state.items = changeLine(state.items, item.uniqueId, pick(item, ['quantity', 'options', 'memo']));
    })
    .addCase(removeBasketItem, (state, { payload: { item } }) => {
      state.items = removeLines(state.items, [item.uniqueId]);
    })
    .addCase(requestChangeQuantity, (state, { payload: { uniqueId, quantity } }) => {
      state.items = changeLine(state.items, uniqueId, { quantity });
    })
    .addCase(removeBasketErrorItems, (state) => {
      state.items = state.items.filter(({ errorReason }) => !errorReason);
    })
    .addCase(resetBasket.success, () => initialState);
});

export const selectSingleBasket = (state: RootState) => state.basket;
export const selectMerchantIdOfActiveBasket = (state: RootState) => state.basket.merchantId;
export const selectActiveMerchantName = (state: RootState) => state.basket.merchantName || selectMerchantName(state, state.basket.merchantId) || '';
/** Meanwhile the checkout takes no order. */
export const selectIsLineChanging = (state: RootState) => state.basket.isLineChanging;
