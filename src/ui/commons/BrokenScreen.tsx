import { StyleSheet } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { CustomNavigationBar } from './CustomNavigationBar';
import { ErrorView } from './ErrorView';
import { LeaveButton } from './LeaveButton';
import { View } from './View';

/** Replaces a screen that can't be drawn because of an error. */
export const BrokenScreen = ({ onRetry }: { readonly onRetry: () => void }) => (
  <View WHITE style={styles.screen}>
    <CustomNavigationBar leftButton={NavigationService.canGoBack() && <LeaveButton />} />
    <ErrorView onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
});
