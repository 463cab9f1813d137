import { StyleSheet } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { selectIsLoggedIn } from '@/store/account/auth';
import { useSelector } from '@/store/hooks';
import { selectLoyaltyProfile } from '@/store/loyalty/loyalty';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { HomeTierCard } from './HomeTierCard';
import { HomeArt, MyPageArt } from './ProgrammeArt';
import { TierBanner } from './TierBanner';

type Props = {
  /** The tall card for home, instead of the banner for the customer's own page. */
  readonly isHome?: boolean;
  /** Called when a guest presses the card. */
  readonly goLogin: () => void;
  readonly testID?: string;
  readonly accessibilityLabel?: string;
};

/** Opens the loyalty programme. It shows an invitation for guests, and the tier and coins for customers. */
export function LoyaltyTierCard({ isHome = false, goLogin, ...testProperties }: Props) {
  const isLoggedIn = useSelector(selectIsLoggedIn);
  return (
    <Touchable
      {...testProperties}
      activeOpacity={0.9}
      onPress={() => (isLoggedIn ? NavigationService.navigate('LoyaltyWallet') : goLogin())}
      style={styles.card}
    >
      {isLoggedIn ? <Membership isHome={isHome} /> : isHome ? <HomeArt /> : <MyPageArt />}
    </Touchable>
  );
}

function Membership({ isHome }: { readonly isHome: boolean }) {
  const profile = useSelector(selectLoyaltyProfile);
  return isHome && profile ? <HomeTierCard profile={profile} /> : <TierBanner profile={profile} />;
}

const styles = StyleSheet.create({
  card: { borderRadius: 8, overflow: 'hidden', backgroundColor: ColorPalette.MINT_700 },
});
