import * as Updates from 'expo-updates';
import { translate } from '@/i18n/translate';
import { openOutside } from '@/platform/device/links';
import { alert } from '@/platform/messages/alert';

type Update = { readonly isMandatory: boolean };

/**
 * Looks for new program code over the air. Only builds with an update address and a certificate support that:
 * the phone installs nothing that isn't signed with the certificate. Other builds never find an update.
 */
export async function checkForUpdate(): Promise<Update | null> {
  if (!Updates.isEnabled) return null;
  const { isAvailable, manifest } = await Updates.checkForUpdateAsync();
  return isAvailable ? { isMandatory: (manifest as { metadata?: { isMandatory?: string } }).metadata?.isMandatory === 'true' } : null;
}

/** Downloads the update. A mandatory one is announced and starts when the customer agrees, others with the next start of the app. */
export async function sync({ isMandatory }: Update) {
  await Updates.fetchUpdateAsync();
  if (!isMandatory) return;
  const answer = await alert({
    title: translate('alert.title.code_push'),
    message: translate('alert.message.code_push'),
    buttons: [{ text: translate('alert.button.continue') }],
  });
  // Another alert may have closed this one: the restart would interrupt the customer.
  if (answer === 0) await Updates.reloadAsync();
}

/** Leads to the app's newest version, which is in the store. */
export const openNewVersion = (storePage: string) => openOutside(storePage);
