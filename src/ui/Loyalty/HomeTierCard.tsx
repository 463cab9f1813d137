import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { getCustomerTier, getTierProgress, type LoyaltyProfile, transformCoins } from '@/model/loyalty/loyalty';
import { Icon } from '@/ui/commons/Icon';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { CoinAmount } from './CoinAmount';
import { TierProgressBar } from './TierProgressBar';

/** The customer's tier and the progress to the next one. */
export function HomeTierCard({ profile }: { readonly profile: LoyaltyProfile }) {
  const { tierMetadata = {}, totalActivePoints } = profile;
  return (
    <NetworkImage uri={tierMetadata.backgroundImageUrl} default={{ color: tierMetadata.backgroundColor }} style={styles.card}>
      <View style={styles.content}>
        <View>
          <View style={styles.title}>
            <Text title4Med WHITE>
              {translate('loyalty.new_tier')}
            </Text>
            <Icon name="Arrow" width={20} height={20} fill={ColorPalette.WHITE} />
          </View>
          <Text tormaBold WHITE numberOfLines={1} style={styles.name}>
            {getCustomerTier(profile)}
          </Text>
        </View>
        <View style={styles.foot}>
          {typeof totalActivePoints === 'number' && <CoinAmount isBalance amount={transformCoins(totalActivePoints)} />}
          <TierProgressBar percent={getTierProgress(profile).percent} width={150} />
        </View>
      </View>
      <NetworkImage uri={tierMetadata.iconUrl} resizeMode="contain" style={styles.icon} />
    </NetworkImage>
  );
}

const styles = StyleSheet.create({
  card: { height: 132 },
  content: { flex: 1, justifyContent: 'space-between', padding: 16, paddingTop: 10 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  name: { maxWidth: '66%', fontSize: 26, lineHeight: 32 },
  foot: { gap: 7 },
  icon: { position: 'absolute', top: 10, right: 12, width: 96, height: 96 },
});
