import * as SplashScreen from 'expo-splash-screen';

void SplashScreen.preventAutoHideAsync();

/** Takes away the picture that covers the start. */
export const hideSplash = () => SplashScreen.hide();
