/** Of what a customer writes to the store or to the rider: the most characters that the service takes. */
export const LONGEST_NOTE = 255;
