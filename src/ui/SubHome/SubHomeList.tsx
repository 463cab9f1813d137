import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { DynamicHomeData, DynamicSectionModel } from '@/model/home/dynamicSection';
import { SubHomeType } from '@/model/search/searchTarget';
import { NavigationService } from '@/navigation/NavigationService';
import { getMoreSubHome } from '@/store/home/actions';
import { selectSubHomeScreen } from '@/store/home/subHomeScreen';
import { useDispatch, useSelector } from '@/store/hooks';
import { LongList } from '@/ui/commons/list/LongList';
import { NcrUserInteractionManager } from '@/ui/commons/Ncr/NcrUserInteractionManager';
import { View } from '@/ui/commons/View';
import { dropClosedItems } from '@/ui/Home/list/dropClosedItems';
import { HomeSection } from '@/ui/Home/list/HomeSection';
import { ListEnd } from '@/ui/Home/list/ListEnd';
import { HomeSearchBar } from '@/ui/Home/sections/HomeSearchBar';

type Props = { readonly data: DynamicHomeData; readonly subHomeType: string };
type Row = { readonly key: string; readonly section?: DynamicSectionModel };

/** Rows are asked for before anybody sees the end. */
const ROWS_AHEAD = 6;

/** The way to the search, and below it the sections of one service. */
export function SubHomeList({ data, subHomeType }: Props) {
  const dispatch = useDispatch();
  const { bottom } = useSafeAreaInsets();
  const { isLoadingMore, moreError } = useSelector((state) => selectSubHomeScreen(state));
  const { dynamicSections, merchantSection, search } = data;
  if (dynamicSections.length === 0) return null;

  const hasMore = merchantSection.page < merchantSection.pages;
  const loadMore = () => void dispatch(getMoreSubHome.request());
  const rows: readonly Row[] = [
    { key: 'search' },
    ...dynamicSections.map(dropClosedItems).map((section, index) => ({ key: section.globalId ?? `item_${index}`, section })),
    { key: 'end' },
  ];
  const openSearch = () => NavigationService.navigate('SearchMerchant', { searchParams: search, subHomeType: toSearchType(subHomeType) });

  return (
    <View GREY_200 style={styles.area}>
      <LongList
        rows={rows}
        getKey={({ key }) => key}
        getType={({ key, section }) => (section ? (section.appearance ?? '') : key)}
        estimateSize={() => 150}
        renderRow={({ key, section }) => {
          if (section) return <HomeSection section={section} isSubHome />;
          if (key === 'search') return <HomeSearchBar isSubHome onOpenSearch={openSearch} />;
          return <ListEnd hasMore={hasMore} hasFailed={moreError !== null} onRetry={loadMore} />;
        }}
        onRowsInView={(_, last) => {
          NcrUserInteractionManager.onScroll();
          if (hasMore && !isLoadingMore && !moreError && last >= rows.length - ROWS_AHEAD) loadMore();
        }}
        contentContainerStyle={{ paddingBottom: bottom }}
      />
    </View>
  );
}

/** Services without a search of their own search everywhere. */
const toSearchType = (type: string) => Object.values(SubHomeType).find((known) => known === type);

const styles = StyleSheet.create({
  area: { flex: 1 },
});
