import { StyleSheet, View } from 'react-native';
import type { LoyaltyItemData } from '@/model/home/dynamicSection';
import { lazyView } from '@/ui/commons/lazyView';

const LoyaltyHomeSection = lazyView(() => import('@/ui/Home/LoyaltyHomeSection'));

/** The customer's tier. It comes after the first screen, which keeps its place. */
export const LoyaltyItem = ({ data }: { readonly data: LoyaltyItemData }) => (
  <View style={styles.place}>
    <LoyaltyHomeSection separatorHidden={data.separatorHidden} />
  </View>
);

const styles = StyleSheet.create({
  place: { minHeight: 164 },
});
