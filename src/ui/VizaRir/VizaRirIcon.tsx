import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import type { Hub } from './hub';

type Props = Pick<Hub, 'event' | 'isVip'> & { readonly style?: StyleProp<ViewStyle> };

/** The programme's logo. */
export const VizaRirIcon = ({ event: { assets }, isVip, style }: Props) => (
  <NetworkImage uri={isVip ? assets?.activeLogoUrl : assets?.inactiveLogoUrl} default={{ image: 'best_kiv_icon' }} style={[styles.icon, style]} />
);

const styles = StyleSheet.create({
  icon: { width: 157, height: 157 },
});
