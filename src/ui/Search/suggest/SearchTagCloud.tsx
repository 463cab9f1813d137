import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { View } from '@/ui/commons/View';

type Props = {
  readonly items: readonly string[];
  readonly onPress: (keyword: string) => void;
  /** Adds a button to each keyword that removes it. */
  readonly onClear?: (keyword: string) => void;
};

export const SearchTagCloud = ({ items, onPress, onClear }: Props) => (
  <View style={styles.cloud}>
    {items.map((keyword) => (
      <View key={keyword} GREY_100 style={styles.tag}>
        <Touchable hitSlop={ROOM} onPress={() => onPress(keyword)} style={[styles.word, onClear && styles.clearable]}>
          <Text title4Reg GREY_900 numberOfLines={1}>
            {keyword}
          </Text>
        </Touchable>
        {onClear && (
          <Icon
            name="TagClear"
            noPadding
            hitSlop={ROOM}
            accessibilityLabel={`${translate('common.clear')} ${keyword}`}
            testID="clear_tag"
            onPress={() => onClear(keyword)}
            containerStyle={styles.clear}
          />
        )}
      </View>
    ))}
  </View>
);

const HEIGHT = 36;
const GAP = 8;
/** Each keyword is as easy to hit as can be: up to half-way to the next. */
const ROOM = GAP / 2;

const styles = StyleSheet.create({
  cloud: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  tag: { maxWidth: '100%', flexDirection: 'row', borderRadius: HEIGHT / 2 },
  word: { height: HEIGHT, flexShrink: 1, justifyContent: 'center', paddingHorizontal: 14 },
  clearable: { paddingRight: 4 },
  clear: { width: HEIGHT, height: HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
