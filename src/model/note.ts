/** The service's limit for notes to the merchant or the rider, in characters. */
export const LONGEST_NOTE = 255;
