import { createSelector } from '@reduxjs/toolkit';
import { addLine, type Basket, type BasketLine, isUnsaved, mergeLines, removeLines, takeOut } from '@/model/basket/basket';
import { isPassing } from '@/model/errors';
import type { RootState } from '@/store';
import { expireRefreshTokenSuccess, sessionEnds, setCredentials } from '@/store/account/actions';
import { selectMaxAllowSingleBaskets } from '@/store/app/configs';
import {
  addBaskets,
  getListBaskets,
  removeDish,
  removeOrderedDishes,
  removeSelectedCarts,
  requestAddNewDish,
  requestUpdateDish,
  setLocalBasket,
  setLocalConfirmedIsAdult,
  setShowInfo,
} from '@/store/basket/actions';
import { validateOrderTemp } from '@/store/checkout/actions';
import { createReducer } from '@/store/createReducer';
import { clearGroupOrder, getGroupOrder, removeOrLeaveGroupOrder, requestRemoveOrLeave } from '@/store/groupOrder/actions';
import { getSubHome } from '@/store/home/actions';

/** The baskets at several merchants. */
type NewBasketsState = {
  /** The list is being read, or the group order is being left. */
  readonly isLoading: boolean;
  /** The service's list has loaded since the sign-in or the last request for it. Until then the service may hold baskets that the phone doesn't. */
  readonly isComplete: boolean;
  /** One for each merchant, the newest first. The one of a group order mirrors what the customer has chosen there. */
  readonly localBaskets: readonly Basket[];
  /** Merchants whose baskets were saved or deleted while the list was loading: the loaded list may be older than that. */
  readonly changedMeanwhile: readonly string[];
  /** The customer who has signed in last. */
  readonly userId: string | null;
  /** What this customer hadn't saved when the session ran out. It comes back with the same customer. */
  readonly unsaved: readonly Basket[];
  /** Ids of the lines that were removed here, by merchant. A save from before can bring them back at the service: its answer was lost, or it arrives late. */
  readonly removed: Readonly<Record<string, readonly string[] | undefined>>;
  /** The customer has chosen something since the last order. */
  readonly hasChanges: boolean;
  /** Whether the open sub-home shows the shortcut to the baskets. */
  readonly showSubHomeBasket: boolean;
  readonly showSubHomeOngoing: boolean;
};

const initialState: NewBasketsState = {
  isLoading: false,
  isComplete: false,
  localBaskets: [],
  changedMeanwhile: [],
  userId: null,
  unsaved: [],
  removed: {},
  hasChanges: false,
  showSubHomeBasket: false,
  showSubHomeOngoing: false,
};

const findBasket = (baskets: readonly Basket[], merchantId: string) => baskets.find((basket) => basket.merchantId === merchantId);

const change = ({ localBaskets }: NewBasketsState, merchantId: string, changeOne: (basket: Basket) => Partial<Basket>) =>
  localBaskets.map((basket) => (basket.merchantId === merchantId ? { ...basket, ...changeOne(basket) } : basket));

/** Changed dishes have no total until the service has priced them again. */
const changeDishes = (state: NewBasketsState, merchantId: string, changeThem: (dishes: Basket['dishes']) => Basket['dishes']) =>
  change(state, merchantId, ({ dishes }) => ({ dishes: changeThem(dishes), originalTotalAmount: undefined }));

const remember = ({ removed }: NewBasketsState, merchantId: string, lines: readonly Pick<BasketLine, 'uniqueId'>[]) => ({
  ...removed,
  [merchantId]: [...(removed[merchantId] ?? []), ...lines.map(({ uniqueId }) => uniqueId)],
});

const withoutGroup = ({ localBaskets }: NewBasketsState) => localBaskets.filter(({ isGroupOrder }) => !isGroupOrder);

/** The service's baskets, joined with unsaved changes of this phone. */
function joinLists({ localBaskets, changedMeanwhile }: NewBasketsState, answer: readonly Basket[]): readonly Basket[] {
  const isNewer = ({ merchantId }: Basket) => changedMeanwhile.includes(merchantId) || findBasket(localBaskets, merchantId)?.isGroupOrder === true;
  const loaded = answer.filter((basket) => !isNewer(basket));
  const kept = localBaskets.filter(isNewer);
  const unsaved = localBaskets.filter((basket) => isUnsaved(basket) && !isNewer(basket));
  const merged = loaded.map((basket) => {
    const own = findBasket(unsaved, basket.merchantId);
    if (!own) return basket;
    const dishes = mergeLines(own.savedDishes ?? [], own.dishes, basket.dishes);
    return { ...basket, dishes, originalTotalAmount: undefined, confirmedIsAdult: basket.confirmedIsAdult || own.confirmedIsAdult };
  });
  const onlyHere = unsaved
    .filter(({ merchantId }) => !findBasket(loaded, merchantId))
    .map((basket) => ({ ...basket, dishes: mergeLines(basket.savedDishes ?? [], basket.dishes, []), savedDishes: undefined }));
  return [...kept, ...onlyHere.filter(({ dishes }) => dishes.length > 0), ...merged];
}

