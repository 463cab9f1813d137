import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { RouteName } from '@/navigation/routes';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { testProps } from '@/ui/commons/testProps';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = {
  readonly title: string;
  readonly amount: string;
  readonly from: RouteName;
  /** Shown after the title. */
  readonly children?: ReactNode;
  readonly isDiscount?: boolean;
  /** Makes the title a button that explains the row. */
  readonly onExplain?: () => void;
};

/** Left out when its amount isn't known. */
export function BillRow({ title, amount, from, children, isDiscount, onExplain }: Props) {
  if (!amount) return null;
  const label = (
    <>
      <Text body1Reg GREY_700 ORANGE_900={isDiscount} numberOfLines={isDiscount ? 1 : undefined} style={styles.title} {...testProps(from, title)}>
        {title}
      </Text>
      {children}
      {onExplain && (
        <Icon name="Help" width={15} height={15} fill={ColorPalette.GREY_500} containerStyle={styles.help} {...testProps(from, 'help_icon')} />
      )}
    </>
  );
  return (
    <View style={styles.row}>
      {onExplain ? (
        <Touchable hitSlop={12} onPress={onExplain} style={styles.label}>
          {label}
        </Touchable>
      ) : (
        <View style={styles.label}>{label}</View>
      )}
      <Text body1Reg GREY_950 ORANGE_900={isDiscount} style={styles.amount} {...testProps(from, amount)}>
        {amount}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 20 },
  label: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  help: { marginLeft: 4 },
  title: { flexShrink: 1 },
  amount: { marginLeft: 8, textAlign: 'right' },
});
