/** Tells lines of a list apart; neither a promise nor a secret. */
export const getUniqueString = () => Math.random().toString(36).slice(2);
