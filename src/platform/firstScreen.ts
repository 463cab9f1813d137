let tell = () => {};

/** Comes true when the first screen has been drawn. */
export const firstScreen = new Promise<void>((resolve) => {
  tell = resolve;
});

/** For the root view. */
export const tellFirstScreen = () => tell();

/** How long it takes to show its pictures and letters. */
const HEAD_START = 300;

/** What nobody waits for comes after the first screen: `await afterFirstScreen`. */
export const afterFirstScreen = firstScreen.then(() => new Promise<void>((resolve) => setTimeout(resolve, HEAD_START)));
