/** A phone moves things beside its lists: they never wait for each other. */
export const keepListsFree = () => undefined;
