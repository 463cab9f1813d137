import { StyleSheet } from 'react-native';
import type { StampEvent } from '@/model/loyalty/promotionEvent';
import { countStamps } from '@/model/loyalty/stampCard';
import { Text } from '@/ui/commons/Text';

/** The number of stamps, and how many are needed for a reward. */
export const FrequencyProgressCounter = ({ data }: { readonly data: StampEvent | null }) => (
  <Text title2Bold MINT_500 style={styles.count}>
    {data ? countStamps(data) : 0}
    <Text title4Med GREY_400>
      /{data?.total ?? 0}
    </Text>
  </Text>
);

const styles = StyleSheet.create({
  // Leaves space for the latest stamp at the end of the path.
  count: { marginLeft: 22, marginRight: 16 },
});
