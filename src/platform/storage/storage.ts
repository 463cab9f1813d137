import AsyncStorage from '@react-native-async-storage/async-storage';

export const readText = (key: string) => AsyncStorage.getItem(key);
export const writeText = (key: string, text: string) => AsyncStorage.setItem(key, text);
export const removeTexts = (keys: readonly string[]) => AsyncStorage.multiRemove([...keys]);
