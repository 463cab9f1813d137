import { build } from '@/platform/build';

/** Where the local service plays wallets and card gateways. */
export const getWalletSite = () => build.apiUrl.replace('//localhost', '//wallets.localhost');
