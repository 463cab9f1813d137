import { type Animated, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { transformCoins } from '@/model/loyalty/loyalty';
import { NavigationService } from '@/navigation/NavigationService';
import { useSelector } from '@/store/hooks';
import { selectLoyaltyProfile } from '@/store/loyalty/loyalty';
import { Picture } from '@/ui/commons/Picture';
import { Touchable } from '@/ui/commons/Touchable';
import { View } from '@/ui/commons/View';
import { CoinBar } from '@/ui/Loyalty/CoinBar';
import { WalletLinks } from './WalletLinks';
import { WalletTierCard } from './WalletTierCard';

/** The fixed bar, which shows the coins once the tier has scrolled away. */
export function WalletHeader({ scrollY }: { readonly scrollY: Animated.Value }) {
  const profile = useSelector(selectLoyaltyProfile);
  const coins = profile ? transformCoins(profile.totalActivePoints) : '';
  return (
    <View style={styles.header}>
      <CoinBar
        coins={coins}
        scrollY={scrollY}
        rightButton={
          <Touchable accessibilityLabel={translate('title.couponBox')} onPress={() => NavigationService.navigate('CouponBox')} style={styles.coupons}>
            <Picture name="gifthub_counpon_icon_white" width={20} />
          </Touchable>
        }
      />
      <WalletTierCard profile={profile} coins={coins} scrollY={scrollY} />
      <WalletLinks scrollY={scrollY} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, pointerEvents: 'box-none' },
  coupons: { paddingVertical: 14, paddingLeft: 14, paddingRight: 20, outlineOffset: -6 },
});
