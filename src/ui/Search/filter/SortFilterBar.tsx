import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { SearchTargetType } from '@/model/search/searchTarget';
import { describeFilters } from '@/model/search/selection';
import { sendEvent } from '@/platform/vendors/analytics';
import { useSelector } from '@/store/hooks';
import { selectSortingFiltering } from '@/store/search/merchantSearchState';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { FilterSectionTag } from './FilterSectionTag';
import { SortTag } from './SortTag';

type Props = {
  readonly section: SearchTargetType;
  /** Called after the new choice is stored, so that the list can load again. */
  readonly onSortFilterChange: () => void;
  readonly style?: StyleProp<ViewStyle>;
};

/** The sorts and filters that the service offers for a list. */
export function SortFilterBar({ section, onSortFilterChange, style }: Props) {
  const { sorts, filters } = useSelector((state) => selectSortingFiltering(state, section)) ?? {};
  const hasSorts = Boolean(sorts?.data.length);
  const hasFilters = Boolean(filters?.data.length);
  if (!hasSorts && !hasFilters) return null;

  function report(type: 'sort' | 'filter', value = '') {
    onSortFilterChange();
    if (value) sendEvent('Select filter and sort by', { type, value });
  }

  return (
    <ScrollView
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={[styles.bar, style]}
      contentContainerStyle={styles.tags}
    >
      {sorts && hasSorts && <SortTag section={section} sorts={sorts} onChange={(chosen) => report('sort', chosen.find(Boolean))} />}
      {filters && hasFilters && (
        <>
          <Text title4Reg GREY_600>{`${filters.label ?? ''}: `}</Text>
          {filters.data.map((entry) => (
            <FilterSectionTag key={entry.label} section={section} entry={entry} onChange={(chosen) => report('filter', describeFilters(chosen))} />
          ))}
        </>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  bar: { flexGrow: 0, flexShrink: 0, backgroundColor: ColorPalette.WHITE, borderBottomWidth: 1, borderBottomColor: ColorPalette.GREY_200 },
  tags: { alignItems: 'center', gap: 10, paddingHorizontal: 16, paddingVertical: 12 },
});
