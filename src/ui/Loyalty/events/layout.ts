import { DeviceInitialWidth, StatusBarHeight } from '@/ui/commons/layout';

/** The room over the first event, and that of the bar within it. */
export const HEADER_HEIGHT = 242 + StatusBarHeight;
export const HEADER_MARGIN = 50;
export const HERO_HEIGHT = 192;

export const TILE_WIDTH = DeviceInitialWidth / 2 - 26;
export const TILE_HEIGHT = (TILE_WIDTH * 217) / 162;
