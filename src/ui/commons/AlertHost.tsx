/** Phones draw alerts themselves. */
export const AlertHost = () => null;
