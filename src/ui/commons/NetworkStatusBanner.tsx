import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { selectIsNetworkConnected } from '@/store/app/appScreen';
import { useSelector } from '@/store/hooks';
import { AboveSheets } from './AboveSheets';
import { StatusBarHeight } from './layout';
import { glide } from './motion';
import { Picture } from './Picture';
import { ShowAfter } from './ShowAfter';
import { useNews } from './speech';
import { Text } from './Text';
import { ColorPalette } from './theme';

const HEIGHT = 37 + StatusBarHeight;

/** Appears at the upper edge for a few seconds when the connection is lost, and when it is back. */
export function NetworkStatusBanner() {
  const isConnected = useSelector(selectIsNetworkConnected);
  const shown = useRef(isConnected);
  const [hasNews, setHasNews] = useState(false);
  const [offset] = useState(() => new Animated.Value(-HEIGHT));

  useEffect(() => {
    if (isConnected === shown.current) return;
    shown.current = isConnected;
    setHasNews(true);
    const slide = (toValue: number) => glide(offset, toValue, 300);
    const visit = Animated.sequence([slide(0), Animated.delay(isConnected ? 5000 : 3000), slide(-HEIGHT)]);
    visit.start();
    return () => visit.stop();
  }, [isConnected, offset]);

  const news = hasNews ? translate(isConnected ? 'internet_connected' : 'internet_disconnected') : '';
  useNews(news);
  return (
    <AboveSheets opening={String(isConnected)}>
      <Animated.View
        // The news is said, so an iPhone has no reason to lead its screen reader here.
        accessibilityElementsHidden
        style={[styles.banner, isConnected ? styles.connected : styles.disconnected, { transform: [{ translateY: offset }] }]}
      >
        <Text title4Reg WHITE numberOfLines={1} aria-live="polite">
          {news}
        </Text>
        {/* Held ready for the screens that fail meanwhile: without a connection a browser can't fetch it. The first screen's pictures go before. */}
        <ShowAfter milliseconds={1000}>
          <Picture name="img_no_internet" width={1} style={styles.ready} />
        </ShowAfter>
      </Animated.View>
    </AboveSheets>
  );
}

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: HEIGHT,
    paddingTop: StatusBarHeight,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  ready: { position: 'absolute', opacity: 0 },
  connected: { backgroundColor: ColorPalette.GREEN_800 },
  disconnected: { backgroundColor: ColorPalette.RED_400 },
});
