import { StyleSheet } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { CustomNavigationBar } from '@/ui/commons/CustomNavigationBar';
import { Icon } from '@/ui/commons/Icon';
import { Pulsing } from '@/ui/commons/Pulsing';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { COVER_HEIGHT, HEADER_TOP } from './menu/layout';

const dishes = ['62%', '48%', '70%', '55%'] as const;

/** The shape of a merchant's page, until the merchant is there. */
export const MerchantSkeleton = () => (
  <View WHITE style={styles.page}>
    <Pulsing style={styles.page}>
      <View GREY_LOADING_CONTENT_BACKGROUND style={styles.cover} />
      <View WHITE style={styles.header}>
        <View GREY_LOADING_CONTENT_BACKGROUND style={styles.name} />
        <View GREY_LOADING_CONTENT_BACKGROUND style={styles.address} />
      </View>
      {dishes.map((width) => (
        <View key={width} style={styles.dish}>
          <View style={styles.words}>
            <View GREY_LOADING_CONTENT_BACKGROUND style={[styles.line, { width }]} />
            <View GREY_LOADING_CONTENT_BACKGROUND style={[styles.line, styles.description]} />
            <View GREY_LOADING_CONTENT_BACKGROUND style={[styles.line, styles.price]} />
          </View>
          <View GREY_LOADING_CONTENT_BACKGROUND style={styles.picture} />
        </View>
      ))}
    </Pulsing>
    <CustomNavigationBar transparent style={styles.bar} leftButton={<Icon name="Back" testID="button_back" onPress={NavigationService.back} />} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: { position: 'absolute', left: 0, right: 0, top: 0 },
  cover: { position: 'absolute', left: 0, right: 0, top: 0, height: COVER_HEIGHT },
  header: {
    alignItems: 'center',
    gap: 12,
    marginTop: HEADER_TOP + 40,
    marginHorizontal: 16,
    marginBottom: 24,
    padding: 20,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: ColorPalette.GREY_100,
  },
  name: { width: '70%', height: 28, borderRadius: 8 },
  address: { width: '85%', height: 14, borderRadius: 4 },
  dish: { flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingVertical: 20 },
  words: { flex: 1, gap: 10 },
  line: { height: 14, borderRadius: 4 },
  description: { width: '90%', height: 12 },
  price: { width: 64, marginTop: 12 },
  picture: { width: 88, height: 88, borderRadius: 4 },
});
