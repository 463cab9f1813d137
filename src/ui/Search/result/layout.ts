/** The left edge of the texts in a merchant's card, beside the picture. */
export const TEXT_LEFT = 116;
