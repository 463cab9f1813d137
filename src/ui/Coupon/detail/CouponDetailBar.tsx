import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { setStatusBarStyle } from '@/platform/statusBar';
import { CustomNavigationBar } from '@/ui/commons/CustomNavigationBar';
import { Icon } from '@/ui/commons/Icon';
import { StatusBarHeight } from '@/ui/commons/layout';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { CARD_OVERLAP, COVER_HEIGHT } from './layout';

/** Where the card comes under the bar. */
const EDGE = COVER_HEIGHT - CARD_OVERLAP - StatusBarHeight;

/** Floats over the cover, and becomes a bar like others once the cover is gone. */
export function CouponDetailBar({ scrollY, leave }: { readonly scrollY: Animated.Value; readonly leave: 'Back' | 'Close' }) {
  const [isSolid, setIsSolid] = useState(false);
  useEffect(() => {
    const listener = scrollY.addListener(({ value }) => setIsSolid(value >= EDGE));
    return () => scrollY.removeListener(listener);
  }, [scrollY]);
  useEffect(() => setStatusBarStyle(!isSolid), [isSolid]);

  const opacity = scrollY.interpolate({ inputRange: [EDGE, EDGE + 40], outputRange: [0, 1], extrapolate: 'clamp' });
  return (
    <View style={styles.bar}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.ground, { opacity }]} />
      <CustomNavigationBar
        transparent
        titleText={isSolid ? translate('title.coupon_detail') : undefined}
        leftButton={
          <Icon
            name={leave}
            fill={isSolid ? ColorPalette.BLACK : ColorPalette.WHITE}
            testID={leave === 'Back' ? 'back_button' : 'close_button'}
            onPress={NavigationService.back}
          />
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
  ground: { backgroundColor: ColorPalette.WHITE, borderBottomWidth: 1, borderBottomColor: ColorPalette.GREY_200 },
});
