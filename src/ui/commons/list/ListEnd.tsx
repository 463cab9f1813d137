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
  /** The text at the end of a complete list. */
  readonly lastWords?: string;
};

/** Shown below the last row: a spinner, a failure with "try again", or the end of the list. */
export function ListEnd({ list, onRetry, lastWords }: Props) {
  const { currentPage, error } = list;
  // Hidden while the list loads again. When it reappears, the list reports again that its end is near.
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