export const newBasketsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(requestAddNewDish, (state, { payload: { merchant, item, isGroupOrder = false, confirmedIsAdult = false } }) => {
      state.localBaskets = findBasket(state.localBaskets, merchant.id)
        ? changeDishes(state, merchant.id, (dishes) => addLine(dishes, item))
        : [{ merchantId: merchant.id, merchant, dishes: addLine([], item), isGroupOrder, confirmedIsAdult }, ...state.localBaskets];
    })
    .addCase(requestUpdateDish, (state, { payload: { merchantId, item } }) => {
      state.localBaskets = changeDishes(state, merchantId, (dishes) => dishes.map((line) => (line.uniqueId === item.uniqueId ? item : line)));
    })
    .addCase(removeDish, (state, { payload: { merchantId, uniqueId } }) => {
      state.localBaskets = changeDishes(state, merchantId, (dishes) => removeLines(dishes, [uniqueId]));
      state.removed = remember(state, merchantId, [{ uniqueId }]);
    })
    .addCase(setLocalBasket, (state, { payload: { merchant, items, isGroupOrder = false, isHost, hostedBy } }) => {
      const held = findBasket(state.localBaskets, merchant.id);
      // Dishes for adults that were ordered or shared before: the age was confirmed then.
      const confirmedIsAdult = held?.confirmedIsAdult || items.some(({ isAdult }) => isAdult);
      const content = { dishes: items, isGroupOrder, isHost, hostedBy, confirmedIsAdult, originalTotalAmount: undefined };
      state.localBaskets = held
        ? change(state, merchant.id, () => content)
        : [{ merchantId: merchant.id, merchant, ...content }, ...state.localBaskets];
      // The dishes of a group only cover the customer's own.
      const replaced = isGroupOrder ? [] : (held?.dishes ?? []).filter(({ uniqueId }) => !items.some((item) => item.uniqueId === uniqueId));
      state.removed = remember(state, merchant.id, replaced);
    })
    .addCase(removeOrderedDishes, (state, { payload: { merchantId, dishes: ordered } }) => {
      state.localBaskets = change(state, merchantId, ({ dishes, savedDishes = [] }) => {
        const left = takeOut(dishes, ordered);
        // The service may hold the ordered lines, though no save was answered.
        return { dishes: left, savedDishes: [...savedDishes, ...dishes.filter((line) => !left.includes(line))], originalTotalAmount: undefined };
      });
      state.hasChanges = false;
    })
    .addCase(addBaskets.success, (state, { payload, meta }) => {
      // A group order may have begun there since.
      if (!payload || findBasket(state.localBaskets, meta.question)?.isGroupOrder) return;
      const { dishes: sent, savedDishes = sent, confirmedIsAdult } = payload;
      // Another phone's dishes can have joined those that this one has sent.
      state.localBaskets = change(state, meta.question, ({ dishes, ...basket }) => ({
        dishes: dishes === sent ? savedDishes : mergeLines(sent, dishes, removeLines(savedDishes, state.removed[meta.question])),
        savedDishes,
        confirmedIsAdult: basket.confirmedIsAdult || confirmedIsAdult,
        ...(savedDishes !== sent && { originalTotalAmount: undefined }),
      })).filter((basket) => basket.isGroupOrder || basket.dishes.length > 0 || isUnsaved(basket));
      state.changedMeanwhile = [...state.changedMeanwhile, meta.question];
    })
    .addCase(removeSelectedCarts.request, (state, { payload: { merchantIds } }) => {
      for (const id of merchantIds) state.removed = remember(state, id, findBasket(state.localBaskets, id)?.dishes ?? []);
      state.localBaskets = state.localBaskets.filter(({ merchantId }) => !merchantIds.includes(merchantId));
      state.changedMeanwhile = [...state.changedMeanwhile, ...merchantIds];
    })
    .addCase(removeSelectedCarts.success, (state, { payload }) => {
      // The list may have been loaded before the deletion, and have brought these baskets back.
      state.localBaskets = state.localBaskets.filter((basket) => !payload.includes(basket.merchantId) || basket.isGroupOrder || isUnsaved(basket));
      state.changedMeanwhile = [...state.changedMeanwhile, ...payload];
    })
    .addCase(removeSelectedCarts.failure, (state, { meta: { question } }) => {
      state.removed = { ...state.removed, ...Object.fromEntries(question.merchantIds.map((id) => [id, undefined])) };
    })
    .addCase(getListBaskets.request, (state) => {
      state.changedMeanwhile = [];
    })
    .addCase(getListBaskets.success, (state, { payload }) => {
      state.localBaskets = joinLists(state, payload);
      state.isComplete = true;
    })
    .addCase(getListBaskets.failure, (state) => {
      state.isComplete = false;
    })
    .addCase(setLocalConfirmedIsAdult, (state, { payload }) => {
      state.localBaskets = change(state, payload, () => ({ confirmedIsAdult: true }));
    })
    .addCase(getSubHome.request, (state) => void Object.assign(state, { showSubHomeBasket: true, showSubHomeOngoing: true }))
    .addCase(setShowInfo, (state, { payload }) => {
      state.showSubHomeBasket = payload.showBasket;
      state.showSubHomeOngoing = payload.showOngoing;
    })
    .addCase(validateOrderTemp.success, (state, { payload: { merchantId, originalDishTotalPrice } }) => {
      state.localBaskets = change(state, merchantId, () => ({ originalTotalAmount: originalDishTotalPrice }));
    })
    .addCase(getGroupOrder.failure, (state, { payload }) => {
      if (!isPassing(payload)) state.localBaskets = withoutGroup(state);
    })
    .addCases([requestAddNewDish, requestUpdateDish, removeDish, setLocalBasket], (state, { payload }) => {
      if (!payload.isGroupOrder) state.hasChanges = true;
    })
    .addCases([requestRemoveOrLeave.success, removeOrLeaveGroupOrder.success, clearGroupOrder], (state) => {
      state.localBaskets = withoutGroup(state);
    })
    .addCases([requestRemoveOrLeave.request, getListBaskets.request], (state) => {
      state.isLoading = true;
    })
    .addCases([requestRemoveOrLeave.success, requestRemoveOrLeave.failure, getListBaskets.success, getListBaskets.failure], (state) => {
      state.isLoading = false;
    })
    .addCase(setCredentials, (state, { payload: { user } }) => {
      if (state.userId === user.id) state.localBaskets = [...state.unsaved, ...state.localBaskets];
      else state.removed = initialState.removed;
      state.userId = user.id;
      state.unsaved = initialState.unsaved;
    })
    .addCases(sessionEnds, ({ userId, localBaskets, removed }, { type }) =>
      type === expireRefreshTokenSuccess.type ? { ...initialState, userId, removed, unsaved: localBaskets.filter(isUnsaved) } : initialState,
    );
});

