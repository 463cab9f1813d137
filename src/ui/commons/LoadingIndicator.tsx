import { ActivityIndicator, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ColorPalette } from './theme';
import { View } from './View';

type Props = { readonly color?: string; readonly style?: StyleProp<ViewStyle> };

/** A spinner in the middle of its place. */
export function LoadingIndicator({ color = ColorPalette.MINT_400, style }: Props) {
  return (
    <View style={[styles.area, style]}>
      <ActivityIndicator size="large" color={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
