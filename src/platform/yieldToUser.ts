/** Ends the task in hand: whoever has much to do lets the phone answer its user between two pieces. */
export const yieldToUser = () => new Promise<void>((resolve) => void setTimeout(resolve));
