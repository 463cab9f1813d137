import * as SecureStore from 'expo-secure-store';

const KEY = 'zorbin.session';
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** One secret, readable by this app alone once the phone has been unlocked, and never copied to another phone. */
export const readSecret = () => SecureStore.getItemAsync(KEY, options);
export const writeSecret = (text: string) => SecureStore.setItemAsync(KEY, text, options);
export const clearSecret = () => SecureStore.deleteItemAsync(KEY, options);
