/** Sent when an order is cancelled while its payment is still under way. */
export const CancelReason = { CANCEL_PROCESSING_PAYMENT: 'CANCEL_PROCESSING_PAYMENT' } as const;
