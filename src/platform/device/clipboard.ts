import { setStringAsync } from 'expo-clipboard';
import { tellFailure } from '@/platform/messages/tellFailure';

/** Copies a text to the clipboard. If the phone or browser doesn't allow it, tells the customer and returns false. */
export async function copyText(text: string) {
  // In a browser it returns false or throws, on a phone it only throws.
  const isCopied = await setStringAsync(text).catch(() => false);
  if (!isCopied) tellFailure();
  return isCopied;
}
