/*
 * Draws the head of a flash sale: a logo, the time, a description and a picture that slides in.
 * During a sale it counts down to the end, and before one it names the hour at which the next
 * begins. The clock hook gets the callback for the change, which is either the parent's or a
 * reload of the section through the store.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { FlashSaleHeaderProps } from '@/model/home/dynamicSection';
import { getUpcomingTimeFrame } from '@/model/home/flashSale';
import { getFlashSaleSection } from '@/store/home/actions';
import { useDispatch } from '@/store/hooks';
import { Icon } from '@/ui/commons/Icon';
import { Image } from '@/ui/commons/Image';
import { isMotionUnwanted, useNativeDriver } from '@/ui/commons/motion';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { toViewStyle } from '@/ui/commons/toViewStyle';
import { View } from '@/ui/commons/View';
import { timestampToTime } from '@/utils/date';
import { Countdown } from './Countdown';
import { useSaleClock } from './useSaleClock';

/**
 * The look comes from the section's settings, and each picture has a built-in one to replace it
 * when its address is missing.
 */
type Props = Pick<
  FlashSaleHeaderProps,
  'data' | 'isAvailable' | 'titleStyle' | 'subTitleStyle' | 'leftImageUrl' | 'leftImageStyle' | 'rightImageUrl' | 'rightImageStyle'
> & {
  /** Called when the sale begins or ends, instead of loading the section again. */
  readonly onFinish?: () => void;
};

/** The time until a sale ends or begins. */
export function FlashSaleHeader({ data, isAvailable, onFinish, titleStyle, subTitleStyle, ...images }: Props) {
  const { leftImageUrl, leftImageStyle, rightImageUrl, rightImageStyle } = images;
  const { metadata, description } = data;
  const dispatch = useDispatch();
  // Asks for the section again with the link and method that came in its own metadata.
  const reload = () => void dispatch(getFlashSaleSection({ url: metadata?.reloadLink, method: metadata?.reloadMethod }));
  // An end of null hides both the countdown and the starting time. The parent's onFinish takes the
  // place of the reload, so the two never run for the same change.
  const end = useSaleClock(isAvailable, data, onFinish ?? reload);
  // Used only while no sale is running; without a next time frame no starting time is shown.
  const next = getUpcomingTimeFrame(data);
  const translateX = useSlideIn();
  // The item's rightImageStyle comes after the animated transform, so a transform in it would
  // replace the slide.
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <View style={styles.line}>
          {leftImageUrl ? (
            <Image source={leftImageUrl} accessibilityLabel={data.name} style={[styles.leftImage, toViewStyle(leftImageStyle)]} />
          ) : (
            <Icon name="FlashSaleLogo" width={98} height={22} accessibilityLabel={data.name} />
          )}
          {end !== null && isAvailable && <Countdown end={end} />}
          {end !== null && !isAvailable && next && (
            <Text title4Med ORANGE_900 style={toViewStyle(titleStyle)}>
              {translate('flash_sale.starts_at', { time: timestampToTime(next.start, '[hh]h[mm]') }).toLowerCase()}
            </Text>
          )}
        </View>
        {description ? (
          <Text body1Reg GREY_600 numberOfLines={2} style={toViewStyle(subTitleStyle)}>
            {description}
          </Text>
        ) : null}
      </View>
      <Animated.View style={[styles.rightImage, { transform: [{ translateX }] }, toViewStyle(rightImageStyle)]}>
        {rightImageUrl ? (
          <Image source={rightImageUrl} contentFit="contain" style={styles.whole} />
        ) : (
          <Picture name="flash_sale_icon" style={styles.whole} />
        )}
      </Animated.View>
    </View>
  );
}

/** Slides in once from the side. */
function useSlideIn() {
  // The state's initializer runs once, so the same animated value survives each new drawing. It
  // begins 100 points to the right, or in its final place if motion is unwanted.
  const [x] = useState(() => new Animated.Value(isMotionUnwanted() ? 0 : 100));
  useEffect(() => {
    // Waits a second before it starts. The value never changes its identity, so the effect doesn't
    // restart the slide when the header is drawn again.
    Animated.spring(x, { toValue: 0, delay: 1000, velocity: 1, speed: 1, useNativeDriver }).start();
  }, [x]);
  return x;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  words: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  leftImage: { width: 40, height: 40 },
  rightImage: { width: 80, height: 60 },
  whole: { width: '100%', height: '100%' },
});
