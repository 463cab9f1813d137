import { StyleSheet } from 'react-native';
import { getOwnText } from '@/i18n/ownText';
import type { FlashSaleData } from '@/model/home/flashSale';
import { isMerchant } from '@/model/search/collection';
import { SearchTargetType } from '@/model/search/searchTarget';
import type { RouteParams } from '@/navigation/routes';
import { useDispatch, useSelector } from '@/store/hooks';
import { selectNearbyStoreId } from '@/store/market/kessaMarket';
import { getMerchantList, getMoreMerchantList, resetMerchantList } from '@/store/search/actions';
import { selectMerchantListScreen } from '@/store/search/merchantListScreen';
import { selectHasSortOrFilter } from '@/store/search/merchantSearchState';
import { Icon } from '@/ui/commons/Icon';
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
import { useLoadAtPlace } from './useLoadAtPlace';
import { useOwnSelection } from './useOwnSelection';

const section = SearchTargetType.COLLECTION;

export function MerchantListScreen() {
  const params = useRouteParams<'MerchantList'>();
  return <MerchantList key={JSON.stringify(params)} {...params} />;
}

/** A list for which the service sends the path: a collection, a flash sale or dishes of the in-house store. */
function MerchantList({ path, param, flashSale, currentKessaMarketStoreId, isKessaMarket = false, from, pickup }: RouteParams['MerchantList']) {
  const dispatch = useDispatch();
  const visitedStoreId = useSelector(selectNearbyStoreId);
  const storeId = currentKessaMarketStoreId ?? (isKessaMarket ? visitedStoreId : null);
  const list = useSelector(selectMerchantListScreen);
  const { items, error } = list;
  const { info } = list.about;
  const load = () => void dispatch(getMerchantList.request({ path, param }));
  useOwnSelection();
  useLoadAtPlace(path, load, resetMerchantList);
  const isFiltered = useSelector((state) => selectHasSortOrFilter(state, section));
  const sale = flashSale?.data;
  const header = <CollectionHeader info={info} />;
  return (
    <Screen
      title={info?.name}
      titleView={sale && <Icon name="FlashSaleHeader" width={101} height={21} accessibilityLabel={sale.name} />}
      head={sale && <FlashSaleBar sale={sale} isOn={info?.isInPromoTime ?? sale.isInPromoTime ?? false} onEnd={load} />}
    >
      {storeId && items.length > 0 && !error ? (
        <MerchantDishSectionItemList
          merchantId={storeId}
          group={{ title: info?.name ?? '', data: items.flatMap((item) => (isMerchant(item) ? [] : [item])) }}
          isKessaMarket
          hideNav
          header={header}
        />
      ) : (
        <EntryList
          list={list}
          load={load}
          getMore={getMoreMerchantList.request}
          canPull
          header={flashSale ? null : header}
          isFiltered={isFiltered}
          from={from}
          isPickupType={pickup}
          bar={<SortFilterBar section={section} onSortFilterChange={load} style={flashSale && styles.saleBar} />}
          note={
            <>
              <SaleDescription sale={sale} />
              {items.length > 0 && <ReferralInviteRow />}
            </>
          }
        />
      )}
    </Screen>
  );
}

function SaleDescription({ sale }: { readonly sale?: FlashSaleData }) {
  const text = getOwnText(sale?.longDescription);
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
