import type { Payable } from '@/model/payment/params';
import { sendEvent } from '@/platform/vendors/analytics';

/** Analytics hears why, and nothing that could pay. */
export const countFailedPayment = ({ id: orderId, payment }: Payable, desc: string) =>
  sendEvent('Payment Failed', { desc, orderId, method: payment?.method }, { alsoBraze: true });
