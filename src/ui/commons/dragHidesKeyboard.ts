/** `<ScrollView {...dragHidesKeyboard}>`: whoever looks further has ended typing. */
export const dragHidesKeyboard = { keyboardDismissMode: 'on-drag' } as const;
