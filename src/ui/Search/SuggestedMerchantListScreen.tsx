import { Screen } from '@/ui/commons/Screen';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { NothingFound } from './result/NothingFound';
import { SearchMerchantResult } from './result/SearchMerchantResult';

/** The results of a search that a link defines, with the link's title. */
export function SuggestedMerchantListScreen() {
  const params = useRouteParams<'SuggestedMerchantList'>();
  const { title, keyword = '', target = 'all', extraQuery } = params;
  return (
    <Screen title={title || keyword}>
      <SearchMerchantResult
        key={JSON.stringify(params)}
        keyword={keyword}
        target={target}
        extraQuery={extraQuery}
        renderEmpty={(isFiltered) => <NothingFound target={target} isFiltered={isFiltered} />}
      />
    </Screen>
  );
}
