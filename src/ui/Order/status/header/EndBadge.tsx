import { StyleSheet } from 'react-native';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';

/** The final status of an order or a parcel, in one word. */
export const EndBadge = ({ text, isDelivered = false }: { readonly text: string; readonly isDelivered?: boolean }) => (
  <View GREY_500 GREEN_500={isDelivered} style={styles.badge}>
    <Text bold12 WHITE>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  badge: { paddingHorizontal: 8, paddingVertical: 3, borderRadius: 4 },
});
