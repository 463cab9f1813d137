let tell = () => {};

/** Comes true when the first screen has been drawn. */
export const firstScreen = new Promise<void>((resolve) => {
  tell = resolve;
});

/** For the root view. */
export const tellFirstScreen = () => tell();
