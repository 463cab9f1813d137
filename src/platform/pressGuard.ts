/** On a phone the screens' transitions take no presses. */
export const guardPresses = () => undefined;
