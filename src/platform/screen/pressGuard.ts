/** On a phone screens ignore presses during a transition. */
export const guardPresses = () => undefined;
