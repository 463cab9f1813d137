import { BackHandler } from 'react-native';

/** Asks what the phone's back button does on a screen; with false it is left to the navigators. */
export function onBackButton(listener: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}

export const exitApp = () => BackHandler.exitApp();
