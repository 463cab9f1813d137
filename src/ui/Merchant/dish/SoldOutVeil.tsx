import { StyleSheet } from 'react-native';
import { View } from '@/ui/commons/View';

/** Covers the picture of a dish that is sold out. */
export const SoldOutVeil = () => <View WHITE style={[StyleSheet.absoluteFill, styles.veil]} />;

const styles = StyleSheet.create({
  veil: { opacity: 0.4 },
});
