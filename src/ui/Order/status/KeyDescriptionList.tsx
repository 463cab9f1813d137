import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { Tooltip } from '@/ui/commons/tooltip/Tooltip';
import { View } from '@/ui/commons/View';

type Row = {
  readonly title: string;
  readonly description: string;
  readonly testId: string;
  /** Adds a button that explains the delivery fees. */
  readonly tooltip?: string;
};

type Props = {
  readonly items: readonly Row[];
  /** Keeps the titles in a narrow column. */
  readonly left?: boolean;
  readonly centerV?: boolean;
};

/** A list of titles with values, which can be selected and copied. A title without a value is left out. */
export const KeyDescriptionList = ({ items, left = false, centerV = true }: Props) => (
  <View style={styles.list}>
    {items
      .filter(({ description }) => description)
      .map(({ title, description, testId, tooltip }) => (
        <View key={title} style={[styles.row, centerV && styles.centred]}>
          <View style={[styles.title, left && styles.narrow]}>
            <Text captionReg GREY_600>
              {title}
            </Text>
            {tooltip ? (
              <Tooltip tooltipText={translate('order_fee_description')}>
                <Icon name="Help" width={15} height={15} fill={ColorPalette.GREY_500} accessibilityLabel={translate('icon.help')} />
              </Tooltip>
            ) : null}
          </View>
          <Text captionReg GREY_700 selectable style={styles.description} testID={testId}>
            {description}
          </Text>
        </View>
      ))}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: 12, paddingHorizontal: 16 },
  row: { flexDirection: 'row', gap: 8 },
  centred: { alignItems: 'center' },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 3 },
  narrow: { flex: 3 },
  description: { flex: 7 },
});
