import * as SplashScreen from 'expo-splash-screen';
import { firstScreen } from './firstScreen';

/** Keeps the picture that covers the start until the app takes it away. */
export const keepSplash = () => void SplashScreen.preventAutoHideAsync();

/** It goes when something stands behind it. */
export const hideSplash = () => void firstScreen.then(SplashScreen.hide);
