import { put, select } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import { every, latest, latestPer, pagedPer } from '@/effects/watch';
import { refusal } from '@/model/errors';
import { type MerchantSearchPage, merchantDefaults } from '@/model/merchant/merchant';
import { getDocs } from '@/model/page';
import { getDefaultFilters, getDefaultSorts } from '@/model/search/defaultSelection';
import { refineSortFilterQuery } from '@/model/search/refineSortFilterQuery';
import { SearchTargetType, SubHomeType } from '@/model/search/searchTarget';
import { sendEvent } from '@/platform/vendors/analytics';
import { FbStandardEventNames, sendFbStandardEvent } from '@/platform/vendors/salesEvents';
import { merchantService } from '@/services/MerchantService';
import { selectPosition } from '@/store/address/address';
import { fetchRemoteConfigSuccess } from '@/store/app/actions';
import { selectBrazeEventSearchPrefixsFlag, selectHomeName, selectSortingFilteringParams } from '@/store/app/remoteConfigs';
import {
  getMerchant,
  getMerchantGroup,
  getMerchantPromo,
  getRecommendMerchant,
  type MerchantSearch,
  type SuggestionSearch,
  searchAutoMerchant,
  searchMerchant,
} from '@/store/merchant/actions';
import { getSearchKey, selectHasLoggedMerchantSearchKeyword, selectMerchantGroup, selectSearchMerchantResult } from '@/store/merchant/merchantState';
import { resetSortsFilters, setSelectedFilters, setSelectedSorts } from '@/store/search/actions';
import { selectAllSelectedSearchFilters, selectSelectedSearchSorts } from '@/store/search/merchantSearchState';
import { keepTexts } from '@/utils/text';

const byId = (id: string) => id;

export function* merchantWatcher() {
  yield* latestPer(byId, getMerchant, loadMerchant);
  yield* latestPer(byId, getMerchantPromo, loadPromo);
  yield* pagedPer(byId, getMerchantGroup, selectMerchantGroup, loadBranches);
  yield* pagedPer(getSearchKey, searchMerchant, selectSearchMerchantResult, loadSearchPage);
  yield* latest(searchAutoMerchant, loadSuggestions);
  yield* latest(getRecommendMerchant, loadRecommendations);
  yield* every(resetSortsFilters, chooseDefaults);
  yield* every(fetchRemoteConfigSuccess, chooseDefaults);
}

function* loadMerchant(merchantId: string) {
  if (!merchantId) throw refusal('Not found');
  return { ...merchantDefaults, ...(yield* apiCall(merchantService.getMerchant, merchantId, yield* select(selectPosition))) };
}

function* loadPromo(merchantId: string) {
  return yield* apiCall(merchantService.getMerchantPromo, merchantId, yield* select(selectPosition));
}

function* loadSearchPage(search: MerchantSearch, page: number) {
  const { keyword, target, subHomeType = SubHomeType.DEFAULT, extraQuery, isExact = false } = search;
  const sorts = yield* select(selectSelectedSearchSorts, SearchTargetType.SEARCH);
  const filters = yield* select(selectAllSelectedSearchFilters, SearchTargetType.SEARCH);
  const answer = yield* apiCall(merchantService.searchNearbyMerchants, keyword, target, page, {
    name: yield* select(selectHomeName),
    ...refineSortFilterQuery(yield* select(selectPosition), sorts, filters),
    ...(subHomeType !== SubHomeType.DEFAULT && { type: subHomeType }),
    ...extraQuery,
    isExact,
  });
  if (page === 1 && target !== 'coupon' && !(yield* select(selectHasLoggedMerchantSearchKeyword, search))) yield* logSearch(search, answer);
  if (!answer) throw refusal('No response');
  return answer;
}

function* logSearch({ keyword, target, subHomeType = SubHomeType.DEFAULT }: MerchantSearch, answer: MerchantSearchPage | null) {
  const ids = getDocs(answer)
    .slice(0, 5)
    .map(({ id }) => id);
  const prefixes = yield* select(selectBrazeEventSearchPrefixsFlag);
  const from = subHomeType === SubHomeType.DEFAULT ? 'home' : subHomeType;
  const alsoBraze = keyword !== null && prefixes.some((prefix) => keyword.startsWith(prefix));
  sendEvent('Search', { keyword, target, result: ids.length > 0, from }, { alsoBraze });
  sendFbStandardEvent({
    eventName: FbStandardEventNames.search,
    param: { fb_search_string: keyword, fb_success: ids.length > 0, fb_content: JSON.stringify(ids) },
  });
}

function* loadSuggestions({ keyword, subHomeType = SubHomeType.DEFAULT, type }: SuggestionSearch) {
  const position = yield* select(selectPosition);
  if (!position) return [];
  const service = subHomeType === SubHomeType.DEFAULT ? undefined : subHomeType;
  const answer = yield* apiCall(merchantService.searchMerchantAutoSuggestion, keyword, position, type ?? service);
  const suggestion = keepTexts(answer?.suggestion);
  sendEvent('SearchAutoSuggestion', { keyword, suggestion, service });
  return suggestion;
}

function* loadRecommendations(merchantId: string) {
  return yield* apiCall(merchantService.getRecommendMerchant, merchantId, yield* select(selectPosition));
}

function* loadBranches(merchantGroupId: string, page: number) {
  return yield* apiCall(merchantService.getMerchantGroup, merchantGroupId, yield* select(selectPosition), page);
}

/** Every reset sets the sections back to their defaults. Those that have them already keep what was found, which a new choice would drop. */
function* chooseDefaults() {
  const isNew = (wanted: object, chosen?: object) => Object.keys(wanted).length > 0 && JSON.stringify(wanted) !== JSON.stringify(chosen);
  for (const [section, { sorts, filters }] of Object.entries(yield* select(selectSortingFilteringParams))) {
    const defaultSorts = getDefaultSorts(sorts?.data);
    const defaultFilters = getDefaultFilters(filters?.data);
    if (isNew(defaultSorts, yield* select(selectSelectedSearchSorts, section))) yield* put(setSelectedSorts({ section, sorts: defaultSorts }));
    if (isNew(defaultFilters, yield* select(selectAllSelectedSearchFilters, section)))
      yield* put(setSelectedFilters({ section, filters: defaultFilters }));
  }
}
