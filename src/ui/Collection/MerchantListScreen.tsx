import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { getCurrentLocale } from '@/i18n/translate';
import type { FlashSaleData } from '@/model/home/flashSale';
import { isMerchant } from '@/model/search/collection';
import { SearchTargetType } from '@/model/search/searchTarget';
import type { RouteParams } from '@/navigation/routes';
import { useSelector } from '@/store/hooks';
import { selectNearbyStoreId } from '@/store/market/kessaMarket';
import { selectHasSortOrFilter } from '@/store/search/merchantSearchState';
import { Icon } from '@/ui/commons/Icon';
import { LoadMoreFooter } from '@/ui/commons/LoadMoreFooter';
import { RefreshControl } from '@/ui/commons/RefreshControl';
import { Screen } from '@/ui/commons/Screen';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { MerchantDishSectionItemList } from '@/ui/Merchant/grid/MerchantDishSectionItemList';
import { SortFilterBar } from '@/ui/Search/filter/SortFilterBar';
import { CollectionHeader } from './CollectionHeader';
import { EntryList } from './EntryList';
import { FlashSaleBar } from './FlashSaleBar';
import { ReferralInviteRow } from './ReferralInviteRow';
import { useMerchantList } from './useMerchantList';

const section = SearchTargetType.COLLECTION;

export function MerchantListScreen() {
  const params = useRouteParams<'MerchantList'>();
  return <MerchantList key={JSON.stringify(params)} {...params} />;
}

/** A collection, a flash sale or dishes of the in-house store: a list that the service describes by a path. */
function MerchantList({ path, param, flashSale, currentKessaMarketStoreId, isKessaMarket = false, from, pickup }: RouteParams['MerchantList']) {
  const visitedStoreId = useSelector(selectNearbyStoreId);
  const storeId = currentKessaMarketStoreId ?? (isKessaMarket ? visitedStoreId : null);
  const { items, info, isLoading, isMoreLoading, error, hasFailedMore, load, loadMore, retryMore } = useMerchantList({ path, param });
  const isFiltered = useSelector((state) => selectHasSortOrFilter(state, section));
  const [isPulled, setIsPulled] = useState(false);
  const sale = flashSale?.data;
  const isQuiet = isPulled && isLoading;

  function refresh() {
    setIsPulled(true);
    load();
  }

  const header = <CollectionHeader info={info} />;
  return (
    <Screen
      title={info?.name}
      titleView={sale && <Icon name="FlashSaleHeader" width={101} height={21} accessibilityLabel={sale.name} />}
      head={sale && <FlashSaleBar sale={sale} isOn={info?.isInPromoTime ?? sale.isInPromoTime ?? false} onEnd={load} />}
      isLoading={isLoading && !isQuiet}
      dim={items.length > 0}
      error={error}
      onRetry={load}
    >
      {storeId && items.length > 0 ? (
        <MerchantDishSectionItemList
          merchantId={storeId}
          group={{ title: info?.name ?? '', data: items.flatMap((item) => (isMerchant(item) ? [] : [item])) }}
          isKessaMarket
          hideNav
          header={header}
        />
      ) : (
        <EntryList
          entries={items}
          isLoading={isLoading}
          isFiltered={isFiltered}
          from={from}
          isPickupType={pickup}
          ListHeaderComponent={flashSale ? null : header}
          bar={<SortFilterBar section={section} onSortFilterChange={load} style={flashSale && styles.saleBar} />}
          note={
            <>
              <SaleDescription sale={sale} />
              {items.length > 0 && <ReferralInviteRow />}
            </>
          }
          refreshControl={<RefreshControl refreshing={isQuiet} onRefresh={refresh} />}
          onEndReached={loadMore}
          ListFooterComponent={<LoadMoreFooter isLoading={isMoreLoading} hasFailed={hasFailedMore} onRetry={retryMore} />}
        />
      )}
    </Screen>
  );
}

function SaleDescription({ sale }: { readonly sale?: FlashSaleData }) {
  const description = sale?.longDescription;
  const text = typeof description === 'string' ? description : description?.[getCurrentLocale()];
  return text ? (
    <Text body1Reg GREY_600 style={styles.description}>
      {text}
    </Text>
  ) : null;
}

const styles = StyleSheet.create({
  saleBar: { borderTopWidth: 4, borderTopColor: ColorPalette.ORANGE_900 },
  description: { paddingHorizontal: 16, paddingVertical: 12 },
});
