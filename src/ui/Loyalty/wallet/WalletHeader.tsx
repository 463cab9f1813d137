import { Animated, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { transformCoins } from '@/model/loyalty/loyalty';
import { NavigationService } from '@/navigation/NavigationService';
import { useSelector } from '@/store/hooks';
import { selectLoyaltyProfile } from '@/store/loyalty/loyalty';
import { CustomNavigationBar } from '@/ui/commons/CustomNavigationBar';
import { LeaveButton } from '@/ui/commons/LeaveButton';
import { Picture } from '@/ui/commons/Picture';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { CoinAmount } from '@/ui/Loyalty/CoinAmount';
import { WalletLinks } from './WalletLinks';
import { WalletTierCard } from './WalletTierCard';

/** The fixed bar, which shows the coins once the tier has scrolled away. */
export function WalletHeader({ scrollY }: { readonly scrollY: Animated.Value }) {
  const profile = useSelector(selectLoyaltyProfile);
  const coins = transformCoins(profile?.totalActivePoints);
  const opacity = scrollY.interpolate({ inputRange: [120, 220], outputRange: [0, 1], extrapolate: 'clamp' });
  return (
    <View style={styles.header}>
      <WalletTierCard profile={profile} coins={coins} scrollY={scrollY} />
      <WalletLinks scrollY={scrollY} />
      <CustomNavigationBar
        transparent
        title={
          <Animated.View style={[styles.pill, { opacity, width: 60 + 11 * coins.length }]}>
            <CoinAmount isBalance amount={coins} />
          </Animated.View>
        }
        leftButton={<LeaveButton fill={ColorPalette.WHITE} />}
        rightButton={
          <Touchable accessibilityLabel={translate('title.couponBox')} onPress={() => NavigationService.navigate('CouponBox')} style={styles.coupons}>
            <Picture name="gifthub_counpon_icon_white" width={20} />
          </Touchable>
        }
        containerStyle={styles.bar}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  bar: { pointerEvents: 'box-none' },
  pill: {
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: ColorPalette.BLACK_BACKGROUND_TRANSPARENT_24,
  },
  coupons: { paddingVertical: 14, paddingLeft: 14, paddingRight: 20, outlineOffset: -6 },
});
