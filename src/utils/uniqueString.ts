/** An id for a line of a list, or the key by which the service makes only one order of a repeated request. Not safe enough for secrets. */
export const getUniqueString = () => Math.random().toString(36).slice(2);
