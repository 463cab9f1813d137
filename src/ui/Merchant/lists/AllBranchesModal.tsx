import type { MerchantDoc } from '@/model/merchant/merchant';
import { NavigationService } from '@/navigation/NavigationService';
import { useMerchantGroup } from '@/store/merchant/useMerchantGroup';
import { LoadMoreFooter } from '@/ui/commons/LoadMoreFooter';
import { Screen } from '@/ui/commons/Screen';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { MerchantList } from '@/ui/Merchant/card/MerchantList';
import { MerchantListItem } from '@/ui/Merchant/card/MerchantListItem';

/** How long the list takes to go, in milliseconds. */
const CLOSING = 300;

/** The branches of a brand, the nearest first. */
export function AllBranchesModal() {
  const { merchantGroupId, merchantName } = useRouteParams<'AllBranchesModal'>();
  const { merchants, isLoading, error, load, onLoadMore } = useMerchantGroup(merchantGroupId);
  const isEmpty = merchants.length === 0;
  return (
    <Screen leave="Close" title={merchantName} isLoading={isLoading && isEmpty} error={isEmpty ? error : null} onRetry={load}>
      <MerchantList
        data={merchants}
        renderItem={({ item, index }) => <MerchantListItem data={item} index={index} onPress={openBranch} />}
        ListFooterComponent={<LoadMoreFooter isLoading={isLoading && !isEmpty} />}
        onEndReachedThreshold={0.5}
        onEndReached={onLoadMore}
      />
    </Screen>
  );
}

function openBranch({ id }: MerchantDoc, index?: number) {
  NavigationService.back();
  setTimeout(() => NavigationService.navigate('Merchant', { merchantId: id, index_merchant: index }), CLOSING);
}
