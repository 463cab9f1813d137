import { StyleSheet } from 'react-native';
import { CustomNavigationBar } from '@/ui/commons/CustomNavigationBar';
import { LeaveButton } from '@/ui/commons/LeaveButton';
import { Pulsing } from '@/ui/commons/Pulsing';
import { Shadows } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { COVER_OVERLAP, HEADER_TOP } from './layout';

const dishes = ['62%', '48%', '70%', '55%'] as const;

/** The placeholder for a merchant's page while it loads. */
export const MerchantSkeleton = () => (
  <View WHITE style={styles.page}>
    <Pulsing style={styles.page}>
      <View GREY_LOADING_CONTENT_BACKGROUND style={styles.cover} />
      <View WHITE style={styles.card}>
        <View GREY_LOADING_CONTENT_BACKGROUND style={styles.name} />
        <View GREY_LOADING_CONTENT_BACKGROUND style={styles.address} />
      </View>
      <View style={styles.facts}>
        <View GREY_LOADING_CONTENT_BACKGROUND style={[styles.line, styles.offer]} />
        <View GREY_LOADING_CONTENT_BACKGROUND style={[styles.line, styles.rating]} />
      </View>
      <View GREY_200 style={styles.band} />
      <View GREY_LOADING_CONTENT_BACKGROUND style={styles.title} />
      <View style={styles.dishes}>
        {dishes.map((width) => (
          <View key={width} style={styles.dish}>
            <View GREY_LOADING_CONTENT_BACKGROUND style={styles.picture} />
            <View GREY_LOADING_CONTENT_BACKGROUND style={[styles.line, { width }]} />
            <View GREY_LOADING_CONTENT_BACKGROUND style={[styles.line, styles.price]} />
          </View>
        ))}
      </View>
    </Pulsing>
    <CustomNavigationBar transparent containerStyle={styles.bar} leftButton={<LeaveButton />} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  bar: { position: 'absolute', left: 0, right: 0, top: 0 },
  cover: { position: 'absolute', left: 0, right: 0, top: 0, height: HEADER_TOP + COVER_OVERLAP },
  card: {
    ...Shadows.black04,
    height: 116,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    marginTop: HEADER_TOP,
    marginHorizontal: 16,
    borderRadius: 8,
  },
  name: { width: '56%', height: 28, borderRadius: 8 },
  address: { width: '75%', height: 14, borderRadius: 4 },
  facts: { height: 149, gap: 31, paddingTop: 29, paddingHorizontal: 16 },
  line: { height: 14, borderRadius: 4 },
  offer: { width: '45%' },
  rating: { width: '60%' },
  band: { height: 8 },
  title: { width: 120, height: 20, marginTop: 41, marginBottom: 13, marginLeft: 16, borderRadius: 4 },
  dishes: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, paddingHorizontal: 16 },
  dish: { flexBasis: '40%', flexGrow: 1, gap: 10, marginBottom: 12 },
  picture: { aspectRatio: 1, borderRadius: 8 },
  price: { width: 64 },
});
