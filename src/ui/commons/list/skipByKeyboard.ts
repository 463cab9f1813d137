import type { View } from 'react-native';

/** Only browsers move from button to button with a key. */
export function skipByKeyboard(_view: View | null) {}
