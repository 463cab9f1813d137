import { StyleSheet } from 'react-native';
import { Text } from './Text';
import { ColorPalette } from './theme';
import { View } from './View';

/** The grey headline of a part of a list. */
export const ListHeading = ({ text }: { readonly text: string }) => (
  <View GREY_100 style={styles.heading}>
    <Text title4Med GREY_600 role="heading">
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  heading: { paddingTop: 24, paddingBottom: 10, paddingHorizontal: 16, borderTopWidth: 1, borderTopColor: ColorPalette.GREY_200 },
});
