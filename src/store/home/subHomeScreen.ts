import type { Failure } from '@/model/errors';
import type { DynamicHomeData } from '@/model/home/dynamicSection';
import { replaceSections } from '@/model/home/replaceSections';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { createReducer } from '@/store/createReducer';
import { getMoreSubHome, getSubHome, updateSubHomeSections } from '@/store/home/actions';

/** The home of one kind of shop: food, marts, kitchens. */
type SubHomeScreenState = {
  /** Whose home it is. */
  readonly path: string | null;
  readonly isLoading: boolean;
  readonly error: Failure | null;
  readonly data: DynamicHomeData | null;
  readonly isLoadingMore: boolean;
  /** Why a further page didn't come; the list stands all the same. */
  readonly moreError: Failure | null;
};

const initialState: SubHomeScreenState = { path: null, isLoading: true, error: null, data: null, isLoadingMore: false, moreError: null };

/** The home of one service: the mart, the kitchen or food. */
export const subHomeScreenReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(getSubHome.request, (_, { payload }) => ({ ...initialState, path: payload.subHomeApiPath }))
    .addCase(getSubHome.success, (state, { payload }) => void Object.assign(state, { data: payload, isLoading: false }))
    .addCase(getSubHome.failure, (state, { payload }) => void Object.assign(state, { error: payload, isLoading: false }))
    .addCase(getMoreSubHome.request, (state) => void Object.assign(state, { isLoadingMore: true, moreError: null }))
    .addCase(getMoreSubHome.success, (state, { payload }) => {
      state.isLoadingMore = false;
      if (!payload || !state.data) return;
      const { dynamicSections, merchantSection } = payload;
      const { limit } = state.data.merchantSection;
      state.data = {
        ...state.data,
        dynamicSections: [...state.data.dynamicSections, ...dynamicSections],
        merchantSection: { ...merchantSection, limit },
      };
    })
    .addCase(getMoreSubHome.failure, (state, { payload }) => void Object.assign(state, { isLoadingMore: false, moreError: payload }))
    .addCase(updateSubHomeSections, (state, { payload }) => {
      if (state.data) state.data = { ...state.data, dynamicSections: replaceSections(state.data.dynamicSections, payload) };
    })
    // What was ordered and liked is the customer's.
    .addCases(sessionEnds, () => initialState);
});

/** Nothing yet for a service that hasn't been asked for. */
export const selectSubHomeScreen = ({ subHomeScreen }: RootState, path = subHomeScreen.path) =>
  subHomeScreen.path === path ? subHomeScreen : initialState;
