import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { LoadMoreFooter } from '@/ui/commons/LoadMoreFooter';
import { OutlinedButton } from '@/ui/commons/OutlinedButton';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';

type Props = { readonly hasMore: boolean; readonly hasFailed: boolean; readonly onRetry: () => void };

/** Below the last row: more is on its way, didn't come, or there is no more. */
export function ListEnd({ hasMore, hasFailed, onRetry }: Props) {
  if (hasMore && !hasFailed) return <LoadMoreFooter isLoading />;
  return (
    <View style={styles.end}>
      {hasFailed ? (
        <OutlinedButton text={translate('retry_button')} onPress={onRetry} />
      ) : (
        <Text body1Reg GREY_500>
          {translate('empty.text.empty_load_more')}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  end: { height: 98, alignItems: 'center', justifyContent: 'center' },
});
