/** Nobody waits for an answer here. */
export const yieldToUser = async () => {};
