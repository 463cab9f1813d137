import { build } from '@/platform/build';

/** The site on which the local service imitates wallets and card gateways. */
export const getWalletSite = () => build.apiUrl.replace('//localhost', '//wallets.localhost');
