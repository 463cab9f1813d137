import { StyleSheet } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { CustomNavigationBar } from './CustomNavigationBar';
import { ErrorView } from './ErrorView';
import { LeaveButton } from './LeaveButton';
import { View } from './View';

type Props = {
  /** The screen's own bar is gone with it. */
  readonly hasBar?: boolean;
  readonly onRetry: () => void;
};

/** Stands in the place of a screen that can't be drawn. */
export const BrokenScreen = ({ hasBar = true, onRetry }: Props) => (
  <View WHITE style={styles.screen}>
    {hasBar && <CustomNavigationBar leftButton={NavigationService.canGoBack() && <LeaveButton />} />}
    <ErrorView onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
});
