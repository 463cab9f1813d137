import { BackHandler } from 'react-native';

/** Calls back when the phone's back button is pressed, before the navigators see it; the newest listener alone gets the press. */
export function onBackPress(listener: () => void) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    listener();
    return true;
  });
  return () => subscription.remove();
}
