/** Written in by the bundler, for each target its own. A browser counts as an Android phone. */
export const isIOS = process.env.EXPO_OS === 'ios';
export const isAndroid = !isIOS;
