import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import type { MerchantDoc } from '@/model/merchant/merchant';
import type { SubHomeType } from '@/model/search/searchTarget';
import { NavigationService } from '@/navigation/NavigationService';
import { showDishDetail } from '@/store/basket/actions';
import { useSelector, useStore } from '@/store/hooks';
import type { useSearchMerchants } from '@/store/merchant/useSearchMerchants';
import { selectNativeGrandeAds } from '@/store/order/orders';
import { DividerLine } from '@/ui/commons/DividerLine';
import { dragHidesKeyboard } from '@/ui/commons/dragHidesKeyboard';
import { basketSpace } from '@/ui/commons/layout';
import { PagedFlatList } from '@/ui/commons/list/PagedFlatList';
import { View } from '@/ui/commons/View';
import { MerchantListItem } from '@/ui/Merchant/card/MerchantListItem';
import { AllOutletView } from './AllOutletView';
import { openFoundMerchant, tellFoundDish } from './openFound';
import { SearchAds } from './SearchAds';
import { SearchDishItem } from './SearchDishItem';
import { CorrectionRow, CountRow, MoreDishesRow } from './SummaryRows';
import { createSearchRows, getSearchRowKey, type SearchRow } from './searchRows';

type ListProps = {
  readonly keyword: string;
  readonly subHomeType: SubHomeType;
  readonly isKessaMarket: boolean;
  readonly isHeaded: boolean;
  readonly hasAds: boolean;
  /** Called when a result is opened, so that the keyword can be added to the history. */
  readonly onOpen?: () => void;
  readonly empty: ReactElement;
  readonly result: ReturnType<typeof useSearchMerchants>;
};

/** The merchants that were found, each with its matching dishes. */
export function SearchMerchantResultList({ keyword, subHomeType, isKessaMarket, isHeaded, hasAds, onOpen, empty, result }: ListProps) {
  const { getState, dispatch } = useStore();
  const advertisements = useSelector(selectNativeGrandeAds)[0]?.advertisements ?? [];
  const { items, about, reload, getMore, reloadExactKeyword } = result;
  const highlightText = isHeaded ? keyword : undefined;
  const rows = createSearchRows({
    keyword,
    merchants: items,
    resultCount: about.total ?? 0,
    suggestionKeyword: items.length > 0 ? about.keyword : undefined,
    isHeaded,
    hasAds: hasAds && advertisements.length > 0,
    isKessaMarket,
  });

  function openMerchant(merchant: MerchantDoc, index = 0) {
    openFoundMerchant({ merchant, keyword, index }, subHomeType, getState());
    onOpen?.();
  }

  function openDish({ merchant, dish, logIndex }: Extract<SearchRow, { type: 'dish' }>) {
    if (isKessaMarket) {
      dispatch(showDishDetail({ merchantId: merchant.id, dishId: dish.id, item: dish, isBasket: false, isKessaMarket }));
    } else {
      NavigationService.navigate('Merchant', { merchantId: merchant.id, fromSearchDishId: dish.id });
      onOpen?.();
    }
    tellFoundDish({ merchant, keyword, index: logIndex }, dish);
  }

  function renderRow(row: SearchRow) {
    switch (row.type) {
      case 'ads':
        return <SearchAds advertisements={advertisements} />;
      case 'correction':
        return <CorrectionRow found={row.suggestionKeyword} typed={keyword} onPressTyped={reloadExactKeyword} />;
      case 'count':
        return <CountRow count={row.count} />;
      case 'empty':
        return empty;
      case 'merchant':
        return (
          <View>
            {!row.isFirst && <DividerLine type="separator" />}
            <MerchantListItem
              data={row.merchant}
              index={row.logIndex}
              isSponsored={row.merchant.isSponsored}
              highlightText={highlightText}
              onPress={openMerchant}
            />
          </View>
        );
      case 'dish':
        return (
          <SearchDishItem
            dish={row.dish}
            merchant={row.merchant}
            highlightText={highlightText}
            isKessaMarket={isKessaMarket}
            onPress={() => openDish(row)}
          />
        );
      case 'moreDishes':
        return <MoreDishesRow count={row.count} />;
      case 'branches':
        return <AllOutletView merchantGroupId={row.merchantGroupId} merchantName={row.merchant.name} count={row.count} />;
    }
  }

  return (
    <PagedFlatList
      list={result}
      load={reload}
      getMore={getMore}
      data={rows}
      keyExtractor={getSearchRowKey}
      renderItem={({ item }) => renderRow(item)}
      initialNumToRender={12}
      maxToRenderPerBatch={8}
      windowSize={9}
      keyboardShouldPersistTaps="handled"
      {...dragHidesKeyboard}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingBottom: basketSpace },
});
