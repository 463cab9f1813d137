import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '@/i18n/translate';
import type { DynamicSectionModel } from '@/model/home/dynamicSection';
import { SubHomeType } from '@/model/search/searchTarget';
import { NavigationService } from '@/navigation/NavigationService';
import { getMoreSubHome } from '@/store/home/actions';
import type { selectSubHome } from '@/store/home/subHomeScreen';
import { LongList } from '@/ui/commons/list/LongList';
import { usePages } from '@/ui/commons/list/usePages';
import { NcrUserInteractionManager } from '@/ui/commons/Ncr/NcrUserInteractionManager';
import { View } from '@/ui/commons/View';
import { dropClosedItems } from '@/ui/Home/list/dropClosedItems';
import { HomeSection } from '@/ui/Home/list/HomeSection';
import { HomeSearchBar } from '@/ui/Home/sections/HomeSearchBar';

type Props = { readonly home: ReturnType<typeof selectSubHome>; readonly load: () => void; readonly subHomeType: string };
type Row = { readonly key: string; readonly section?: DynamicSectionModel };

/** Rows are asked for before anybody sees the end. */
const ROWS_AHEAD = 6;

/** The way to the search, and below it the sections of one service. */
export function SubHomeList({ home, load, subHomeType }: Props) {
  const { bottom } = useSafeAreaInsets();
  const { items, about } = home;
  const { end, onEndNear } = usePages({ list: home, load, getMore: getMoreSubHome.request, lastWords: translate('empty.text.empty_load_more') });
  if (items.length === 0) return null;

  const rows: readonly Row[] = [
    { key: 'search' },
    ...items.map(dropClosedItems).map((section, index) => ({ key: section.globalId ?? `item_${index}`, section })),
    { key: 'end' },
  ];
  const openSearch = () => NavigationService.navigate('SearchMerchant', { searchParams: about.search, subHomeType: toSearchType(subHomeType) });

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
          return end;
        }}
        onRowsInView={(_, last) => {
          NcrUserInteractionManager.onScroll();
          if (last >= rows.length - ROWS_AHEAD) onEndNear();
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
