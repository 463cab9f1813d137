import { StyleSheet, type ViewProps } from 'react-native';
import { ColorPalette } from './theme';
import { View } from './View';

type Props = ViewProps & { readonly type?: 'hairline' | 'normal' | 'thick' | 'separator' | 'inset' };

export const DividerLine = ({ type = 'normal', style, ...properties }: Props) => <View {...properties} style={[styles.line, styles[type], style]} />;

const styles = StyleSheet.create({
  line: { width: '100%', borderColor: ColorPalette.BLACK },
  hairline: { borderBottomWidth: StyleSheet.hairlineWidth, opacity: 0.08 },
  normal: { borderBottomWidth: 1, opacity: 0.16 },
  thick: { borderTopWidth: 1, borderTopColor: '#e5e8f0', borderBottomWidth: 7, borderBottomColor: ColorPalette.GREY_180 },
  separator: { borderBottomWidth: 1, borderColor: ColorPalette.GREY_200 },
  inset: { width: 'auto', marginHorizontal: 16, borderBottomWidth: 1, borderColor: ColorPalette.GREY_200 },
});
