import { StyleSheet } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { SectionSeparator } from '@/ui/commons/SectionSeparator';
import { View } from '@/ui/commons/View';
import { LoyaltyTierCard } from '@/ui/Loyalty/LoyaltyTierCard';

/** The customer's tier and coins on home, or the invitation to collect them. */
export const LoyaltyHomeSection = ({ separatorHidden = false }: { readonly separatorHidden?: boolean }) => (
  <>
    {!separatorHidden && <SectionSeparator />}
    <View WHITE style={styles.area}>
      <LoyaltyTierCard isHome goLogin={() => NavigationService.navigate('Login')} />
    </View>
  </>
);

const styles = StyleSheet.create({
  area: { padding: 16 },
});
