import { StyleSheet } from 'react-native';
import { getOpeningNote } from '@/model/merchant/availability';
import type { MerchantRecord } from '@/model/merchant/merchant';
import { IMerchantOpenHourDisplayType } from '@/model/merchant/openingHours';
import { Text } from '@/ui/commons/Text';
import { useNow } from '@/ui/commons/useNow';

/** Shown when a merchant is closed, or will soon close or open. */
export function MerchantOpeningStatus({ merchant }: { readonly merchant: MerchantRecord }) {
  const note = getOpeningNote(merchant, useNow());
  if (!note) return null;
  const { type, text, time } = note;
  const { CLOSED, OPENING_SOON, TEMPORARY } = IMerchantOpenHourDisplayType;
  return (
    <Text title5Med RED_400 GREEN_800={type === OPENING_SOON} style={styles.note} testID="profile_status">
      {text}
      <Text
        title5Med
        RED_400
        GREEN_800={type === OPENING_SOON}
        GREY_600={type === CLOSED}
        testID={type === TEMPORARY ? 'profile_pausing_time' : 'profile_opening_hour'}
      >
        {time}
      </Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  note: { textAlign: 'center' },
});
