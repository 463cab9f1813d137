import { StyleSheet } from 'react-native';
import { CountBadge } from '@/ui/commons/CountBadge';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';

type Props = {
  readonly label?: string;
  /** How many of its choices are selected. */
  readonly numberOfSelections: number;
  /** Opens a list of choices; otherwise it is a switch. */
  readonly hasOptions?: boolean;
  readonly onPress: () => void;
};

/** A button of the sort and filter bar. */
export function FilterTag({ label, numberOfSelections, hasOptions = false, onPress }: Props) {
  const isSelected = numberOfSelections > 0;
  return (
    <Touchable
      GREY_100
      MINT_50={isSelected}
      accessibilityRole={hasOptions ? 'button' : 'switch'}
      aria-checked={hasOptions ? undefined : isSelected}
      hitSlop={6}
      onPress={onPress}
      style={[styles.tag, isSelected && styles.selected]}
    >
      <Text title4Reg GREY_600 GREY_800={isSelected}>
        {label}
      </Text>
      {hasOptions && <Icon name="Arrow" width={20} height={20} fill={ColorPalette.GREY_800} containerStyle={styles.arrow} />}
      <CountBadge count={numberOfSelections} style={styles.badge} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tag: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: ColorPalette.GREY_200,
    borderRadius: 16,
  },
  selected: { borderColor: ColorPalette.MINT_300 },
  arrow: { marginRight: -6, transform: [{ rotate: '90deg' }] },
  badge: { top: -7, right: -4 },
});
