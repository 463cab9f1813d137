import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { DataTouchable } from '@/ui/commons/DataTouchable';
import { Icon } from '@/ui/commons/Icon';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = { readonly onPress: () => void; readonly height?: number; readonly children: ReactNode };

/** An order in a list: a press opens it. */
export const OrderRow = ({ onPress, height, children }: Props) => (
  <DataTouchable onPress={onPress} testID="order_history_item" style={[styles.row, { height }]}>
    <View style={styles.words}>{children}</View>
    <Icon name="Arrow" fill={ColorPalette.GREY_400} testID="arrow_icon" />
  </DataTouchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', padding: 16 },
  words: { flex: 1, gap: 10 },
});
