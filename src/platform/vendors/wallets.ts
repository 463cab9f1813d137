import { askVendor, hasVendors } from '@/platform/vendors/askVendor';
import { openWalletApp, showWalletPage } from './walletApps';

/**
 * Opens a wallet by a link in that app's own scheme; tells whether there is one to open.
 * In development the local service plays the wallets, each as a page.
 */
export async function openWallet(link: string) {
  if (!hasVendors()) return openWalletApp(link);
  const { page } = await askVendor<{ readonly page: string | null }>('wallets', { link });
  if (page) showWalletPage(page);
  return page !== null;
}

/** For vendors whose own kit belongs into the app. No release build has them yet: false, it can't pay this way. */
export async function openWalletKit(link: string) {
  if (!hasVendors()) return false;
  await openWallet(link);
  return true;
}
