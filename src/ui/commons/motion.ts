import { Easing } from 'react-native';

/** Phones move views beside the app's own work; a browser has no other thread for it. */
export const useNativeDriver = process.env.EXPO_OS !== 'web';

/** How things come to rest: quick at first, gently in the end. */
export const settle = Easing.out(Easing.cubic);
