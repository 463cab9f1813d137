import { BackHandler } from 'react-native';
import { isAndroid } from '@/utils/system';

/** Whether the phone has a button for the way back. */
export const hasBackButton = isAndroid;

/** Listens to the phone's back button. When the listener returns false, the navigators handle the press. */
export function onBackButton(listener: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}

export const exitApp = () => BackHandler.exitApp();
