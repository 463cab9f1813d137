import { StyleSheet } from 'react-native';
import { getOpeningNote } from '@/model/merchant/availability';
import type { MerchantRecord } from '@/model/merchant/merchant';
import { Text } from '@/ui/commons/Text';

/** Says so when a merchant is closed, or about to close or to open. */
export function MerchantOpeningStatus({ merchant }: { readonly merchant: MerchantRecord }) {
  const note = getOpeningNote(merchant, new Date());
  if (!note) return null;
  return (
    <Text title5Med GREEN_800 RED_400={note.isWarning} style={styles.note} testID="profile_status">
      {note.text}
      {note.addition ? (
        <Text title5Med GREY_600>
          {note.addition}
        </Text>
      ) : null}
    </Text>
  );
}

const styles = StyleSheet.create({
  note: { textAlign: 'center' },
});
