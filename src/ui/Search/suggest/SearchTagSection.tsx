import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { SubHomeType } from '@/model/search/searchTarget';
import { useDispatch } from '@/store/hooks';
import { clearAllSearchMerchantHistory, removeSearchMerchantHistory } from '@/store/search/actions';
import { useSearchLocalHistory } from '@/store/search/merchantSearchState';
import { useHideShortcuts } from '@/ui/Basket/shortcut/useHideShortcuts';
import { SectionSeparator } from '@/ui/commons/SectionSeparator';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { View } from '@/ui/commons/View';
import { SearchTagCloud } from './SearchTagCloud';

/** How many keywords of the history are shown before the customer types. */
const SHOWN_KEYWORDS = 6;

type Props = {
  readonly subHomeType: SubHomeType;
  /** Popular keywords. */
  readonly suggestions: readonly string[];
  readonly onPressHistory: (keyword: string) => void;
  readonly onPressSuggestion: (keyword: string) => void;
};

/** The search history and popular keywords, shown before the customer types. */
export function SearchTagSection({ subHomeType, suggestions, onPressHistory, onPressSuggestion }: Props) {
  const dispatch = useDispatch();
  useHideShortcuts();
  const history = useSearchLocalHistory(subHomeType).slice(0, SHOWN_KEYWORDS);
  return (
    <View>
      {history.length > 0 && (
        <>
          <View style={styles.block}>
            <View style={styles.head}>
              <Text title3Med GREY_950 role="heading" style={styles.title}>
                {translate('search_history_title')}
              </Text>
              <Touchable hitSlop={10} onPress={() => dispatch(clearAllSearchMerchantHistory(subHomeType))}>
                <Text title4Med MINT_500>
                  {translate('search_clear_button')}
                </Text>
              </Touchable>
            </View>
            <SearchTagCloud
              items={history}
              onPress={onPressHistory}
              onClear={(keyword) => dispatch(removeSearchMerchantHistory({ keyword, subHomeType }))}
            />
          </View>
          <SectionSeparator />
        </>
      )}
      {suggestions.length > 0 && (
        <View style={styles.block}>
          <Text title3Med GREY_950 role="heading">
            {translate('search_suggestion_title')}
          </Text>
          <SearchTagCloud items={suggestions} onPress={onPressSuggestion} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12, paddingHorizontal: 16, paddingVertical: 16 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  title: { flex: 1 },
});
