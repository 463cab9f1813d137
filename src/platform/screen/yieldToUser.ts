/** Ends the current task, so that the phone can respond to its user between two parts of a long job. */
export const yieldToUser = () => new Promise<void>((resolve) => void setTimeout(resolve));
