import { StyleSheet } from 'react-native';
import { getCustomerTier, type LoyaltyProfile, transformCoins } from '@/model/loyalty/loyalty';
import { Icon } from '@/ui/commons/Icon';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { CoinAmount } from './CoinAmount';

/** The customer's tier in a short form; null while it is loading. */
export function TierBanner({ profile }: { readonly profile: LoyaltyProfile | null }) {
  const { tierMetadata = {}, totalActivePoints } = profile ?? {};
  const { iconUrl, myPageBackgroundUrl, backgroundColor } = tierMetadata;
  return (
    <NetworkImage uri={myPageBackgroundUrl} default={{ color: backgroundColor }} style={styles.banner}>
      <NetworkImage uri={iconUrl} resizeMode="contain" style={styles.icon} />
      <View style={styles.content}>
        <View style={styles.words}>
          <Text tormaBold WHITE numberOfLines={1} style={styles.name}>
            {getCustomerTier(profile)}
          </Text>
          {typeof totalActivePoints === 'number' && <CoinAmount isBalance amount={transformCoins(totalActivePoints)} />}
        </View>
        <Icon name="Arrow" width={20} height={20} fill={ColorPalette.WHITE} />
      </View>
    </NetworkImage>
  );
}

const styles = StyleSheet.create({
  banner: { height: 76 },
  icon: { position: 'absolute', right: 44, bottom: -15, width: 76, height: 76 },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  words: { flex: 1, gap: 4 },
  name: { maxWidth: '64%', fontSize: 20, lineHeight: 25 },
});
