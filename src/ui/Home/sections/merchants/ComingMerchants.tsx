import { StyleSheet } from 'react-native';
import { Pulsing } from '@/ui/commons/Pulsing';
import { View } from '@/ui/commons/View';

/** The placeholder for a headline and a row of merchants. */
export const ComingMerchants = () => (
  <Pulsing style={styles.row}>
    <View style={styles.title}>
      <View GREY_LOADING_CONTENT_BACKGROUND style={styles.line} />
      <View GREY_LOADING_CONTENT_BACKGROUND style={styles.line} />
    </View>
    <Merchant />
    <Merchant />
  </Pulsing>
);

const Merchant = () => (
  <View style={styles.merchant}>
    <View GREY_LOADING_CONTENT_BACKGROUND style={styles.picture} />
    <View GREY_LOADING_CONTENT_BACKGROUND style={styles.line} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, paddingLeft: 16, paddingTop: 4, overflow: 'hidden' },
  title: { width: 144, height: 144, justifyContent: 'center', gap: 12 },
  merchant: { gap: 12 },
  picture: { width: 144, height: 144, borderRadius: 8 },
  line: { width: 96, height: 16, borderRadius: 4 },
});
