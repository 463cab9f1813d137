/** On a phone animations don't hold up lists. */
export const keepListsFree = () => undefined;
