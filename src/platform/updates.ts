import * as Updates from 'expo-updates';
import { translate } from '@/i18n/translate';
import { alert } from './alert';

type Update = { readonly isMandatory: boolean };

/**
 * New program code over the air. A build has it only with an address and a certificate of its own:
 * the phone then installs nothing that isn't signed with it. Other builds never have an update.
 */
export async function checkForUpdate(): Promise<Update | null> {
  if (!Updates.isEnabled) return null;
  const { isAvailable, manifest } = await Updates.checkForUpdateAsync();
  return isAvailable ? { isMandatory: (manifest as { metadata?: { isMandatory?: string } }).metadata?.isMandatory === 'true' } : null;
}

/** Fetches the update. A mandatory one is announced and starts at once, any other with the next start of the app. */
export async function sync({ isMandatory }: Update) {
  await Updates.fetchUpdateAsync();
  if (!isMandatory) return;
  await alert({
    title: translate('alert.title.code_push'),
    message: translate('alert.message.code_push'),
    buttons: [{ text: translate('alert.button.continue') }],
  });
  await Updates.reloadAsync();
}
