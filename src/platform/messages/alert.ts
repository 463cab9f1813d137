import { Alert } from 'react-native';
import { translate } from '@/i18n/translate';
import { AppStateTypes } from '@/model/app/appState';
import { getAppState, onAppStateChange } from '@/platform/device/appState';
import type { AlertOptions } from './alertOptions';

/**
 * Shows a system alert, which closes only with one of its buttons; returns the index of that button.
 * Android also closes it when another alert opens, and when it draws the app anew: that returns -1.
 */
export async function alert({ title = '', message, buttons = [{ text: translate('alert.button.ok') }] }: AlertOptions) {
  await comeToFront();
  return new Promise<number>((answer) => {
    Alert.alert(
      title,
      message,
      buttons.map((button, position) => ({ ...button, onPress: () => answer(position) })),
      { cancelable: false, onDismiss: () => answer(-1) },
    );
  });
}

/** Android never shows an alert that was opened in the background. */
async function comeToFront() {
  if (getAppState() !== AppStateTypes.background) return;
  await new Promise<void>((resolve) => {
    const stop = onAppStateChange((state) => {
      if (state !== AppStateTypes.active) return;
      stop();
      resolve();
    });
  });
}
