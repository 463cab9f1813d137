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

/** Opens VNPAY's own payment screen; false when this build has none. `onPaymentBack` reports the result. */
export const show = (paymentUrl: string, look: Look) =>
  openWalletKit(
    `vnpay://show?${new URLSearchParams({
      scheme: build.scheme,
      isSandbox: String(build.environment === 'development'),
      paymentUrl,
      tmn_code: build.vnpayTerminalCode,
      ...look,
    })}`,
  );

export const onPaymentBack = (listener: (response: VnpayResponse) => void) => onVendorEvent('PaymentBack', listener);
