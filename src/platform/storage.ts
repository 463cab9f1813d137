import AsyncStorage from '@react-native-async-storage/async-storage';

/** Texts under keys, kept on the device. */
export const readText = (key: string) => AsyncStorage.getItem(key);
export const writeText = (key: string, text: string) => AsyncStorage.setItem(key, text);
export const removeTexts = (keys: readonly string[]) => AsyncStorage.multiRemove([...keys]);
