import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import type { DishRecord } from '@/model/merchant/dish';
import type { MerchantDoc } from '@/model/merchant/merchant';
import { type CollectionEntry, getMerchantIdOfDish, isMerchant } from '@/model/search/collection';
import { NavigationService } from '@/navigation/NavigationService';
import { selectDishRoute } from '@/store/app/remoteConfigs';
import { useStore } from '@/store/hooks';
import type { PagedList } from '@/store/pagedList';
import { DividerLine } from '@/ui/commons/DividerLine';
import { basketSpace } from '@/ui/commons/layout';
import { PagedFlatList } from '@/ui/commons/list/PagedFlatList';
import type { Pages } from '@/ui/commons/list/usePages';
import { View } from '@/ui/commons/View';
import { MerchantListItem } from '@/ui/Merchant/card/MerchantListItem';
import { MerchantDishRow } from '@/ui/Merchant/dish/MerchantDishRow';
import { NothingFound } from '@/ui/Search/result/NothingFound';
import { RecommendMerchantSection } from './RecommendMerchantSection';
import { useRecommendations } from './useRecommendations';

type Row =
  | { readonly type: 'bar' | 'note' | 'empty' }
  | { readonly type: 'recommended'; readonly merchantId: string }
  | { readonly type: 'entry'; readonly entry: CollectionEntry; readonly index: number };

type Props = Omit<Pages, 'list'> & {
  readonly list: PagedList<CollectionEntry, unknown>;
  readonly canPull?: boolean;
  readonly header?: ReactElement | null;
  /** The customer has set filters, which an empty list should mention. */
  readonly isFiltered: boolean;
  /** The sorts and filters, which stay at the top while the list scrolls. */
  readonly bar: ReactElement;
  /** Shown between the bar and the first entry. */
  readonly note?: ReactElement | null;
  /** The section of home that has opened the list. For some sections it also recommends similar merchants. */
  readonly from?: string | null;
  readonly isPickupType?: boolean;
};

/** The sections of home whose lists recommend merchants. */
const recommending: readonly unknown[] = ['iconSection', 'collectionSection'];

const getKey = (row: Row) => (row.type === 'entry' ? `entry ${row.entry.id}` : row.type);

/** The entries of a collection: merchants, or dishes. */
export function EntryList({ header, isFiltered, bar, note = null, from, isPickupType, ...pages }: Props) {
  const { getState } = useStore();
  const { merchantId, merchants, recommend } = useRecommendations(recommending.includes(from));
  const { items, isLoading } = pages.list;
  const isEmpty = items.length === 0;

  const rows: Row[] = isEmpty && !isFiltered ? [] : [{ type: 'bar' }, { type: 'note' }];
  items.forEach((entry, index) => {
    rows.push({ type: 'entry', entry, index });
    if (entry.id === merchantId && merchants.length > 0) rows.push({ type: 'recommended', merchantId });
  });
  if (isEmpty && !isLoading) rows.push({ type: 'empty' });

  function openMerchant({ id }: MerchantDoc, index?: number) {
    NavigationService.navigate('Merchant', { merchantId: id, index_merchant: index, from_section: 'collection', isPickupType });
    recommend(id);
  }

  function openDish(dish: DishRecord) {
    const owner = getMerchantIdOfDish(dish);
    if (!owner) return;
    const route = selectDishRoute(getState());
    NavigationService.navigate(route, { merchantId: owner, dishId: dish.id, item: dish, isBasket: false });
  }

  function renderRow(row: Row) {
    switch (row.type) {
      case 'bar':
        return bar;
      case 'note':
        return note;
      case 'recommended':
        return <RecommendMerchantSection key={row.merchantId} selectedMerchantId={row.merchantId} merchants={merchants} />;
      case 'empty':
        return <NothingFound isFiltered={isFiltered} onLeave={() => NavigationService.navigate('Home')} />;
      case 'entry':
        if (!isMerchant(row.entry)) return <MerchantDishRow item={row.entry} onPressItem={openDish} />;
        return (
          <View>
            {row.index > 0 && <DividerLine type="separator" />}
            <MerchantListItem data={row.entry} index={row.index} isSponsored={row.entry.isSponsored} onPress={openMerchant} />
          </View>
        );
    }
  }

  return (
    <PagedFlatList
      {...pages}
      dim
      data={rows}
      keyExtractor={getKey}
      renderItem={({ item }) => renderRow(item)}
      ListHeaderComponent={header}
      stickyHeaderIndices={rows[0]?.type === 'bar' ? [header ? 1 : 0] : undefined}
      initialNumToRender={8}
      maxToRenderPerBatch={6}
      windowSize={7}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingBottom: basketSpace },
});
