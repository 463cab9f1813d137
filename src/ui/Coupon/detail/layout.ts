export const COVER_HEIGHT = 264;
/** How far the card lies over the cover. */
export const CARD_OVERLAP = 40;
