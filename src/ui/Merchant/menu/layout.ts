import { StatusBarHeight } from '@/ui/commons/layout';

/** Points of the merchant's page, from its upper edge. */
export const COVER_HEIGHT = 264;
export const BAR_HEIGHT = 48;

/** Both bars that stay at the top: the way back and the search, and the parts of the menu. */
export const STICKY_HEIGHT = StatusBarHeight + 2 * BAR_HEIGHT;

/** Where the merchant's header begins, whose upper part lies over the cover. */
export const HEADER_TOP = COVER_HEIGHT - STICKY_HEIGHT;

/** How much of the header lies over the cover. */
export const COVER_OVERLAP = 56;

/** How far the menu is scrolled when the header has come up to the first bar: then the cover has gone, and both bars stand. */
export const COLLAPSE_DISTANCE = HEADER_TOP - BAR_HEIGHT;
