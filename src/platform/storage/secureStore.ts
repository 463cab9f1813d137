import * as SecureStore from 'expo-secure-store';

const KEY = 'zorbin.session';
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** Stores one secret that only this app can read, after the phone was unlocked once. It is never copied to another phone. */
export const readSecret = () => SecureStore.getItemAsync(KEY, options);
export const writeSecret = (text: string) => SecureStore.setItemAsync(KEY, text, options);
export const clearSecret = () => SecureStore.deleteItemAsync(KEY, options);
