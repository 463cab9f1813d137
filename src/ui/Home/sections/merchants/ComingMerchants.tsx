import { StyleSheet } from 'react-native';
import { Pulsing } from '@/ui/commons/Pulsing';
import { View } from '@/ui/commons/View';

const cards = [0, 1, 2];

/** The shape of merchants side by side, until they can be drawn. */
export const ComingMerchants = () => (
  <Pulsing style={styles.row}>
    {cards.map((card) => (
      <View key={card} style={styles.card}>
        <View GREY_LOADING_CONTENT_BACKGROUND style={styles.picture} />
        <View GREY_LOADING_CONTENT_BACKGROUND style={styles.name} />
      </View>
    ))}
  </Pulsing>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingLeft: 16, paddingTop: 4, overflow: 'hidden' },
  card: { gap: 8 },
  picture: { width: 144, height: 144, borderRadius: 8 },
  name: { width: 100, height: 14, borderRadius: 4 },
});
