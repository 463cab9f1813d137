import { isWalletAddress } from '@/platform/addresses';
import { askVendor, hasVendors } from '@/platform/vendors/askVendor';
import { openWalletApp, showWalletPage } from './walletApps';

/**
 * Opens a wallet by a link in its own scheme; returns whether there is one.
 * In development the local service imitates the wallets, each with a page.
 */
export async function openWallet(link: string) {
  // Checked in all builds, so that a new wallet fails in its first test, not on customers' phones.
  if (!isWalletAddress(link)) throw new Error(`src/platform/addresses.ts doesn't list the wallet of ${link.split(':', 1)}://`);
  if (!hasVendors()) return openWalletApp(link);
  const { page } = await askVendor<{ readonly page: string | null }>('wallets', { link });
  if (page) showWalletPage(page);
  return page !== null;
}

/** For vendors whose kit has to be part of the app. Builds for customers don't include these kits: they return false, and can't pay this way. */
export async function openWalletKit(link: string) {
  if (!hasVendors()) return false;
  await openWallet(link);
  return true;
}
