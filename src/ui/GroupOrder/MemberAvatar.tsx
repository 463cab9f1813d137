import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';

type Props = {
  readonly name?: string;
  /** Shown when the name contains no letters. */
  readonly specialName?: string;
  readonly style?: StyleProp<ViewStyle>;
};

/** The first letters of the last two words of a name, because Vietnamese given names come last. */
const getInitials = (name = '') =>
  name
    .trim()
    .split(/\s+/)
    .slice(-2)
    .map(([letter = '']) => letter)
    .join('');

export const MemberAvatar = ({ name, specialName = '', style }: Props) => (
  <View MINT_50 style={[styles.circle, style]}>
    <Text captionMed MINT_700>
      {getInitials(name) || specialName}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  circle: { width: 32, height: 32, borderRadius: 32, alignItems: 'center', justifyContent: 'center' },
});
