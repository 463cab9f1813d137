import { useEffect, useEffectEvent } from 'react';
import { NavigationService } from '@/navigation/NavigationService';
import { selectPosition } from '@/store/address/address';
import { useDispatch, useSelector } from '@/store/hooks';
import { getKessaMarketStores } from '@/store/market/actions';
import { selectKessaMarket, selectNearbyStoreId } from '@/store/market/kessaMarket';
import { getMerchant } from '@/store/merchant/actions';
import { useMerchantVisit } from '@/store/merchant/merchantScreen';
import { useDishesGroupBy } from '@/store/merchant/merchantState';
import { EmptyView } from '@/ui/commons/EmptyView';
import { Screen } from '@/ui/commons/Screen';
import { AddressWanted } from '@/ui/Home/AddressWanted';
import { MerchantDishSectionItemList } from '@/ui/Merchant/grid/MerchantDishSectionItemList';

/** All products of one group, at the open branch or else at the nearest one. */
export function MarketShelf({ menuSectionId }: { readonly menuSectionId: string }) {
  const dispatch = useDispatch();
  const position = useSelector(selectPosition);
  const market = useSelector(selectKessaMarket);
  const storeId = useSelector(selectNearbyStoreId) ?? '';
  const visit = useMerchantVisit(storeId);
  const groups = useDishesGroupBy(storeId);
  const groupIndex = groups.findIndex(({ id }) => id === menuSectionId);

  const load = () => void dispatch(storeId ? getMerchant.request(storeId) : getKessaMarketStores.request(position));
  const begin = useEffectEvent(() => groups.length === 0 && load());
  useEffect(() => {
    if (position) begin();
  }, [position]);

  if (groupIndex >= 0) return <MerchantDishSectionItemList merchantId={storeId} groupIndex={groupIndex} isKessaMarket />;
  const error = market.error ?? visit.error;
  return (
    <Screen isLoading={position && groups.length === 0 && (market.isLoading || visit.isLoading)} error={error} onRetry={load}>
      {!position && <AddressWanted titleKey="location_null_title" />}
      {position && !market.isLoading && !visit.isLoading && (
        <EmptyView
          imageUri="img_prelocation_cat"
          titleKey={storeId ? 'empty.title.dish_search' : 'empty.title.no_merchant_nearby_kessa_market'}
          textKey="empty.text.merchant_list"
          buttonTextKey="empty.button.merchant_list"
          onPress={NavigationService.back}
        />
      )}
    </Screen>
  );
}
