import { Keyboard } from 'react-native';

/** Browsers also scroll by themselves to show the focused field, so only a touch closes the keyboard. */
export const dragHidesKeyboard = { onTouchMove: () => Keyboard.dismiss() };
