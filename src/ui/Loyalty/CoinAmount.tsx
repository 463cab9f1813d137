import { StyleSheet } from 'react-native';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';

type Props = {
  readonly amount: string;
  /** For the customer's balance: larger, and white for a coloured background. */
  readonly isBalance?: boolean;
};

export const CoinAmount = ({ amount, isBalance = false }: Props) => (
  <View style={styles.row}>
    <Picture name="gifthub_point_icon" width={isBalance ? 20 : 14} />
    <Text title4Reg GREY_600 title3Med={isBalance} WHITE={isBalance}>
      {amount}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
