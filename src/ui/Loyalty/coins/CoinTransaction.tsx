import { StyleSheet } from 'react-native';
import type { PointTransaction } from '@/model/loyalty/loyalty';
import { getTransactionWords } from '@/model/loyalty/transactionWords';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { numberWithDot } from '@/utils/number';

export function CoinTransaction({ transaction }: { readonly transaction: PointTransaction }) {
  const { when, what, number } = getTransactionWords(transaction);
  const hasCome = transaction.type === 'add';
  const amount = numberWithDot(transaction.amount);
  return (
    <View WHITE style={styles.row}>
      <View style={styles.words}>
        <Text captionReg GREY_500>
          {when}
        </Text>
        {what ? (
          <Text title4Med GREY_900 numberOfLines={1}>
            {what}
          </Text>
        ) : null}
        {number ? (
          <Text captionReg GREY_600 style={styles.number}>
            {number}
          </Text>
        ) : null}
      </View>
      <Text title3Med RED_400 MINT_500={hasCome}>
        {amount && (hasCome ? '+' : '-') + amount}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 74, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 17, paddingHorizontal: 16 },
  words: { flex: 1, gap: 4 },
  number: { marginTop: 12 },
});
