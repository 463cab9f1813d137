import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { SuggestionItem } from '@/model/search/suggestions';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { KeywordHighlighter } from '@/ui/Merchant/card/KeywordHighlighter';
import { capitalizeFirstLetter } from '@/utils/text';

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
      <Touchable onPress={() => onPressItem(item)} style={styles.keyword}>
        <Icon name={isHistory ? 'Clock' : 'Search'} width={18} height={18} fill={ColorPalette.GREY_400} />
        <Text title3Reg GREY_950 numberOfLines={2} style={styles.title}>
          <KeywordHighlighter textToHighlight={capitalizeFirstLetter(item.title)} searchWords={keyword.split(' ')} highlightStyle={styles.typed} />
        </Text>
      </Touchable>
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
  keyword: { flex: 1, minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 12, paddingLeft: 16, paddingVertical: 8 },
  title: { flex: 1 },
  typed: { color: ColorPalette.GREY_500 },
  button: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
