import type { SelectedFilters } from '@/model/search/searchTarget';
import type { RootState } from '@/store';
import { createReducer } from '@/store/createReducer';
import { resetSortsFilters, setSelectedFilters, setSelectedSorts } from '@/store/search/actions';

type Selection = { readonly selectedSorts?: readonly string[]; readonly selectedFilters?: SelectedFilters };

type MerchantSearchState = {
  /** What is chosen, by `SearchTargetType`. */
  readonly sections: Readonly<Record<string, Selection | undefined>>;
};

const initialState: MerchantSearchState = { sections: {} };

export const merchantSearchStateReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(setSelectedSorts, (state, { payload: { section, sorts } }) => {
      state.sections = { ...state.sections, [section]: { ...state.sections[section], selectedSorts: sorts } };
    })
    .addCase(setSelectedFilters, (state, { payload: { section, filters } }) => {
      state.sections = { ...state.sections, [section]: { ...state.sections[section], selectedFilters: filters } };
    })
    .addCase(resetSortsFilters, (state, { payload }) => {
      state.sections = { ...state.sections, [payload]: undefined };
    });
});

export const selectSelectedSearchSorts = (state: RootState, section: string) => state.merchantSearchState.sections[section]?.selectedSorts;
export const selectAllSelectedSearchFilters = (state: RootState, section: string) => state.merchantSearchState.sections[section]?.selectedFilters;
