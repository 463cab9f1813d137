import { StyleSheet } from 'react-native';
import type { LoyaltyItemData } from '@/model/home/dynamicSection';
import { lazyView } from '@/ui/commons/lazyView';
import { Pulsing } from '@/ui/commons/Pulsing';
import { View } from '@/ui/commons/View';

const LoyaltyHomeSection = lazyView(() => import('@/ui/Home/LoyaltyHomeSection'), <ComingTier />);

/** The customer's tier. It comes after the first screen, which keeps its place. */
export const LoyaltyItem = ({ data }: { readonly data: LoyaltyItemData }) => (
  <View style={styles.place}>
    <LoyaltyHomeSection separatorHidden={data.separatorHidden} />
  </View>
);

function ComingTier() {
  return (
    <Pulsing style={styles.coming}>
      <View GREY_LOADING_CONTENT_BACKGROUND style={styles.card} />
    </Pulsing>
  );
}

const styles = StyleSheet.create({
  place: { minHeight: 164 },
  coming: { padding: 16 },
  card: { height: 132, borderRadius: 8 },
});
