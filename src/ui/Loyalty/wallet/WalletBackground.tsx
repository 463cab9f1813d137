import { type Animated, StyleSheet } from 'react-native';
import { useSelector } from '@/store/hooks';
import { selectLoyaltyTierMetadata } from '@/store/loyalty/loyalty';
import { follow } from '@/ui/commons/motion';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { ColorPalette } from '@/ui/commons/theme';

/** The tier's colours behind the wallet, which grow when the page is pulled down. */
export function WalletBackground({ scrollY }: { readonly scrollY: Animated.Value }) {
  const { walletBackgroundImageUrl, backgroundColor } = useSelector(selectLoyaltyTierMetadata);
  const scale = follow(scrollY, [-100, 0, 100], [1.45, 1, 1.1]);
  return (
    <NetworkImage
      uri={walletBackgroundImageUrl}
      default={{ color: backgroundColor || ColorPalette.MINT_600 }}
      style={[styles.picture, { transform: [{ scale }] }]}
    />
  );
}

const styles = StyleSheet.create({
  picture: { position: 'absolute', top: 0, left: 0, right: 0, height: 400 },
});
