import { DeviceInitialWidth } from '@/ui/commons/layout';

/** The height of a dish's picture. */
export const IMAGE_HEIGHT = Math.round(DeviceInitialWidth * 0.64);
