import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { ProblemLine } from '@/ui/Checkout/notices/ProblemLine';
import { useNews } from '@/ui/commons/speech';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { View } from '@/ui/commons/View';

type Props = { readonly text: string; readonly onRetry?: () => void };

/** Shown above a disabled button, with the reason. */
export function ObstacleBand({ text, onRetry }: Props) {
  useNews(text);
  return (
    <View ORANGE_50 role="alert" style={styles.band}>
      <View style={styles.words}>
        <ProblemLine text={text} />
      </View>
      {onRetry && (
        <Touchable hitSlop={12} onPress={onRetry}>
          <Text title4Med MINT_500>
            {translate('retry_button')}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  band: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 8 },
  words: { flex: 1 },
});
