/** The service's limit for notes, names and other short texts, in characters. Each text field of the app has it by default. */
export const LONGEST_NOTE = 255;
