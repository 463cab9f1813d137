import { StyleSheet } from 'react-native';
import { View } from './View';

/** The grey band between the sections of a long screen. */
export const SectionSeparator = () => <View GREY_100 style={styles.band} />;

const styles = StyleSheet.create({
  band: { width: '100%', height: 8 },
});
