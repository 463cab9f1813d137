import { DeviceInitialWidth, StatusBarHeight } from '@/ui/commons/layout';

/** The bar that stays, and the room over the white sheet before anything moves. */
export const BAR_HEIGHT = 50 + StatusBarHeight;
export const HEADER_HEIGHT = 180 + StatusBarHeight;
/** Of what floats over the sheet's upper edge. */
export const HEADER_LARGER_HEIGHT = 285 + StatusBarHeight;

export const CARD_WIDTH = (DeviceInitialWidth - 48) / 2;
