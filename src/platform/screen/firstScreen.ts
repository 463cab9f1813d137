let tell = () => {};

/** Resolves when the first screen has been drawn. */
export const firstScreen = new Promise<void>((resolve) => {
  tell = resolve;
});

/** Called by the root view. */
export const tellFirstScreen = () => tell();

/** Time for the first screen to show its pictures and fonts, in milliseconds. */
const HEAD_START = 300;

/** Delays work that the first screen doesn't need: `await afterFirstScreen`. */
export const afterFirstScreen = firstScreen.then(() => new Promise<void>((resolve) => setTimeout(resolve, HEAD_START)));
