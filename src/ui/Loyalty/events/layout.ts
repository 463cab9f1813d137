import { DeviceInitialWidth, STANDARD_DEVICE_WIDTH, StatusBarHeight } from '@/ui/commons/layout';

/** The space above the first event. */
export const HEADER_HEIGHT = 242 + StatusBarHeight;
export const HERO_HEIGHT = 192;

export const TILE_WIDTH = DeviceInitialWidth / 2 - 26;
export const TILE_HEIGHT = (TILE_WIDTH * 217) / 162;

/** Makes large texts and pictures smaller on narrow phones, so that they don't wrap or overlap. */
export const SCALE = Math.min(1, DeviceInitialWidth / STANDARD_DEVICE_WIDTH);
