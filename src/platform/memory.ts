import { Image } from 'expo-image';
import { AppState } from 'react-native';

/** Tells when the phone is short of memory. */
export function onLowMemory(listener: () => void) {
  const subscription = AppState.addEventListener('memoryWarning', listener);
  return () => subscription.remove();
}

/** Lets go of the pictures that are held ready. */
export const clearPictures = () => Image.clearMemoryCache();

/** Holds a picture ready that will be seen soon. */
export const fetchPicture = (address: string) => Image.prefetch(address);
