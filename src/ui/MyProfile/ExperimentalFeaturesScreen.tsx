import { ScrollView, StyleSheet } from 'react-native';
import { Screen } from '@/ui/commons/Screen';
import { ColorPalette } from '@/ui/commons/theme';

/** For experimental features. There are none at the moment. */
export const ExperimentalFeaturesScreen = () => (
  <Screen title="Experimental Features" containerStyle={styles.ground}>
    <ScrollView />
  </Screen>
);

const styles = StyleSheet.create({
  ground: { backgroundColor: ColorPalette.GREY_100 },
});
