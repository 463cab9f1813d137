import { StatusBarHeight } from '@/ui/commons/layout';
import { isIOS } from '@/utils/system';

/** The height of the header. For a VIP its lower part is covered by the greeting card. */
export const HEADER_HEIGHT = isIOS ? 90 : 110;
export const HEADER_LARGER_HEIGHT = isIOS ? 90 : 100;
export const HEADER_MARGIN = 50;
export const HEADER_LARGER_MARGIN = 105;

/** The top of the content, and the distance from there to its white sheet. */
export const getContentPlace = (isVip: boolean) =>
  isVip
    ? { top: HEADER_LARGER_MARGIN + StatusBarHeight, sheetTop: HEADER_LARGER_HEIGHT + 30 }
    : { top: HEADER_MARGIN + StatusBarHeight, sheetTop: HEADER_HEIGHT + StatusBarHeight };
