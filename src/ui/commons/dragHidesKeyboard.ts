/** `<ScrollView {...dragHidesKeyboard}>`: scrolling closes the keyboard. */
export const dragHidesKeyboard = { keyboardDismissMode: 'on-drag' } as const;
