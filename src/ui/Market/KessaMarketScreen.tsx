import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getNextOpening, isBranchClosed } from '@/model/market/branch';
import type { MarketHome } from '@/model/market/marketHome';
import { NavigationService } from '@/navigation/NavigationService';
import { selectPosition } from '@/store/address/address';
import { addBaskets } from '@/store/basket/actions';
import { useDispatch, useSelector } from '@/store/hooks';
import { getKessaMarket, getKessaMarketStores } from '@/store/market/actions';
import { selectKessaMarket, selectKessaMarketCurrentStore } from '@/store/market/kessaMarket';
import { CartToast } from '@/ui/Basket/CartToast';
import { EmptyView } from '@/ui/commons/EmptyView';
import { Screen } from '@/ui/commons/Screen';
import { useNow } from '@/ui/commons/useNow';
import { View } from '@/ui/commons/View';
import { AddressWanted } from '@/ui/Home/AddressWanted';
import { DeliveryAddressHeader } from '@/ui/Home/DeliveryAddressHeader';
import { SectionList } from '@/ui/Home/list/SectionList';
import { BranchSelectHeader } from './BranchSelectHeader';
import { ClosedStoreNotice } from './ClosedStoreNotice';
import { MarketRowView } from './MarketRowView';
import { createMarketRows } from './marketRows';

/** The in-house store: the branch nearest to the delivery address, or another one that the customer chooses. */
export function KessaMarketScreen() {
  const dispatch = useDispatch();
  const { isLoading, error, stores, currentStoreId, home, failedStoreId } = useSelector(selectKessaMarket);
  const hasPosition = useSelector(selectPosition) !== undefined;
  const search = useStoreSearch();
  const retry = () => (failedStoreId ? void dispatch(getKessaMarket.request(failedStoreId)) : search());
  useSavedBaskets(currentStoreId);

  return (
    <Screen bar={<BranchSelectHeader />} head={<DeliveryAddressHeader />} isLoading={hasPosition && isLoading} error={error} onRetry={retry}>
      {!hasPosition && <AddressWanted titleKey="location_null_title" />}
      {hasPosition && !isLoading && stores.length === 0 && (
        <EmptyView imageUri="img_prelocation_cat" textKey="empty.title.no_merchant_nearby_kessa_market" />
      )}
      {hasPosition && !isLoading && currentStoreId && home && <OpenBranch key={currentStoreId} storeId={currentStoreId} home={home} />}
    </Screen>
  );
}

/** Searches for branches when the screen opens, and after each change of the delivery address. */
function useStoreSearch() {
  const dispatch = useDispatch();
  const position = useSelector(selectPosition);
  const isFocused = useIsFocused();
  const searched = useRef<typeof position | null>(null);
  const search = () => {
    if (!position) return;
    searched.current = position;
    dispatch(getKessaMarketStores.request(position));
  };
  const follow = useEffectEvent(() => position !== searched.current && search());
  // biome-ignore lint/correctness/useExhaustiveDependencies: another address can have other branches.
  useEffect(() => {
    if (isFocused) follow();
  }, [isFocused, position]);
  return search;
}

/** Saves the basket when the customer leaves the branch or the screen. */
function useSavedBaskets(storeId: string | null) {
  const dispatch = useDispatch();
  useEffect(() => {
    if (storeId) return () => void dispatch(addBaskets.request(storeId));
  }, [dispatch, storeId]);
}

/** The home of a branch, with the basket below. */
function OpenBranch({ storeId, home }: { readonly storeId: string; readonly home: MarketHome }) {
  const now = useNow();
  const [coveredHeight, setCoveredHeight] = useState(0);
  const branch = useSelector(selectKessaMarketCurrentStore);
  const isClosed = branch && isBranchClosed(branch, now);
  return (
    <>
      <SectionList
        rows={createMarketRows(home)}
        getKey={(_, index) => `item_${index}`}
        getType={({ type }) => type}
        estimateSize={() => 250}
        renderRow={(row) => <MarketRowView row={row} storeId={storeId} />}
        footer={<View style={{ height: coveredHeight }} />}
        currentKessaMarketStoreId={storeId}
        notice={isClosed && <ClosedStoreNotice openAt={getNextOpening(branch, now)} />}
      />
      <CartToast
        merchantId={storeId}
        onCheckOut={() => NavigationService.navigate('Basket', { merchantId: storeId })}
        onHeightChanged={setCoveredHeight}
      />
    </>
  );
}
