import { ActivityIndicator, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { ColorPalette } from './theme';
import { View } from './View';

type Props = {
  readonly isLoading: boolean;
  /** The next page didn't come. */
  readonly hasFailed?: boolean;
  readonly onRetry?: () => void;
};

/** Ends a list that comes in pages: it keeps its place, turns while the next page is on its way, and offers to try again. */
export const LoadMoreFooter = ({ isLoading, hasFailed = false, onRetry }: Props) => (
  <View style={styles.footer}>
    {isLoading && <ActivityIndicator color={ColorPalette.GREY_400} />}
    {hasFailed && !isLoading && (
      <Touchable hitSlop={8} onPress={onRetry}>
        <Text title4Med MINT_500>
          {translate('retry_button')}
        </Text>
      </Touchable>
    )}
  </View>
);

const styles = StyleSheet.create({
  footer: { width: '100%', height: 40, alignItems: 'center', justifyContent: 'center' },
});
