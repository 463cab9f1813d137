import type { Payable } from '@/model/payment/params';
import { sendEvent } from '@/platform/vendors/analytics';

/** Sends the reason to analytics, without any payment data. */
export const countFailedPayment = ({ id: orderId, payment }: Payable, desc: string) =>
  sendEvent('Payment Failed', { desc, orderId, method: payment?.method }, { alsoBraze: true });
