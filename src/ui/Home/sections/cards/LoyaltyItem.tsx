/*
 * Reserves the place for the customer's tier and loads the section itself through a dynamic
 * import. Until that section can be drawn, a pulsing outline with three lines and a round medal
 * stands in for it.
 */
import { StyleSheet } from 'react-native';
import type { LoyaltyItemData } from '@/model/home/dynamicSection';
import { lazyView } from '@/ui/commons/lazyView';
import { Pulsing } from '@/ui/commons/Pulsing';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

/**
 * ComingTier can be used above its declaration because function declarations are hoisted. It reads
 * the styles only when it is drawn, and by then they exist.
 */
const LoyaltyHomeSection = lazyView(() => import('@/ui/Home/LoyaltyHomeSection'), { standIn: <ComingTier /> });

/** The customer's tier. It loads after the first screen, and its space is kept free until then. */
export const LoyaltyItem = ({ data }: { readonly data: LoyaltyItemData }) => (
  <View style={styles.place}>
    <LoyaltyHomeSection separatorHidden={data.separatorHidden} />
  </View>
);

/** The placeholder for the tier. */
function ComingTier() {
  // The outline is as high as the reserved place: 132 for the card and 16 of padding above and
  // below make 164.
  return (
    <View style={styles.coming}>
      <Pulsing style={styles.card}>
        <View style={styles.words}>
          <View GREY_LOADING_CONTENT_BACKGROUND style={styles.line} />
          <View GREY_LOADING_CONTENT_BACKGROUND style={styles.name} />
          <View GREY_LOADING_CONTENT_BACKGROUND style={styles.line} />
        </View>
        <View GREY_LOADING_CONTENT_BACKGROUND style={styles.medal} />
      </Pulsing>
    </View>
  );
}

/**
 * If the card's height or the outer padding changes, minHeight has to change with them, or the
 * content below moves.
 */
const styles = StyleSheet.create({
  place: { minHeight: 164 },
  coming: { padding: 16 },
  card: {
    height: 132,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
    borderRadius: 8,
    backgroundColor: ColorPalette.GREY_LOADING_CONTENT_FOREGROUND,
  },
  words: { height: '100%', justifyContent: 'space-between' },
  line: { width: 96, height: 16, borderRadius: 4 },
  name: { width: 160, height: 26, borderRadius: 4 },
  medal: { width: 84, height: 84, borderRadius: 42 },
});
