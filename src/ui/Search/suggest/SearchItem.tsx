import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { SuggestionItem } from '@/model/search/suggestions';
import { Icon } from '@/ui/commons/Icon';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { KeywordHighlighter } from '@/ui/Merchant/card/KeywordHighlighter';
import { capitalizeFirstLetter } from '@/utils/text';
import { SearchRow } from './SearchRow';

type Props = {
  readonly item: SuggestionItem;
  readonly keyword: string;
  readonly onPressItem: (item: SuggestionItem) => void;
  readonly onPressRightIcon: (item: SuggestionItem) => void;
};

/** A suggested keyword. The part that was typed already is grey. */
export function SearchItem({ item, keyword, onPressItem, onPressRightIcon }: Props) {
  const isHistory = item.type === 'history';
  return (
    <View style={styles.row}>
      <SearchRow icon={isHistory ? 'Clock' : 'Search'} onPress={() => onPressItem(item)}>
        <KeywordHighlighter textToHighlight={capitalizeFirstLetter(item.title)} searchWords={keyword.split(' ')} highlightStyle={styles.typed} />
      </SearchRow>
      <Icon
        name={isHistory ? 'Close' : 'Union'}
        width={12}
        height={12}
        fill={ColorPalette.GREY_400}
        accessibilityLabel={`${translate(isHistory ? 'common.clear' : 'icon.search')} ${item.title}`}
        testID={isHistory ? 'remove_keyword' : 'take_keyword'}
        onPress={() => onPressRightIcon(item)}
        containerStyle={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  typed: { color: ColorPalette.GREY_500 },
  button: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
