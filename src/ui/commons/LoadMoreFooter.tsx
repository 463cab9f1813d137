import { ActivityIndicator, StyleSheet } from 'react-native';
import { ColorPalette } from './theme';
import { View } from './View';

/** Ends a list that comes in pages: it keeps its place, and turns while the next page is on its way. */
export const LoadMoreFooter = ({ isLoading }: { readonly isLoading: boolean }) => (
  <View style={styles.footer}>{isLoading && <ActivityIndicator color={ColorPalette.GREY_400} />}</View>
);

const styles = StyleSheet.create({
  footer: { width: '100%', height: 40, alignItems: 'center', justifyContent: 'center' },
});
