import { setStringAsync } from 'expo-clipboard';

/** Puts a text where the customer can paste it from; false when the phone or browser doesn't allow it. */
export const copyText = (text: string) =>
  setStringAsync(text).then(
    () => true,
    () => false,
  );
