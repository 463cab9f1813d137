import { StyleSheet } from 'react-native';
import type { VipEvent } from '@/model/loyalty/promotionEvent';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';

type Props = { readonly event: VipEvent; readonly additionalText?: string };

/** "3/10 orders" */
export const EventProgressCounter = ({ event: { count, total }, additionalText = '' }: Props) => (
  <View style={styles.row}>
    <Text title4Med WHITE>
      {count}
    </Text>
    <Text title4Med WHITE>{`/${total} ${additionalText}`}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
});
