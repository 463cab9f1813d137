import { StyleSheet } from 'react-native';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

/** Explains what is wrong with the item above. */
export const ProblemLine = ({ text }: { readonly text: string }) => (
  <View style={styles.line}>
    <Icon name="VerifyWarning" width={14} height={14} fill={ColorPalette.ORANGE_900} />
    <Text captionReg ORANGE_900 style={styles.text}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { flexShrink: 1 },
});
