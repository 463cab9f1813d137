import type { MerchantDoc } from '@/model/merchant/merchant';
import { NavigationService } from '@/navigation/NavigationService';
import { getMerchantGroup } from '@/store/merchant/actions';
import { useMerchantGroup } from '@/store/merchant/useMerchantGroup';
import { PagedFlatList } from '@/ui/commons/list/PagedFlatList';
import { Screen } from '@/ui/commons/Screen';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { MerchantListItem } from '@/ui/Merchant/card/MerchantListItem';
import { merchantListProps } from '@/ui/Merchant/card/merchantListProps';

/** How long the list takes to close, in milliseconds. */
const CLOSING = 300;

/** The branches of a brand, the nearest first. */
export function AllBranchesModal() {
  const { merchantGroupId, merchantName } = useRouteParams<'AllBranchesModal'>();
  const { list, load } = useMerchantGroup(merchantGroupId);
  return (
    <Screen leave="Close" title={merchantName}>
      <PagedFlatList
        {...merchantListProps}
        list={list}
        load={load}
        getMore={() => getMerchantGroup.request(merchantGroupId)}
        data={list.items}
        renderItem={({ item, index }) => <MerchantListItem data={item} index={index} onPress={openBranch} />}
      />
    </Screen>
  );
}

function openBranch({ id }: MerchantDoc, index?: number) {
  NavigationService.back();
  setTimeout(() => NavigationService.navigate('Merchant', { merchantId: id, index_merchant: index }), CLOSING);
}
