import { StyleSheet } from 'react-native';
import { PAYMENT_TITLE_LEFT } from './PaymentLine';
import { PaymentPromotionLine } from './PaymentPromotionLine';

/** All promotions for the chosen method, below its row. */
export const PromotionLines = ({ promotions }: { readonly promotions: readonly string[] }) =>
  promotions.map((text) => <PaymentPromotionLine key={text} content={text} containerStyle={styles.line} />);

const styles = StyleSheet.create({
  line: { paddingLeft: 16 + PAYMENT_TITLE_LEFT, paddingRight: 16, paddingBottom: 8 },
});
