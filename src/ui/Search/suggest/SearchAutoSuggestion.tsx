import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { SubHomeType } from '@/model/search/searchTarget';
import type { SuggestionItem } from '@/model/search/suggestions';
import { sendEvent } from '@/platform/vendors/analytics';
import { useDispatch, useSelector } from '@/store/hooks';
import { selectIsSuggestionAnswered } from '@/store/merchant/merchantScreen';
import { removeSearchMerchantHistory } from '@/store/search/actions';
import { useHideShortcuts } from '@/ui/Basket/shortcut/useHideShortcuts';
import { dragHidesKeyboard } from '@/ui/commons/dragHidesKeyboard';
import { FlatList } from '@/ui/commons/list/FlatList';
import { SearchItem } from './SearchItem';
import { SearchRow } from './SearchRow';
import { useSuggestions } from './useSuggestions';

type Props = {
  /** The typed text. */
  readonly keyword: string;
  /** The customer has stopped typing for a moment. */
  readonly isPausing: boolean;
  readonly subHomeType: SubHomeType;
  /** The kind of merchant for which to suggest. */
  readonly type?: string;
  /** The answer for the last typed letter takes long, so a spinner is shown. */
  readonly isSlow: boolean;
  readonly onPressItem: (item: SuggestionItem) => void;
  /** Searches for the typed text itself, which is offered when no suggestion fits. */
  readonly onSubmit: () => void;
  readonly onRetrieveSuggestion: (keyword: string) => void;
};

/** Suggestions while the customer types. */
export function SearchAutoSuggestion({ keyword, isPausing, subHomeType, type, isSlow, onPressItem, onSubmit, onRetrieveSuggestion }: Props) {
  const dispatch = useDispatch();
  const items = useSuggestions(keyword, isPausing, subHomeType, type);
  const isAnswered = useSelector((state) => selectIsSuggestionAnswered(state, keyword));
  useHideShortcuts();

  function pressRightIcon(item: SuggestionItem) {
    if (item.type === 'history') return void dispatch(removeSearchMerchantHistory({ keyword: item.title, subHomeType }));
    sendEvent('AutoCompleteArrowClick', { keyword, service: subHomeType, searchPress: item.title });
    onRetrieveSuggestion(item.title);
  }

  return (
    <FlatList
      data={items}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <SearchItem item={item} keyword={keyword} onPressItem={onPressItem} onPressRightIcon={pressRightIcon} />}
      ListEmptyComponent={
        isAnswered ? (
          <SearchRow icon="Search" onPress={onSubmit}>
            {translate('search_for', { keyword })}
          </SearchRow>
        ) : null
      }
      initialNumToRender={12}
      keyboardShouldPersistTaps="handled"
      {...dragHidesKeyboard}
      style={[styles.list, isSlow && styles.waiting]}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  waiting: { opacity: 0.55 },
  content: { paddingVertical: 4 },
});
