export const userStateMessageType = { REVIEW_REQUEST_RIDER: 'REVIEW_REQUEST_RIDER', REVIEW_REQUEST_MERCHANT: 'REVIEW_REQUEST_MERCHANT' } as const;

export type RiderReviewData = {
  readonly orderId: string;
  readonly merchantName: string;
  readonly rider: { readonly id?: string; readonly name: string; readonly imageUrl?: string };
};

export type MerchantReviewData = {
  readonly orderId: string;
  readonly merchant: {
    readonly id: string;
    readonly name: string;
    readonly address: string;
    readonly imageUrl?: string;
    /** The order's lines, as the order holds them. */
    readonly dishes: readonly { readonly id?: string; readonly name: string }[];
  };
};

/** Asks the customer to rate the rider or the merchant of an order. Only those kept by the service have an id. */
export type ReviewRequestMessage = { readonly id?: string } & (
  | { readonly type: 'REVIEW_REQUEST_RIDER'; readonly data: RiderReviewData }
  | { readonly type: 'REVIEW_REQUEST_MERCHANT'; readonly data: MerchantReviewData }
);
