import { DeviceInitialWidth, STANDARD_DEVICE_WIDTH, StatusBarHeight } from '@/ui/commons/layout';

/** The room over the first event, and that of the bar within it. */
export const HEADER_HEIGHT = 242 + StatusBarHeight;
export const HEADER_MARGIN = 50;
export const HERO_HEIGHT = 192;

export const TILE_WIDTH = DeviceInitialWidth / 2 - 26;
export const TILE_HEIGHT = (TILE_WIDTH * 217) / 162;

/** Large words and the picture beside them get smaller on a narrow phone, so that none of them breaks or lies on the other. */
export const SCALE = Math.min(1, DeviceInitialWidth / STANDARD_DEVICE_WIDTH);
