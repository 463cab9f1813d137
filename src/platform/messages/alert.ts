import { Alert } from 'react-native';
import { translate } from '@/i18n/translate';
import type { AlertOptions } from './alertOptions';

/** Shows a system alert, which closes only with one of its buttons; returns the index of that button. */
export function alert({ title = '', message, buttons = [{ text: translate('alert.button.ok') }] }: AlertOptions) {
  return new Promise<number>((answer) => {
    Alert.alert(
      title,
      message,
      buttons.map((button, position) => ({ ...button, onPress: () => answer(position) })),
      { cancelable: false },
    );
  });
}