const selectHeldBaskets = (state: RootState) => state.newBaskets.localBaskets;
/** An emptied basket is held until the service has deleted it too. */
const selectLocalBaskets = createSelector([selectHeldBaskets], (baskets) =>
  baskets.filter(({ isGroupOrder, dishes }) => isGroupOrder || dishes.length > 0),
);
export const selectUnsavedBaskets = createSelector([selectHeldBaskets], (baskets) => baskets.filter(isUnsaved));
export const selectUnsavedBasket = (state: RootState, merchantId: string) => findBasket(selectUnsavedBaskets(state), merchantId);
export const selectRemovedLines = (state: RootState) => state.newBaskets.removed;
export const selectBasketsIsLoading = (state: RootState) => state.newBaskets.isLoading;
export const selectAreBasketsComplete = (state: RootState) => state.newBaskets.isComplete;
export const selectShowsSubHomeBasket = (state: RootState) => state.newBaskets.showSubHomeBasket;
export const selectShowsSubHomeOngoing = (state: RootState) => state.newBaskets.showSubHomeOngoing;
export const selectBasketsHasChanges = (state: RootState) => state.newBaskets.hasChanges;
export const selectBasket = (state: RootState, merchantId: string) => findBasket(selectLocalBaskets(state), merchantId);

export const BasketSectionListType = { GROUP_ORDER: 0, SINGLE_ORDER: 1 } as const;
export type BasketSectionListType = (typeof BasketSectionListType)[keyof typeof BasketSectionListType];

const selectGroupBaskets = createSelector([selectLocalBaskets], (baskets) => baskets.filter(({ isGroupOrder }) => isGroupOrder));
export const selectSingleBaskets = createSelector([selectLocalBaskets], (baskets) => baskets.filter(({ isGroupOrder }) => !isGroupOrder));

/** Those that were begun on this phone come first, then the latest changed. */
export const selectAllBasketsSectionList = createSelector([selectGroupBaskets, selectSingleBaskets], (group, single) => {
  if (group.length + single.length === 0) return [];
  const latestFirst = [...single].sort((one, other) => {
    if (one.updatedAt && other.updatedAt) return String(other.updatedAt).localeCompare(String(one.updatedAt));
    return Number(Boolean(one.updatedAt)) - Number(Boolean(other.updatedAt));
  });
  return [
    { type: BasketSectionListType.GROUP_ORDER, data: group },
    { type: BasketSectionListType.SINGLE_ORDER, data: latestFirst },
  ];
});

/** The number on the shortcut. Baskets beyond the service's limit aren't saved, so they don't count. */
export const selectBasketsHomeDisplayNumber = (state: RootState) =>
  selectGroupBaskets(state).length + Math.min(selectSingleBaskets(state).length, selectMaxAllowSingleBaskets(state));
