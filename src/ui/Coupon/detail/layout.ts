export const COVER_HEIGHT = 264;
/** How far the card overlaps the cover. */
export const CARD_OVERLAP = 40;
