import { StyleSheet } from 'react-native';
import { View } from '@/ui/commons/View';

/** Separates two rows of a merchant's header. */
export const InfoLine = () => <View GREY_200 style={styles.line} />;

const styles = StyleSheet.create({
  line: { height: 1, marginHorizontal: 16 },
});
