/** An id for a line of a list. Not safe enough for secrets. */
export const getUniqueString = () => Math.random().toString(36).slice(2);
