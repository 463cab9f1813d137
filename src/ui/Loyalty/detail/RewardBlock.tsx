import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { countMissingCoins } from '@/model/loyalty/claim';
import { type GiftHubReward, getTierName } from '@/model/loyalty/giftHub';
import { isMotionUnwanted, useNativeDriver } from '@/ui/commons/motion';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { RewardPrice } from '@/ui/Loyalty/rewards/RewardPrice';
import { colorDarker } from '@/utils/colour';
import { getFormattedDateString } from '@/utils/date';
import { reduceSpace } from '@/utils/text';

type Props = { readonly reward: GiftHubReward; readonly balance?: number };

/** The gift's name, price, expiry date and tier. */
export function RewardBlock({ reward, balance }: Props) {
  const missing = reward.redeemable ? countMissingCoins(reward, balance) : 0;
  const date = getFormattedDateString(reward.expiredAt, 'DD/MM/YYYY');
  return (
    <View style={styles.block}>
      <View style={styles.words}>
        <Text title2Bold GREY_950 role="heading" numberOfLines={2}>
          {reduceSpace(reward.name, '\n')}
        </Text>
        <View style={styles.line}>
          <RewardPrice reward={reward} />
          {missing > 0 && (
            <>
              <View GREY_300 style={styles.dot} />
              <Text title4Reg ORANGE_900>
                {translate('gifthub.claim_not_enought_point', { point: missing })}
              </Text>
            </>
          )}
        </View>
        {date ? (
          <View style={styles.line}>
            <Picture name="gifthub_available_to_use" width={14} />
            <Text title4Reg GREY_600 style={styles.text}>
              {translate('gifthub.mission_period', { date })}
            </Text>
          </View>
        ) : null}
      </View>
      <TierBadge reward={reward} />
    </View>
  );
}

/** Appears a moment after the other texts. */
function TierBadge({ reward }: { readonly reward: GiftHubReward }) {
  const { iconUrl, gifthubBackgroundImageUrl, backgroundColor } = reward.tier?.metadata ?? {};
  const [size] = useState(() => new Animated.Value(isMotionUnwanted() ? 1 : 0));
  useEffect(() => {
    const motion = Animated.timing(size, { toValue: 1, delay: 1000, duration: 400, easing: Easing.out(Easing.back(1.6)), useNativeDriver });
    motion.start();
    return () => motion.stop();
  }, [size]);
  return (
    <Animated.View style={[styles.badge, { transform: [{ scale: size }] }]}>
      <NetworkImage uri={gifthubBackgroundImageUrl} default={{ color: backgroundColor }} style={styles.circle}>
        <NetworkImage uri={iconUrl} resizeMode="contain" style={styles.icon} />
      </NetworkImage>
      <Text overline1Med numberOfLines={2} style={[styles.tier, { color: colorDarker(backgroundColor || ColorPalette.GREEN_500, -100) }]}>
        {getTierName(reward)}
      </Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  block: { flexDirection: 'row', gap: 12, padding: 16 },
  words: { flex: 1, gap: 10 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  text: { flexShrink: 1 },
  dot: { width: 4, height: 4, borderRadius: 2 },
  badge: { width: 68, alignItems: 'center', gap: 6 },
  circle: { width: 50, height: 50, borderRadius: 25 },
  icon: { flex: 1, margin: 8 },
  tier: { textAlign: 'center' },
});
