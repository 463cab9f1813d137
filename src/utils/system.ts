/** The bundler replaces this for each target. A browser counts as an Android phone. */
export const isIOS = process.env.EXPO_OS === 'ios';
export const isAndroid = !isIOS;
