import { DeviceInitialWidth, StatusBarHeight } from '@/ui/commons/layout';

/** The height of the fixed bar, and the space above the white sheet at first. */
export const BAR_HEIGHT = 50 + StatusBarHeight;
export const HEADER_HEIGHT = 180 + StatusBarHeight;
/** The same with the elements that overlap the sheet's upper edge. */
export const HEADER_LARGER_HEIGHT = 285 + StatusBarHeight;

/** Between the cards, and beside them. */
export const GAP = 16;
/** Two fit on a phone held upright. */
export const CARD_WIDTH = (DeviceInitialWidth - 3 * GAP) / 2;
