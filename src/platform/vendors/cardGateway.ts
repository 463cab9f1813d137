import { build } from '@/platform/build';
import { hasVendors } from '@/platform/vendors/askVendor';
import { getWalletSite } from './walletSite';

/** The gateways on whose pages customers may enter a card. In development the local service has one. */
const getOrigins = () => (build.cardGateways ? build.cardGateways.split(',') : hasVendors() ? [getWalletSite()] : []);

export const takesCards = () => getOrigins().length > 0;

/** Whether a payment may be sent to this gateway. */
export const isCardGateway = (domain?: string) => domain !== undefined && getOrigins().includes(domain);

/** The local service's page works without it. */
export const needsJquery = (domain: string) => domain !== getWalletSite();
