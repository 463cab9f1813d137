import { StyleSheet } from 'react-native';
import { ColorPalette } from '@/ui/commons/theme';

export const optionStyles = StyleSheet.create({
  row: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 10 },
  line: { borderBottomWidth: 1, borderBottomColor: ColorPalette.BLACK_BORDER_RGB2 },
});
