import * as SplashScreen from 'expo-splash-screen';
import { firstScreen } from './firstScreen';

/** Keeps the splash picture until the app hides it. */
export const keepSplash = () => void SplashScreen.preventAutoHideAsync();

/** Hides the splash as soon as the first screen is drawn. */
export const hideSplash = () => void firstScreen.then(SplashScreen.hide);
