import { ActivityIndicator, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ColorPalette } from './theme';
import { View } from './View';

/** A spinner in the middle of whatever it fills. */
export function LoadingIndicator({ style }: { readonly style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.area, style]}>
      <ActivityIndicator size="large" color={ColorPalette.MINT_400} />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
