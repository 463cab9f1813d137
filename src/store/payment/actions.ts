import { createAction } from '@reduxjs/toolkit';
import type { Order } from '@/model/order/order';
import type { LinkedApp, SavedCard, SavedPayments } from '@/model/payment/method';
import type { AddCardPage, PaymentPromotion, ViettelPayLinkParams } from '@/model/payment/params';
import { asyncAction } from '@/store/asyncAction';
import { createPaymentActions } from '@/store/payment/createPaymentActions';

/** How orders are paid. */
export const orderPayment = createPaymentActions<Order>('[PAYMENT]', '[PRE_ORDER]');
export const { requestPayment, setPaymentInProgress } = orderPayment;

/** The customer cancels an order that is waiting for its payment. Takes the order's id. */
export const cancelPaymentProcessing = asyncAction<string>('[ORDER] CANCEL_PAYMENT_PROCESSING');

export const requestEWalletPayment = createAction<Order>('[PAYMENT] REQUEST_EWALLET_PAYMENT');

/**
 * The customer comes back from a wallet. Such a link can come from anywhere, so only the service knows whether the payment succeeded.
 * Wallets call every purchase an order, so the id may also be a parcel's.
 */
export const receivedMomoPaymentInfo = createAction<{ readonly orderId: string; readonly resultCode?: string }>(
  '[PAYMENT] RECEIVED_MOMO_PAYMENT_INFO',
);
export const receivedVnpwPaymentInfo = createAction<{ readonly orderId: string }>('[PAYMENT] RECEIVED_VNPW_PAYMENT_INFO');
export const receivedEWalletPaymentInfo = createAction<{ readonly orderId: string; readonly paymentMethod: 'APPOTA' }>(
  '[PAYMENT] RECEIVED_EWALLET_PAYMENT_INFO',
);

// Saved cards and linked wallets
export const getSavedPayments = asyncAction<void, SavedPayments>('[PAYMENT] GET_USER_SAVED_PAYMENTS');
/** Both ask the customer first. The answer holds what has changed. */
export const deleteUserCard = asyncAction<SavedCard, Partial<SavedPayments>>('[PAYMENT] DELETE_USER_CARD');
export const deleteLinkedApp = asyncAction<LinkedApp, Partial<SavedPayments>>('[PAYMENT] DELETE_LINKED_APP');
/** Opens the page on which a card is entered. */
export const addICCardLink = asyncAction<void, AddCardPage>('[PAYMENT] ADD_IC_CARD_LINK');
export const addDCCardLink = asyncAction<void, AddCardPage>('[PAYMENT] ADD_DC_CARD_LINK');
/** Links a MoMo wallet to the account. The link back can claim success falsely: the saved payments show whether it is linked. */
export const getLinkAccountMomo = asyncAction('[PAYMENT] GET_LINK_ACCOUNT_MOMO');
/** Opens the page on which a Viettel Money wallet is linked. */
export const getLinkAccountViettelPay = asyncAction<void, ViettelPayLinkParams>('[PAYMENT] GET_LINK_ACCOUNT_VIETTELPAY');

/** Whether a new card is saved with the payment that it makes. */
export const updateICCardSaveChecked = createAction<boolean>('[PAYMENT] UPDATE_IC_CARD_SAVE_CHECKED');
export const updateDCCardSaveChecked = createAction<boolean>('[PAYMENT] UPDATE_DC_CARD_SAVE_CHECKED');
export const updateZalopayNapasSaveChecked = createAction<boolean>('[PAYMENT] UPDATE_ZALOPAY_NAPAS_SAVE_CHECKED');

export const getPaymentPromotions = asyncAction<void, readonly PaymentPromotion[]>('[PAYMENT] GET_PAYMENT_PROMOTION');
/** Loads the available payment methods again. */
export const refreshPaymentConfigs = asyncAction('[PAYMENT] REFRESH_DYNAMIC_CONFIGS');
