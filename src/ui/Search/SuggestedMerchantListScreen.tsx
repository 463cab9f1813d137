import { NavigationService } from '@/navigation/NavigationService';
import type { RouteParams } from '@/navigation/routes';
import { EmptyView } from '@/ui/commons/EmptyView';
import { Screen } from '@/ui/commons/Screen';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { SearchMerchantResult } from './result/SearchMerchantResult';

/** What a link searches for, under a title of its own. */
export function SuggestedMerchantListScreen() {
  const params = useRouteParams<Partial<RouteParams['SuggestedMerchantList']>>();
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

function NothingFound({ target, isFiltered }: { readonly target: string; readonly isFiltered: boolean }) {
  if (isFiltered) {
    return <EmptyView imageUri="img_prelocation_cat" titleKey="empty.title.filter_not_found" textKey="empty.text.select_other_filters" />;
  }
  const isTag = target === 'tag';
  return (
    <EmptyView
      imageUri="img_prelocation_cat"
      titleKey={isTag ? 'empty.title.no_merchant_nearby' : 'empty.title.merchant_list'}
      textKey={isTag ? 'empty.text.please_try_again_later' : 'empty.text.merchant_list'}
      buttonTextKey="empty.button.merchant_list"
      onPress={NavigationService.back}
    />
  );
}
