import { createSelector } from '@reduxjs/toolkit';
import type { Failure } from '@/model/errors';
import { DeliveryType, type MerchantPromoTier, type MerchantRecord } from '@/model/merchant/merchant';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { selectRiderTipConfigs } from '@/store/app/configs';
import { createReducer } from '@/store/createReducer';
import { dropLoaded } from '@/store/dropLoaded';
import { useSelector } from '@/store/hooks';
import {
  getMerchant,
  getMerchantPromo,
  requestSetFavoriteMerchant,
  resetMerchant,
  type SuggestionSearch,
  searchAutoMerchant,
  setDeliveryType,
} from '@/store/merchant/actions';
import { fold } from '@/utils/text';

/** A merchant whose page, dishes or checkout the customer has open. */
type Visit = {
  readonly merchant: MerchantRecord | null;
  readonly isLoading: boolean;
  readonly error: Failure | null;
  readonly isFavorite: boolean;
  /** The customer has pressed the heart, and the service hasn't answered yet. */
  readonly isFavoriteChanging: boolean;
  /** Chosen for the next order; until then the merchant's default. */
  readonly deliveryType: DeliveryType;
  readonly merchantPromo: readonly MerchantPromoTier[];
  /** What the customer has changed since the merchant was last asked for. The answer may be older. */
  readonly changes: { readonly isFavorite?: boolean; readonly deliveryType?: DeliveryType };
  /** The merchant is loaded again, and the chosen way of delivery must stay. */
  readonly isDropped?: boolean;
};

/** The customer's visits to merchants, and the suggestions for the typed search. */
type MerchantScreenState = {
  /** By merchant id, so that nothing of one merchant shows at another. */
  readonly visits: Readonly<Record<string, Visit | undefined>>;
  readonly searchAutoSuggestion: readonly string[];
  /** The last search that was answered or has failed. */
  readonly suggestionSearch: SuggestionSearch | null;
  readonly isAutoSearchSuggestionLoading: boolean;
};

const newVisit: Visit = {
  merchant: null,
  isLoading: false,
  error: null,
  isFavorite: false,
  isFavoriteChanging: false,
  deliveryType: DeliveryType.DELIVERY,
  merchantPromo: [],
  changes: {},
};

const initialState: MerchantScreenState = { visits: {}, searchAutoSuggestion: [], suggestionSearch: null, isAutoSearchSuggestionLoading: false };

const change = ({ visits }: MerchantScreenState, merchantId: string, changes: Partial<Visit>) => ({
  ...visits,
  [merchantId]: { ...(visits[merchantId] ?? newVisit), ...changes },
});

const changeIfOpen = (state: MerchantScreenState, merchantId: string, changes: Partial<Visit>) =>
  state.visits[merchantId] ? change(state, merchantId, changes) : state.visits;

export const merchantScreenReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(getMerchant.request, (state, { payload }) => {
      state.visits = change(state, payload, { isLoading: true, error: null, changes: {} });
    })
    .addCase(getMerchant.success, (state, { payload: merchant, meta }) => {
      const { isFavorite = false, deliveryType = DeliveryType.DELIVERY } = merchant;
      const { isDropped = false, deliveryType: chosen, changes } = state.visits[meta.question] ?? {};
      const answer = { merchant, isLoading: false, isFavorite, deliveryType: isDropped && chosen ? chosen : deliveryType, isDropped: false };
      state.visits = change(state, meta.question, { ...answer, ...changes });
    })
    .addCase(dropLoaded, (state, { payload }) => {
      for (const id of payload.ids) if (state.visits[id]) state.visits = change(state, id, { merchant: null, isDropped: true });
    })
    .addCase(getMerchant.failure, (state, { payload, meta }) => {
      const { merchant = null, isDropped = false } = state.visits[meta.question] ?? {};
      state.visits = change(state, meta.question, { merchant: null, isLoading: false, error: payload, isDropped: isDropped || merchant !== null });
    })
    .addCase(resetMerchant, (state, { payload }) => {
      state.visits = { ...state.visits, [payload]: undefined };
    })
    .addCase(setDeliveryType, (state, { payload: { merchantId, deliveryType } }) => {
      state.visits = change(state, merchantId, { deliveryType, changes: { ...state.visits[merchantId]?.changes, deliveryType } });
    })
    .addCase(requestSetFavoriteMerchant.request, (state, { payload }) => {
      state.visits = changeIfOpen(state, payload.merchantId, { isFavoriteChanging: true });
    })
    .addCase(requestSetFavoriteMerchant.success, (state, { meta: { question } }) => {
      const { merchantId, isFavorite } = question;
      const changes = { ...state.visits[merchantId]?.changes, isFavorite };
      state.visits = changeIfOpen(state, merchantId, { isFavorite, isFavoriteChanging: false, changes });
    })
    .addCase(requestSetFavoriteMerchant.failure, (state, { meta: { question } }) => {
      state.visits = changeIfOpen(state, question.merchantId, { isFavoriteChanging: false });
    })
    .addCase(getMerchantPromo.success, (state, { payload, meta }) => {
      state.visits = change(state, meta.question, { merchantPromo: payload });
    })
    .addCase(searchAutoMerchant.request, (state) => {
      state.isAutoSearchSuggestionLoading = true;
    })
    .addCase(searchAutoMerchant.success, (state, { payload, meta }) => {
      state.searchAutoSuggestion = payload;
      state.suggestionSearch = meta.question;
      state.isAutoSearchSuggestionLoading = false;
    })
    .addCase(searchAutoMerchant.failure, (state, { meta }) => {
      state.searchAutoSuggestion = [];
      state.suggestionSearch = meta.question;
      state.isAutoSearchSuggestionLoading = false;
    })
    .addCases(sessionEnds, () => initialState);
});

