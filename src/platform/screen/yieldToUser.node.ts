/** Tests have no user who waits for a response. */
export const yieldToUser = async () => {};
