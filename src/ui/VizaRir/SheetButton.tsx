import { StyleSheet } from 'react-native';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { Shadows } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

/** The main button at the lower end of a sheet. */
export const SheetButton = ({ text, onPress }: { readonly text: string; readonly onPress: () => void }) => (
  <View WHITE style={styles.foot}>
    <AnimatedButton text={text} onPress={onPress} containerStyle={styles.button} />
  </View>
);

const styles = StyleSheet.create({
  foot: { ...Shadows.black06Top, padding: 16 },
  button: { height: 48 },
});
