import { call } from 'typed-redux-saga';
import { translate } from '@/i18n/translate';
import { alert } from '@/platform/messages/alert';
import { openWallet } from '@/platform/vendors/wallets';

/** Opens a wallet's own app; says so when the phone has none. */
export function* openWalletOrTell(link: string) {
  const isOpen = yield* call(openWallet, link);
  if (!isOpen) yield* call(alert, { message: translate('alert.message.app_not_installed') });
  return isOpen;
}
