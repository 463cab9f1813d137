import * as SplashScreen from 'expo-splash-screen';

/** Keeps the picture that covers the start until the app takes it away. */
export const keepSplash = () => void SplashScreen.preventAutoHideAsync();

export const hideSplash = () => SplashScreen.hide();
