import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { getClosedText } from '@/model/merchant/availability';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';

type Props = { readonly merchant: Parameters<typeof getClosedText>[0]; readonly style?: StyleProp<ViewStyle> };

/** Darkens the picture of a merchant that takes no orders now, and shows the reason. */
export function MerchantClosedTimeOverlay({ merchant, style }: Props) {
  const text = getClosedText(merchant, new Date());
  if (!text) return null;
  return (
    <View BLACK_BACKGROUND_TRANSPARENT_60 style={[StyleSheet.absoluteFill, styles.layer, style]}>
      <Text overline1Med WHITE style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { alignItems: 'center', justifyContent: 'center', padding: 8 },
  text: { textAlign: 'center' },
});
