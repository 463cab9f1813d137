import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = { readonly content: string; readonly containerStyle?: StyleProp<ViewStyle> };

export const PaymentPromotionLine = ({ content, containerStyle }: Props) => (
  <View style={[styles.line, containerStyle]}>
    <Icon name="PromoIcon" fill={ColorPalette.ORANGE_900} />
    <Text captionReg ORANGE_900 testID={content} numberOfLines={1} style={styles.text}>
      {content}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { flexShrink: 1 },
});
