import { setStringAsync } from 'expo-clipboard';

/** Copies a text to the clipboard; false when the phone or browser doesn't allow it. */
export const copyText = (text: string) =>
  setStringAsync(text).then(
    () => true,
    () => false,
  );
