import { StatusBarHeight } from '@/ui/commons/layout';

/** Positions on the merchant's page, in points from the top. */
export const COVER_HEIGHT = 264;
export const BAR_HEIGHT = 48;

/** Both bars that stay at the top: the one with "back" and "search", and the one with the groups of the menu. */
export const STICKY_HEIGHT = StatusBarHeight + 2 * BAR_HEIGHT;

/** The top of the merchant's header, whose upper part overlaps the cover. */
export const HEADER_TOP = COVER_HEIGHT - STICKY_HEIGHT;

/** How much of the header overlaps the cover. */
export const COVER_OVERLAP = 56;

/** The scroll position at which the header reaches the first bar: then the cover is hidden and both bars are visible. */
export const COLLAPSE_DISTANCE = HEADER_TOP - BAR_HEIGHT;
