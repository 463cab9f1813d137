import { ColorPalette } from '@/ui/commons/theme';

/** The bars that lie over a photo. */
export const BAR_HEIGHT = 56;
export const barColor = ColorPalette.BLACK_BACKGROUND_TRANSPARENT_60;
