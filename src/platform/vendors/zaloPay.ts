import type { ZaloPayResponse } from '@/model/payment/results';
import { build } from '@/platform/build';
import { openOutside } from '@/platform/device/links';
import { getPageUrl } from '@/platform/pages';
import { callVendor } from '@/platform/vendors/callVendor';
import { onVendorEvent } from '@/platform/vendors/vendorEvents';
import { openWalletKit } from './wallets';

export const initZPDK = () => callVendor('zalopay', 'initZPDK', build.zaloPayAppId);

/** The tokens of all payments that were opened. ZaloPay can still report one whose screen has closed. */
const opened = new Set<string | undefined>();

/** Starts the payment of a transaction; false when this build can't. `onPayZalo` reports the result. */
export function payOrder(zptranstoken: string) {
  opened.add(zptranstoken);
  return openWalletKit(`zalopay://pay?${new URLSearchParams({ zptranstoken })}`);
}

export const wasOpened = ({ zpTranstoken }: ZaloPayResponse) => opened.has(zpTranstoken);

export const installApp = () => openOutside(getPageUrl('store'));

export const onPayZalo = (listener: (response: ZaloPayResponse) => void) => onVendorEvent('EventPayZalo', listener);
