import { StyleSheet } from 'react-native';
import { getOwnText } from '@/i18n/ownText';
import { transformCoins } from '@/model/loyalty/loyalty';
import { useForLoyaltyContainer } from '@/store/loyalty/loyalty';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { Coin } from './Coin';

/** The customer's tier, and the coins there are to spend. */
export function LoyaltyTierBalanceHeader() {
  const { currentBalance, currentTierName, tierMetadata } = useForLoyaltyContainer();
  const { name, iconUrl, coinUrl } = tierMetadata;
  return (
    <View WHITE style={styles.header}>
      <NetworkImage uri={iconUrl} resizeMode="contain" style={styles.icon} />
      <Text title3Med GREY_950 numberOfLines={2} style={styles.name}>
        {getOwnText(name) || currentTierName}
      </Text>
      <View style={styles.balance}>
        <Coin uri={coinUrl} size={20} />
        <Text title4Med GREY_950>
          {currentBalance === undefined ? '' : transformCoins(currentBalance)}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  icon: { width: 40, height: 40 },
  name: { maxWidth: 110, fontFamily: 'Roboto-Bold' },
  balance: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginLeft: 'auto',
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderWidth: 1,
    borderColor: ColorPalette.GREY_300,
    borderRadius: 20,
  },
});
