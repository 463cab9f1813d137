import { StyleSheet } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { useIsLoggedIn } from '@/store/account/auth';
import { SectionSeparator } from '@/ui/commons/SectionSeparator';
import { Touchable } from '@/ui/commons/Touchable';
import { LoyaltyTierCard } from '@/ui/Loyalty/LoyaltyTierCard';

/** The customer's tier and coins on home, or the invitation to collect them. */
export function LoyaltyHomeSection({ separatorHidden = false }: { readonly separatorHidden?: boolean }) {
  const isLoggedIn = useIsLoggedIn();
  return (
    <>
      {!separatorHidden && <SectionSeparator />}
      <Touchable WHITE activeOpacity={0.9} disabled={!isLoggedIn} onPress={() => NavigationService.navigate('LoyaltyWallet')} style={styles.area}>
        <LoyaltyTierCard isHome goLogin={() => NavigationService.navigate('Login')} />
      </Touchable>
    </>
  );
}

const styles = StyleSheet.create({
  area: { padding: 16 },
});
