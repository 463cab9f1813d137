import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '@/i18n/translate';
import { SubHomeType } from '@/model/search/searchTarget';
import { NavigationService } from '@/navigation/NavigationService';
import { getMoreSubHome } from '@/store/home/actions';
import type { selectSubHome } from '@/store/home/subHomeScreen';
import { LongList } from '@/ui/commons/list/LongList';
import { usePages } from '@/ui/commons/list/usePages';
import { NcrUserInteractionManager } from '@/ui/commons/Ncr/NcrUserInteractionManager';
import { View } from '@/ui/commons/View';
import { estimateHeight } from '@/ui/Home/list/estimateHeight';
import { HomeSection } from '@/ui/Home/list/HomeSection';
import { HomeSearchBar } from '@/ui/Home/sections/HomeSearchBar';

type Props = { readonly home: ReturnType<typeof selectSubHome>; readonly load: () => void; readonly subHomeType: string };

/** How many rows before the end the next page is loaded, so that the customer doesn't have to wait. */
const ROWS_AHEAD = 6;
const SEARCH_HEIGHT = 56;

/** The search bar and the sections of one service. */
export function SubHomeList({ home, load, subHomeType }: Props) {
  const { bottom } = useSafeAreaInsets();
  const { items, about } = home;
  const { end, onEndNear } = usePages({ list: home, load, getMore: getMoreSubHome.request, lastWords: translate('empty.text.empty_load_more') });
  if (items.length === 0) return null;

  /** The first row is the search bar. */
  const rows = [null, ...items];
  const openSearch = () => NavigationService.navigate('SearchMerchant', { searchParams: about.search, subHomeType: toSearchType(subHomeType) });

  return (
    <View GREY_200 style={styles.area}>
      <LongList
        rows={rows}
        getKey={(section, index) => section?.globalId ?? `item_${index}`}
        getType={(section) => (section ? (section.appearance ?? '') : 'search')}
        estimateSize={(section) => (section ? estimateHeight(section) : SEARCH_HEIGHT)}
        renderRow={(section) => (section ? <HomeSection section={section} isSubHome /> : <HomeSearchBar isSubHome onOpenSearch={openSearch} />)}
        footer={end}
        onRowsInView={(_, last) => {
          NcrUserInteractionManager.onScroll();
          if (last >= rows.length - ROWS_AHEAD) onEndNear();
        }}
        contentContainerStyle={{ paddingBottom: bottom }}
      />
    </View>
  );
}

/** Services without a search of their own search in all of them. */
const toSearchType = (type: string) => Object.values(SubHomeType).find((known) => known === type);

const styles = StyleSheet.create({
  area: { flex: 1 },
});
