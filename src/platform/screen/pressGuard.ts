/** Older iPhones ignore presses during a transition. Android, and iPhones from iOS 26, take them: there the button that pays waits by itself. */
export const guardPresses = () => undefined;
