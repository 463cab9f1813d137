import { createAction } from '@reduxjs/toolkit';
import { asyncAction } from '@/store/asyncAction';

/**
 * The customer comes back from a wallet. Anybody can send such a link: what has become of the payment, only the service knows.
 * An order that isn't being paid any more is shown with its status.
 */
export const receivedMomoPaymentInfo = createAction<{ readonly orderId: string; readonly resultCode?: string }>(
  '[PAYMENT] RECEIVED_MOMO_PAYMENT_INFO',
);
export const receivedVnpwPaymentInfo = createAction<{ readonly orderId: string }>('[PAYMENT] RECEIVED_VNPW_PAYMENT_INFO');
export const receivedEWalletPaymentInfo = createAction<{ readonly orderId: string; readonly paymentMethod: 'APPOTA' }>(
  '[PAYMENT] RECEIVED_EWALLET_PAYMENT_INFO',
);

/** The customer links a MoMo wallet to the account. The success comes with a link too: whether it is true, only the saved payments tell. */
export const getLinkAccountMomo = asyncAction('[PAYMENT] GET_LINK_ACCOUNT_MOMO');
