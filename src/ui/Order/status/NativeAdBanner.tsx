import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { PlayableAd } from '@/model/order/advertisement';
import type { RouteName } from '@/navigation/routes';
import { openOutside } from '@/platform/device/links';
import { showToast } from '@/platform/messages/toast';
import { sendEvent } from '@/platform/vendors/analytics';
import { useSelector } from '@/store/hooks';
import { selectNativeAdvertisements } from '@/store/order/orders';
import { DeviceInitialWidth, STANDARD_DEVICE_WIDTH } from '@/ui/commons/layout';
import { NcrCarousel } from '@/ui/commons/Ncr/NcrCarousel';
import { NcrItem } from '@/ui/commons/Ncr/NcrItem';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { SectionSeparator } from '@/ui/commons/SectionSeparator';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { Video } from '@/ui/commons/video/Video';

const SLIDE = (343 / STANDARD_DEVICE_WIDTH) * DeviceInitialWidth;
const HEIGHT = (SLIDE * 171) / 343;

type Props = {
  readonly screenName: RouteName;
  /** The side on which a grey band separates it from the rest. */
  readonly separator: 'top' | 'bottom';
};

/** Advertisements for customers who are waiting. Hidden if there are none. */
export function NativeAdBanner({ screenName, separator }: Props) {
  const ads = useSelector(selectNativeAdvertisements);
  const [current, setCurrent] = useState(0);
  if (ads.length === 0) return null;

  const open = ({ id, url, targetUrl = '' }: PlayableAd) => {
    // An advertiser's link never opens a screen of the app.
    if (targetUrl) void openOutside(targetUrl);
    sendEvent('select ad banner', { screenName, id, url });
  };
  return (
    <View>
      {separator === 'top' && <SectionSeparator />}
      <Text body1Reg GREY_700 style={styles.heading}>
        {translate('ad.checkout')}
      </Text>
      <NcrCarousel
        data={ads}
        onIndexChange={setCurrent}
        containerCustomStyle={styles.slides}
        renderItem={({ item, index }) => <Slide ad={item} index={index} current={current} onPress={() => open(item)} />}
      />
      {separator === 'bottom' && <SectionSeparator />}
    </View>
  );
}

const ignore = () => undefined;

type SlideProps = { readonly ad: PlayableAd; readonly index: number; readonly current: number; readonly onPress: () => void };

function Slide({ ad, index, current, onPress }: SlideProps) {
  const { type, url, imageUrl, title, actionTitle, impressionUrl, clickUrl } = ad;
  return (
    <NcrItem impressionUrl={impressionUrl} clickUrl={clickUrl} onPress={onPress} testID="native_ad" style={styles.slide}>
      <View GREY_100 style={styles.creative}>
        {type === 'video' ? (
          <Video
            uri={url}
            poster={imageUrl ?? ''}
            isPaused={index !== current}
            isMuted
            onLoad={ignore}
            onProgress={ignore}
            onEnd={ignore}
            onError={() => showToast(translate('common.error_title'))}
            style={styles.picture}
          />
        ) : (
          <NetworkImage uri={url} style={styles.picture} />
        )}
        <Text overline1Reg WHITE style={styles.tag}>
          {translate('ad.sponsor').toUpperCase()}
        </Text>
      </View>
      <View style={styles.words}>
        {title ? (
          <Text body1Med GREY_950 numberOfLines={2}>
            {title}
          </Text>
        ) : null}
        <Text body1Med MINT_400>
          {actionTitle || translate('ad.learn_more')}
        </Text>
      </View>
    </NcrItem>
  );
}

const styles = StyleSheet.create({
  heading: { marginTop: 12, marginHorizontal: 16 },
  slides: { marginVertical: 12 },
  slide: { width: SLIDE, paddingRight: 12 },
  creative: { width: SLIDE - 12, height: HEIGHT, borderRadius: 8, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  tag: {
    position: 'absolute',
    top: 12,
    right: 30,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: ColorPalette.BLACK_BACKGROUND_TRANSPARENT_60,
  },
  words: { height: 70, paddingTop: 10, gap: 2 },
});
