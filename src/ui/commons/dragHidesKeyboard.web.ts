import { Keyboard } from 'react-native';

/** A browser also scrolls by itself, to show the field that one types in: only a finger ends the typing. */
export const dragHidesKeyboard = { onTouchMove: () => Keyboard.dismiss() };
