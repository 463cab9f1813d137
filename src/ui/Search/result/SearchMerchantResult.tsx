import type { ReactElement } from 'react';
import type { SearchDescriptor } from '@/model/home/serverView';
import { SearchTargetType, SubHomeType } from '@/model/search/searchTarget';
import { useSelector } from '@/store/hooks';
import type { SearchList } from '@/store/merchant/actions';
import { useSearchMerchants } from '@/store/merchant/useSearchMerchants';
import { selectHasSortOrFilter } from '@/store/search/merchantSearchState';
import { EmptyView } from '@/ui/commons/EmptyView';
import { LoadingIndicator } from '@/ui/commons/LoadingIndicator';
import { ShowAfter } from '@/ui/commons/ShowAfter';
import { SortFilterBar } from '@/ui/Search/filter/SortFilterBar';
import { SearchMerchantResultList } from './SearchMerchantResultList';

/** The number of dishes that the in-house store lists for each merchant. */
const DISHES_LIMIT = 30;
/** Faster results need no spinner, which would only flicker. In milliseconds. */
const QUICK = 200;

type Props = Pick<SearchList, 'target' | 'extraQuery'> & {
  readonly keyword: string;
  readonly subHomeType?: SubHomeType;
  readonly searchParams?: SearchDescriptor;
  readonly isKessaMarket?: boolean;
  /** Shows the number of results and a corrected keyword above the list, and highlights the keyword. */
  readonly isHeaded?: boolean;
  readonly hasAds?: boolean;
  /** Called when a result is opened. */
  readonly onOpen?: () => void;
  readonly renderEmpty: (isFiltered: boolean) => ReactElement;
};

/** The search results near the delivery address, with the chosen sorts and filters. */
export function SearchMerchantResult({
  keyword,
  target,
  subHomeType = SubHomeType.DEFAULT,
  extraQuery = {},
  searchParams,
  isKessaMarket = false,
  isHeaded = false,
  hasAds = false,
  onOpen,
  renderEmpty,
}: Props) {
  const result = useSearchMerchants({
    keyword,
    target,
    subHomeType,
    extraQuery: { ...searchParams?.params, ...extraQuery, ...(isKessaMarket && { dishesLimit: DISHES_LIMIT }) },
    isListed: Object.keys(extraQuery).length > 0,
  });
  const { items, isLoading, error, isLongEnough, currentPage, reload } = result;
  const isFiltered = useSelector((state) => selectHasSortOrFilter(state, SearchTargetType.SEARCH));
  const isEmpty = items.length === 0;
  const canSort = subHomeType === SubHomeType.DEFAULT && !isKessaMarket && isLongEnough && (!isEmpty || isFiltered || isLoading);
  return (
    <>
      {canSort && <SortFilterBar section={SearchTargetType.SEARCH} onSortFilterChange={reload} />}
      {isEmpty && isLoading ? (
        <ShowAfter milliseconds={QUICK}>
          <LoadingIndicator />
        </ShowAfter>
      ) : isEmpty && isKessaMarket && !error ? (
        <EmptyView imageUri="img_order_empty_cat" titleKey="empty.title.dish_search" textKey="empty.text.dish_search" />
      ) : (
        <SearchMerchantResultList
          key={keyword}
          keyword={keyword}
          subHomeType={subHomeType}
          isKessaMarket={isKessaMarket}
          isHeaded={isHeaded && isLongEnough && currentPage > 0 && !(isEmpty && isFiltered)}
          hasAds={hasAds}
          onOpen={target === 'all' && keyword !== '' ? onOpen : undefined}
          empty={renderEmpty(isLongEnough && isFiltered)}
          result={result}
        />
      )}
    </>
  );
}
