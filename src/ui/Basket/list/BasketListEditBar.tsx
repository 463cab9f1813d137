import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '@/i18n/translate';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette, Shadows } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = {
  readonly numberSelectedCarts: number;
  readonly isSelectedAll: boolean;
  readonly onSelectAll: () => void;
  readonly onClear: () => void;
  readonly onHeightChanged: (height: number) => void;
};

/** Shown below the list while the customer selects baskets to delete. */
export function BasketListEditBar({ numberSelectedCarts, isSelectedAll, onSelectAll, onClear, onHeightChanged }: Props) {
  const { bottom } = useSafeAreaInsets();
  const count = numberSelectedCarts > 0 ? ` (${numberSelectedCarts})` : '';
  return (
    <View WHITE onLayout={({ nativeEvent }) => onHeightChanged(nativeEvent.layout.height)} style={[styles.bar, { paddingBottom: bottom + 16 }]}>
      <Touchable accessibilityRole="checkbox" aria-checked={isSelectedAll} hitSlop={8} onPress={onSelectAll} style={styles.all}>
        <Checkbox isChecked={isSelectedAll} />
        <Text title3Reg GREY_900>
          {translate('basket_list.button_label.select_all')}
        </Text>
      </Touchable>
      <AnimatedButton
        text={translate('common.clear') + count}
        disabled={numberSelectedCarts === 0}
        defaultBackgroundColor={ColorPalette.RED_400}
        onPress={onClear}
        containerStyle={styles.clear}
      />
    </View>
  );
}

export const Checkbox = ({ isChecked }: { readonly isChecked: boolean }) => (
  <Icon
    name={isChecked ? 'CheckBoxSelected' : 'CheckBoxUnselected'}
    width={24}
    height={24}
    fill={isChecked ? ColorPalette.MINT_500 : ColorPalette.GREY_300}
  />
);

const styles = StyleSheet.create({
  bar: {
    ...Shadows.black06Top,
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingTop: 12,
  },
  all: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  clear: { minWidth: 140 },
});
