import { Alert } from 'react-native';
import { translate } from '@/i18n/translate';
import type { AlertOptions } from './alertOptions';

/** Shows a system alert, which goes only by one of its buttons; answers with that button's position. */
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
