import { ActivityIndicator, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { type AnyPagedList, isComplete } from '@/store/pagedList';
import { OutlinedButton } from '@/ui/commons/OutlinedButton';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = {
  readonly list: AnyPagedList;
  readonly onRetry: () => void;
  /** What there is to say when no more comes. */
  readonly lastWords?: string;
};

/** Below the last row: more is on its way, didn't come, or there is no more. */
export function ListEnd({ list, onRetry, lastWords }: Props) {
  const { currentPage, error } = list;
  // While a list begins anew it has no end. When that is back, the list hears again that it is near.
  if (!error && (currentPage === 0 || (isComplete(list) && !lastWords))) return null;
  return (
    <View style={styles.end}>
      {error ? (
        <OutlinedButton text={translate('retry_button')} onPress={onRetry} />
      ) : isComplete(list) ? (
        <Text body1Reg GREY_500>
          {lastWords}
        </Text>
      ) : (
        <ActivityIndicator color={ColorPalette.GREY_400} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  end: { width: '100%', height: 80, alignItems: 'center', justifyContent: 'center' },
});
