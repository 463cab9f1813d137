/** Nobody waits for an answer here. */
export const breath = async () => {};
