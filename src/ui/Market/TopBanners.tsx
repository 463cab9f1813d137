import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { MarketBanner } from '@/model/market/marketHome';
import { NavigationService } from '@/navigation/NavigationService';
import { openAdPage } from '@/navigation/openAdPage';
import { sendEvent } from '@/platform/vendors/analytics';
import { Image } from '@/ui/commons/Image';
import { LogoPlaceholder } from '@/ui/commons/LogoPlaceholder';
import { DeviceInitialWidth, STANDARD_DEVICE_WIDTH } from '@/ui/commons/layout';
import { Carousel } from '@/ui/commons/list/Carousel';
import { NcrItem } from '@/ui/commons/Ncr/NcrItem';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = { readonly banners: readonly MarketBanner[]; readonly storeId: string };

const WIDTH = (343 / STANDARD_DEVICE_WIDTH) * DeviceInitialWidth;
/** The space on each side of a banner. */
const GAP = 4;
const ADVERTISEMENT = 'advertisement';

/** The large pictures on top, one after another. */
export const TopBanners = ({ banners, storeId }: Props) => (
  <View style={styles.area}>
    <Carousel
      items={banners}
      itemWidth={(WIDTH + 2 * GAP) / DeviceInitialWidth}
      autoplay
      loop
      renderItem={(banner, index) => <BannerCard banner={banner} onPress={() => open(banner, index, storeId)} />}
    />
  </View>
);

function open({ type, link, title }: MarketBanner, index: number, storeId: string) {
  if (!link) return;
  const serviceType = 'DEFAULT';
  sendEvent('Select Banner Section', { index, from: 'Home', type: type === ADVERTISEMENT ? 'ads' : type, link, title, serviceType });
  const [, collectionId] = /^\w+:\/\/collections\/([\w-]+)\/isSpecific$/.exec(link) ?? [];
  if (type === ADVERTISEMENT) openAdPage(link);
  else if (type === 'WEB') NavigationService.navigate('WebView', { uri: link });
  else if (!collectionId) NavigationService.openUrl(link);
  else
    NavigationService.navigate('MerchantList', {
      path: `collections/${collectionId}`,
      currentKessaMarketStoreId: storeId,
      from: 'collectionSection',
    });
}

/** A banner counts as seen only once its picture has loaded. */
function BannerCard({
  banner: { imageUrl, title, impressionUrl, clickUrl },
  onPress,
}: {
  readonly banner: MarketBanner;
  readonly onPress: () => void;
}) {
  const [hasLoaded, setHasLoaded] = useState(false);
  return (
    <NcrItem activeOpacity={0.8} disabled={!hasLoaded} impressionUrl={impressionUrl} clickUrl={clickUrl} onPress={onPress} testID="banner">
      <LogoPlaceholder placeholderHidden={hasLoaded} containerStyle={styles.card}>
        {imageUrl ? <Image source={imageUrl} accessibilityLabel={title} onLoad={() => setHasLoaded(true)} style={StyleSheet.absoluteFill} /> : null}
      </LogoPlaceholder>
    </NcrItem>
  );
}

const styles = StyleSheet.create({
  area: { paddingVertical: 12 },
  card: {
    aspectRatio: 343 / 171,
    marginHorizontal: GAP,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: ColorPalette.BLACK_BORDER_RGB,
    overflow: 'hidden',
  },
});
