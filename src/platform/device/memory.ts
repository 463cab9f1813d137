import { Image } from 'expo-image';
import { AppState } from 'react-native';

/** Calls the listener when the phone runs low on memory. */
export function onLowMemory(listener: () => void) {
  const subscription = AppState.addEventListener('memoryWarning', listener);
  return () => subscription.remove();
}

export const clearPictures = () => Image.clearMemoryCache();

/** Loads a picture that will be shown soon. */
export const fetchPicture = (address: string) => Image.prefetch(address);
