/** Under the texts of a merchant's card, beside its picture. */
export const UNDER_TEXTS = 116;
