import { StyleSheet } from 'react-native';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

/** The status of an ongoing order or parcel, at the top of its row. */
export const UnderWayLine = ({ text }: { readonly text: string }) => (
  <View style={styles.line}>
    <Icon name="Dot" fill={ColorPalette.ORANGE_900} />
    <Text title4Med ORANGE_900 numberOfLines={1}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
