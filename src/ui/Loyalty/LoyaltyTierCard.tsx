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
  /** The tall card of home, in place of the banner on the customer's own page. */
  readonly isHome?: boolean;
  /** The way in for whoever hasn't signed in. */
  readonly goLogin: () => void;
  readonly testID?: string;
  readonly accessibilityLabel?: string;
};

/** The way to the loyalty programme: an invitation at first, then the customer's tier and coins. */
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
