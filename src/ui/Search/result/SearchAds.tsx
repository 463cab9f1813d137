import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { Advertisement } from '@/model/order/advertisement';
import { openOutside } from '@/platform/device/links';
import { Image } from '@/ui/commons/Image';
import { DeviceInitialWidth, STANDARD_DEVICE_WIDTH } from '@/ui/commons/layout';
import { NcrCarousel } from '@/ui/commons/Ncr/NcrCarousel';
import { NcrItem } from '@/ui/commons/Ncr/NcrItem';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';

export const SearchAds = ({ advertisements }: { readonly advertisements: readonly Advertisement[] }) => (
  <NcrCarousel data={advertisements} renderItem={({ item }) => <Ad {...item} />} containerCustomStyle={styles.slides} />
);

const Ad = ({ title, imageUrl, targetUrl, impressionUrl, clickUrl }: Advertisement) => (
  <NcrItem
    impressionUrl={impressionUrl}
    clickUrl={clickUrl}
    accessibilityLabel={title}
    // An advertiser's link never opens a screen of the app.
    onPress={() => targetUrl && void openOutside(targetUrl)}
    style={styles.slide}
  >
    <View GREY_100 style={styles.card}>
      <Image source={imageUrl} contentFit="cover" style={StyleSheet.absoluteFill} />
      <View BLACK_BACKGROUND_TRANSPARENT_60 style={styles.mark}>
        <Text overline1Reg WHITE>
          {translate('ad.sponsor')}
        </Text>
      </View>
    </View>
  </NcrItem>
);

const scale = DeviceInitialWidth / STANDARD_DEVICE_WIDTH;

const styles = StyleSheet.create({
  slides: { flexGrow: 0, paddingTop: 12 },
  slide: { width: 343 * scale, height: 171 * scale, paddingHorizontal: 4 },
  card: { flex: 1, borderRadius: 8, overflow: 'hidden' },
  mark: { position: 'absolute', top: 8, right: 8, paddingHorizontal: 6, paddingVertical: 2, borderRadius: 4 },
});
