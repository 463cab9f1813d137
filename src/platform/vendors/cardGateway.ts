import { build } from '@/platform/build';
import { hasVendors } from '@/platform/vendors/askVendor';
import { getWalletSite } from './walletSite';

/** Those on whose pages the app lets a card be entered. In development the local service plays one. */
const getOrigins = () => (build.cardGateways ? build.cardGateways.split(',') : hasVendors() ? [getWalletSite()] : []);

/** Whether a payment may be taken to this gateway. */
export const isCardGateway = (domain?: string) => domain !== undefined && getOrigins().includes(domain);

/** The local service has a page that does without. */
export const needsJquery = (domain: string) => domain !== getWalletSite();
