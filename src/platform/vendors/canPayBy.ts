import { build } from '@/platform/build';
import { hasVendors } from './askVendor';
import { takesCards } from './cardGateway';
import { canOpenApps } from './walletApps';

const opensWallets = () => hasVendors() || canOpenApps();

/** What some payment methods need, by the service's name for them. */
const needs: Readonly<Record<string, () => boolean>> = {
  CARD: takesCards,
  // The kits of these wallets aren't part of builds for customers.
  ZALO: hasVendors,
  VNP: hasVendors,
  VTP: () => hasVendors() || build.viettelPayUrl !== '',
  VNPW: opensWallets,
  APPOTA: opensWallets,
};

/** Whether this build of the app supports one of the service's payment methods. */
export const canPayBy = (method = '') => needs[method.toUpperCase()]?.() ?? true;

/** Whether a method is offered to customers who haven't linked it. MoMo is linked in its app, and then pays without it. */
export const canOfferUnlinked = (method: string) => method !== 'MOMO' || opensWallets();
