import { StatusBarHeight } from '@/ui/commons/layout';
import { isIOS } from '@/utils/system';

const hasNotch = isIOS && StatusBarHeight > 20;

/** The height of the fixed bar, and the space above the white panel at first. */
export const HEADER_MARGIN = 50 + StatusBarHeight;
export const HEADER_LARGER_HEIGHT = (hasNotch ? 160 : 180) + StatusBarHeight;