const selectVisit = (state: RootState, merchantId: string) => state.merchantScreen.visits[merchantId] ?? newVisit;

/** The merchant with its menu, as the service has sent it for this visit. */
export const selectMerchant = (state: RootState, merchantId: string) => selectVisit(state, merchantId).merchant;
export const selectIsMerchantLoading = (state: RootState, merchantId: string) => selectVisit(state, merchantId).isLoading;
/** How the merchant delivers isn't known before its first answer. */
export const selectIsDeliveryTypeUnknown = (state: RootState, merchantId: string) => {
  const { merchant, isLoading, isDropped } = selectVisit(state, merchantId);
  return isLoading && merchant === null && !isDropped;
};
export const selectMerchantPromo = (state: RootState, merchantId: string) => selectVisit(state, merchantId).merchantPromo;
export const selectChosenDeliveryType = (state: RootState, merchantId: string) => selectVisit(state, merchantId).deliveryType;

/** Suggestions for the typed text. While new ones are loading, the old ones that still fit. */
export const selectAutoSuggestion = createSelector(
  [
    (state: RootState) => state.merchantScreen.searchAutoSuggestion,
    (state: RootState) => state.merchantScreen.suggestionSearch,
    (_: RootState, search: SuggestionSearch) => search.keyword,
    (_: RootState, search: SuggestionSearch) => `${search.subHomeType} ${search.type}`,
  ],
  (suggestions, answered, keyword, service) => {
    if (!answered || `${answered.subHomeType} ${answered.type}` !== service) return [];
    const typed = fold(keyword.trim());
    return answered.keyword === keyword ? suggestions : suggestions.filter((suggestion) => fold(suggestion).includes(typed));
  },
);
/** Whether the search for this text was answered or has failed. Until then no suggestions doesn't mean that there are none. */
export const selectIsSuggestionAnswered = (state: RootState, keyword: string) => state.merchantScreen.suggestionSearch?.keyword === keyword;
export const selectIsSuggestionLoading = (state: RootState) => state.merchantScreen.isAutoSearchSuggestionLoading;

/** The merchant and all that its page shows with it. */
export const useMerchantVisit = (merchantId: string) => useSelector((state) => selectVisit(state, merchantId));
export const useMerchant = (merchantId: string) => useSelector((state) => selectMerchant(state, merchantId));
export const useMerchantPromo = (merchantId: string) => useSelector((state) => selectMerchantPromo(state, merchantId));
export const useChosenDeliveryType = (merchantId: string) => useSelector((state) => selectChosenDeliveryType(state, merchantId));
export const useIsSelfPickup = (merchantId: string) => useChosenDeliveryType(merchantId) === DeliveryType.SELF_PICKUP;
export const useIsRiderTipApplicable = (merchantId: string) =>
  useSelector((state) => selectRiderTipConfigs(state).applicableDeliveryType?.includes(selectChosenDeliveryType(state, merchantId)) === true);
