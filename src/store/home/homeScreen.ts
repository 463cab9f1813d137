import type { TopBannerItem } from '@/model/app/contentCard';
import type { DynamicHomePage, DynamicSectionModel } from '@/model/home/dynamicSection';
import { replaceSections } from '@/model/home/replaceSections';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { createReducer } from '@/store/createReducer';
import { dropLoaded } from '@/store/dropLoaded';
import { getHome, getMoreHome, type HomeQuestion, refreshHome, updateDynamicSections, updateTopBanners } from '@/store/home/actions';
import { addPages, emptyList, type PagedList } from '@/store/pagedList';

type HomeScreenState = PagedList<DynamicSectionModel, HomeQuestion, DynamicHomePage> & {
  /** In milliseconds since 1970. */
  readonly refreshTimestamp: number | null;
  /** Those of the marketing service, the first one first. */
  readonly topBanners: readonly TopBannerItem[];
};

const initialState: HomeScreenState = { ...emptyList, refreshTimestamp: null, topBanners: [] };

export const homeScreenReducer = createReducer(initialState, (builder) => {
  // For another place the old sections are removed at once; for the same place they stay while home loads.
  addPages(builder, getHome, getMoreHome, (one, other) => one.position === other.position)
    .addCase(refreshHome, (state) => {
      state.refreshTimestamp = Date.now();
    })
    .addCase(updateDynamicSections, (state, { payload }) => {
      state.items = replaceSections(state.items, payload);
    })
    .addCase(updateTopBanners, (state, { payload }) => {
      state.topBanners = [...payload].sort((one, other) => one.score - other.score);
    })
    .addCase(dropLoaded, (state, { payload }) => (payload.name === 'Home' ? initialState : state))
    // The sections show what the customer has ordered and liked.
    .addCases(sessionEnds, () => initialState);
});

export const selectHomeScreen = (state: RootState) => state.homeScreen;
export const selectHomeRefreshTimestamp = (state: RootState) => state.homeScreen.refreshTimestamp;

/** The event of home's loyalty section. */
export const selectShownEventId = ({ homeScreen }: RootState) =>
  homeScreen.items.flatMap(({ items = [] }) => items.flatMap((item) => (item.itemType === 'loyalty' ? (item.data?.eventId ?? []) : []))).at(0);
