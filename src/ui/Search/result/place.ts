/** The left edge of the texts in a merchant's card, beside the picture. */
export const UNDER_TEXTS = 116;
