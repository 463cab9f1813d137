import type { VnpayResponse } from '@/model/payment/results';
import { build } from '@/platform/build';
import { onVendorEvent } from '@/platform/vendors/vendorEvents';
import { openWalletKit } from './wallets';

type Look = {
  readonly title: string;
  /** Colours go without "#". */
  readonly titleColor: string;
  readonly beginColor: string;
  readonly endColor: string;
  readonly iconBackName: string;
};

/** The payment that was opened last. VNPAY's results don't say which one they belong to. */
let openedUrl = '';

/** Opens VNPAY's own payment screen; false when this build has none. `onPaymentBack` reports the result. */
export function show(paymentUrl: string, look: Look) {
  openedUrl = paymentUrl;
  return openWalletKit(
    `vnpay://show?${new URLSearchParams({
      scheme: build.scheme,
      isSandbox: String(build.environment === 'development'),
      paymentUrl,
      tmn_code: build.vnpayTerminalCode,
      ...look,
    })}`,
  );
}

export const onPaymentBack = (paymentUrl: string | undefined, listener: (response: VnpayResponse) => void) =>
  onVendorEvent<VnpayResponse>('PaymentBack', (response) => paymentUrl === openedUrl && listener(response));
