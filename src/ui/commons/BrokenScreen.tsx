import { StyleSheet } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { CustomNavigationBar } from './CustomNavigationBar';
import { ErrorView } from './ErrorView';
import { LeaveButton } from './LeaveButton';
import { View } from './View';

type Props = {
  /** False where the screen's own bar is still shown. */
  readonly hasBar?: boolean;
  readonly onRetry: () => void;
};

/** Replaces a screen that can't be drawn because of an error. */
export const BrokenScreen = ({ hasBar = true, onRetry }: Props) => (
  <View WHITE style={styles.screen}>
    {hasBar && <CustomNavigationBar leftButton={NavigationService.canGoBack() && <LeaveButton />} />}
    <ErrorView onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
});
