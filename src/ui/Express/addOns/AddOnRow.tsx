import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { getPriceText } from '@/model/price';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = {
  readonly title: string;
  readonly fee?: number;
  readonly isOn: boolean;
  /** For the "add" or "remove" button. */
  readonly testID: string;
  readonly onToggle: () => void;
  readonly onExplain?: () => void;
  /** Called for a press on the rest of the row. */
  readonly onPress?: () => void;
  /** Stands under the title. */
  readonly children?: ReactNode;
};

/** One extra of a parcel, to be added or removed. */
export const AddOnRow = ({ title, fee, isOn, testID, onToggle, onExplain, onPress, children }: Props) => (
  <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={styles.row}>
    <View style={styles.words}>
      <View style={styles.title}>
        <Text title4Reg GREY_600 title4Med={isOn} GREY_950={isOn} style={styles.name}>
          {title}
          {fee ? (
            <Text title4Reg GREY_600 GREY_950={isOn}>
              {` (+${getPriceText(fee)})`}
            </Text>
          ) : null}
        </Text>
        {onExplain && (
          <Icon
            name="Help"
            testID={`${testID}_help`}
            accessibilityLabel={translate('icon.help')}
            fill={ColorPalette.GREY_500}
            noPadding
            hitSlop={12}
            onPress={onExplain}
          />
        )}
      </View>
      {children}
    </View>
    <Touchable testID={testID} hitSlop={12} accessibilityLabel={`${translate(isOn ? 'common.remove' : 'common.add')}: ${title}`} onPress={onToggle}>
      <Text title4Med MINT_500 RED_500={isOn}>
        {translate(isOn ? 'common.remove' : 'common.add')}
      </Text>
    </Touchable>
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  words: { flex: 1, gap: 4 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
});
