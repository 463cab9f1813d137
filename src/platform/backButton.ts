import { BackHandler } from 'react-native';
import { isAndroid } from '@/utils/system';

/** Whether the phone has a button for the way back. */
export const hasBackButton = isAndroid;

/** Asks what the phone's back button does on a screen; with false it is left to the navigators. */
export function onBackButton(listener: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}

export const exitApp = () => BackHandler.exitApp();
