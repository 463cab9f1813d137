import { DeviceInitialWidth } from '@/ui/commons/layout';

/** How much of the screen a dish's picture takes. */
export const IMAGE_HEIGHT = Math.round(DeviceInitialWidth * 0.64);
