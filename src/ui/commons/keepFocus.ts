/** On phones a disabled button keeps the screen reader's focus. */
export const keepFocus = () => {};
