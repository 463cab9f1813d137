import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Text } from './Text';
import { View } from './View';

type Props = { readonly count: number; readonly style?: StyleProp<ViewStyle> };

/** A number at the corner of a button or icon; hidden for 0. */
export const CountBadge = ({ count, style }: Props) =>
  count > 0 && (
    <View ORANGE_900 style={[styles.badge, style]}>
      <Text overline1Med WHITE>
        {count}
      </Text>
    </View>
  );

const styles = StyleSheet.create({
  badge: { position: 'absolute', minWidth: 16, height: 16, alignItems: 'center', borderRadius: 8, paddingHorizontal: 4 },
});
