import type { Animated } from 'react-native';
import { StatusBarHeight } from '@/ui/commons/layout';
import { isIOS } from '@/utils/system';

/** What the header takes at the top. Of a VIP's, the greeting card covers the lower part. */
export const HEADER_HEIGHT = isIOS ? 90 : 110;
export const HEADER_LARGER_HEIGHT = isIOS ? 90 : 100;
export const HEADER_MARGIN = 50;
export const HEADER_LARGER_MARGIN = 105;

/** Where the content begins to scroll, and how far below that its white sheet begins. */
export const getContentPlace = (isVip: boolean) =>
  isVip
    ? { top: HEADER_LARGER_MARGIN + StatusBarHeight, sheetTop: HEADER_LARGER_HEIGHT + 30 }
    : { top: HEADER_MARGIN + StatusBarHeight, sheetTop: HEADER_HEIGHT + StatusBarHeight };

/** Moves with the content that is scrolled, between two ends. */
export const follow = (scrollY: Animated.Value, inputRange: number[], outputRange: number[]) =>
  scrollY.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
