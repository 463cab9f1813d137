import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import type { MerchantPromoTier } from '@/model/merchant/merchant';
import { getTierProgress, getTierText } from '@/model/merchant/promoTiers';
import { useNativeDriver } from '@/ui/commons/motion';
import { Picture } from '@/ui/commons/Picture';
import { useLiveText } from '@/ui/commons/speech';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = { readonly tiers: readonly MerchantPromoTier[]; readonly totalPrice: number };

/** The merchant's discounts on whole baskets: those reached, and what is missing for the next one. */
export function PromoTiers({ tiers, totalPrice }: Props) {
  const text = getTierText(tiers, totalPrice).trim();
  const live = useLiveText(text);
  const progress = getTierProgress(tiers, totalPrice);
  const [reached] = useState(() => new Animated.Value(progress));
  useEffect(() => {
    const motion = Animated.timing(reached, { toValue: progress, duration: 500, useNativeDriver });
    motion.start();
    return () => motion.stop();
  }, [reached, progress]);

  if (!text) return null;
  return (
    <View WHITE>
      <View ORANGE_50 style={styles.way}>
        <Animated.View style={[styles.reached, { transform: [{ scaleX: reached }] }]} />
      </View>
      <View style={styles.line}>
        <Picture name="img_coupon_percentage" width={24} height={24} />
        <Text title4Reg GREY_900 numberOfLines={2} {...live} style={styles.text}>
          {text}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  way: { height: 3 },
  reached: { height: 3, backgroundColor: ColorPalette.ORANGE_800, transformOrigin: 'left' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingTop: 10, paddingBottom: 8 },
  text: { flex: 1 },
});
