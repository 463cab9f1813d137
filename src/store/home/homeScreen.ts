import type { TopBannerItem } from '@/model/app/contentCard';
import { PermissionStatus } from '@/model/app/permission';
import type { Failure } from '@/model/errors';
import type { DynamicHomeData, DynamicSectionModel } from '@/model/home/dynamicSection';
import { replaceSections } from '@/model/home/replaceSections';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { setLocationPermission } from '@/store/app/actions';
import { createReducer } from '@/store/createReducer';
import { getHome, getMoreHome, type HomeQuestion, refreshHome, updateDynamicSections, updateTopBanners } from '@/store/home/actions';

type HomeScreenState = {
  readonly question: HomeQuestion | null;
  readonly isLoading: boolean;
  readonly isRefreshing: boolean;
  readonly error: Failure | null;
  /** Null before the first answer for a place; empty where nobody delivers. */
  readonly dynamicSections: readonly DynamicSectionModel[] | null;
  readonly currentPage: number;
  readonly maxPage: number;
  readonly isMoreLoading: boolean;
  /** Why a further page didn't come; the list stands all the same. */
  readonly moreError: Failure | null;
  readonly search: DynamicHomeData['search'];
  readonly loadMoreUrl: string | null;
  readonly loadMoreMethod: string | null;
  /** In milliseconds since 1970. */
  readonly refreshTimestamp: number | null;
  /** Those of the marketing service, the first one first. */
  readonly topBanners: readonly TopBannerItem[];
};

const initialState: HomeScreenState = {
  question: null,
  isLoading: true,
  isRefreshing: true,
  error: null,
  dynamicSections: null,
  currentPage: 1,
  maxPage: 1,
  isMoreLoading: false,
  moreError: null,
  search: undefined,
  loadMoreUrl: null,
  loadMoreMethod: null,
  refreshTimestamp: null,
  topBanners: [],
};

export const homeScreenReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(getHome.request, (state, { payload }) => {
      // What is offered elsewhere must not stand here for a moment; the same place is asked about quietly.
      if (payload.position !== state.question?.position) state.dynamicSections = null;
      Object.assign(state, { question: payload, isLoading: true, isMoreLoading: false, moreError: null, error: null });
    })
    .addCase(refreshHome, (state) => {
      state.isRefreshing = true;
      state.refreshTimestamp = Date.now();
    })
    .addCase(getHome.success, (state, { payload, meta }) => {
      if (meta.question !== state.question) return;
      const { dynamicSections, search, loadMoreUrl, loadMoreMethod, merchantSection } = payload;
      Object.assign(state, { dynamicSections, search, loadMoreUrl, loadMoreMethod, isLoading: false, isRefreshing: false });
      state.currentPage = merchantSection.page;
      state.maxPage = merchantSection.pages;
    })
    .addCase(getHome.failure, (state, { payload, meta }) => {
      if (meta.question.position && meta.question !== state.question) return;
      Object.assign(state, { error: payload, isLoading: false, isRefreshing: false });
    })
    .addCase(getMoreHome.request, (state) => void Object.assign(state, { isMoreLoading: true, moreError: null }))
    .addCase(getMoreHome.success, (state, { payload }) => {
      state.isMoreLoading = false;
      if (!payload) return;
      state.dynamicSections = [...(state.dynamicSections ?? []), ...payload.dynamicSections];
      state.currentPage = payload.merchantSection.page;
      state.maxPage = payload.merchantSection.pages;
    })
    .addCase(getMoreHome.failure, (state, { payload }) => void Object.assign(state, { isMoreLoading: false, moreError: payload }))
    .addCase(updateDynamicSections, (state, { payload }) => {
      if (state.dynamicSections) state.dynamicSections = replaceSections(state.dynamicSections, payload);
    })
    .addCase(updateTopBanners, (state, { payload }) => {
      state.topBanners = payload.toSorted((one, other) => one.score - other.score);
    })
    .addCase(setLocationPermission, (state, { payload }) => {
      if (payload === PermissionStatus.DENIED) state.isLoading = false;
    })
    // What was ordered and liked is the customer's.
    .addCases(sessionEnds, () => initialState);
});

export const selectHomeScreen = (state: RootState) => state.homeScreen;
export const selectHomeRefreshTimestamp = (state: RootState) => state.homeScreen.refreshTimestamp;
