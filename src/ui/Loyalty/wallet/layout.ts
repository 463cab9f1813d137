import { StatusBarHeight } from '@/ui/commons/layout';
import { isIOS } from '@/utils/system';

const hasNotch = isIOS && StatusBarHeight > 20;

/** The bar that stays, and the room over the white panel before anything moves. */
export const HEADER_MARGIN = 50 + StatusBarHeight;
export const HEADER_LARGER_HEIGHT = (hasNotch ? 160 : 180) + StatusBarHeight;
