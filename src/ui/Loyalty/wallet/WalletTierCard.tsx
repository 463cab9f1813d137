import { Animated, StyleSheet } from 'react-native';
import { getCustomerTier, type LoyaltyProfile } from '@/model/loyalty/loyalty';
import { StatusBarHeight } from '@/ui/commons/layout';
import { follow } from '@/ui/commons/motion';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { Text } from '@/ui/commons/Text';
import { ColorPalette, Shadows } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { CoinAmount } from '@/ui/Loyalty/CoinAmount';
import { TierGoal } from './TierGoal';

type Props = { readonly profile: LoyaltyProfile | null; readonly coins: string; readonly scrollY: Animated.Value };

/** The customer's tier. It scrolls faster than the panel below, and is gone before that reaches it. Dragging it scrolls the panel. */
export function WalletTierCard({ profile, coins, scrollY }: Props) {
  const { iconUrl, backgroundImageUrl, backgroundColor } = profile?.tierMetadata ?? {};
  const translateY = follow(scrollY, [0, 125, 126], [0, -140, -400]);
  const opacity = follow(scrollY, [0, 100], [1, 0]);
  return (
    <Animated.View style={[styles.card, { opacity, transform: [{ translateY }] }]}>
      <View style={[StyleSheet.absoluteFill, styles.tier]}>
        <NetworkImage uri={backgroundImageUrl} default={{ color: backgroundColor || ColorPalette.MINT_700 }} style={StyleSheet.absoluteFill} />
        <Text tormaBold WHITE role="heading" numberOfLines={1} style={styles.name}>
          {getCustomerTier(profile)}
        </Text>
        <CoinAmount isBalance amount={coins} />
        <NetworkImage uri={iconUrl} resizeMode="contain" style={styles.icon} />
      </View>
      {profile && <TierGoal profile={profile} />}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: { position: 'absolute', top: 44 + StatusBarHeight, left: 16, right: 16, height: 137, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  tier: { ...Shadows.black06, gap: 4, padding: 16, paddingTop: 12, borderRadius: 12, overflow: 'hidden', pointerEvents: 'none' },
  name: { maxWidth: '76%', fontSize: 24, lineHeight: 30 },
  icon: { position: 'absolute', top: 12, right: 16, width: 56, height: 56 },
});
