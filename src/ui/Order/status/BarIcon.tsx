import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { Icon, type IconProps } from '@/ui/commons/Icon';

/** A button in the bar of a status screen. */
export const BarIcon = (properties: IconProps) => (
  <Icon {...properties} width={24} height={24} noPadding hitSlop={10} containerStyle={styles.button} />
);

/** Loads the status again. */
export const ReloadButton = ({ isLoading, onPress }: { readonly isLoading: boolean; readonly onPress: () => void }) => (
  <BarIcon name="Refresh" disabled={isLoading} accessibilityLabel={translate('reload')} testID="reload" onPress={onPress} />
);

const styles = StyleSheet.create({
  button: { marginRight: 16 },
});
