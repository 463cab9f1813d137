import { StyleSheet } from 'react-native';
import { EmptyView } from '@/ui/commons/EmptyView';

/** An order or a parcel that was never paid. */
export const CancelledPayment = ({ onOrderAgain }: { readonly onOrderAgain: () => void }) => (
  <EmptyView
    imageUri="img_payment_cancel_cat"
    titleKey="empty.title.cancel_payment"
    textKey="empty.text.cancel_payment"
    buttonTextKey="reorder_button"
    onPress={onOrderAgain}
    style={styles.view}
  />
);

const styles = StyleSheet.create({
  // The page scrolls, so the view has the height of its content.
  view: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', paddingTop: 24, paddingBottom: 62 },
});
