import type { DynamicHomePage, DynamicSectionModel } from '@/model/home/dynamicSection';
import { replaceSections } from '@/model/home/replaceSections';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { createReducer } from '@/store/createReducer';
import { dropLoaded } from '@/store/dropLoaded';
import { getMoreSubHome, getSubHome, type SubHomeQuestion, updateSubHomeSections } from '@/store/home/actions';
import { addPages, dropPages, emptyList, type PagedList } from '@/store/pagedList';

/** The home of one service: the mart, the kitchen or food. */
type SubHomeScreenState = PagedList<DynamicSectionModel, SubHomeQuestion, DynamicHomePage>;

const initialState: SubHomeScreenState = emptyList;

export const subHomeScreenReducer = createReducer(initialState, (builder) => {
  addPages(builder, getSubHome, getMoreSubHome)
    .addCase(dropLoaded, dropPages)
    .addCase(updateSubHomeSections, (state, { payload }) => {
      state.items = replaceSections(state.items, payload);
    })
    // The sections show what the customer has ordered and liked.
    .addCases(sessionEnds, () => initialState);
});

export const selectSubHomeScreen = (state: RootState) => state.subHomeScreen;
/** Empty for a service whose home isn't loaded. */
export const selectSubHome = ({ subHomeScreen }: RootState, path: string) =>
  subHomeScreen.asked?.question.subHomeApiPath === path ? subHomeScreen : initialState;
