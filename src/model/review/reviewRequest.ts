export const userStateMessageType = { REVIEW_REQUEST_RIDER: 'REVIEW_REQUEST_RIDER', REVIEW_REQUEST_MERCHANT: 'REVIEW_REQUEST_MERCHANT' } as const;

export type RiderReviewData = {
  readonly orderId: string;
  readonly merchantName: string;
  readonly rider?: { readonly id?: string; readonly name: string; readonly imageUrl?: string };
};

export type MerchantReviewData = {
  readonly orderId: string;
  readonly merchant: {
    readonly id: string;
    readonly name: string;
    readonly address: string;
    readonly imageUrl?: string;
    /** The order's lines, as the order holds them. */
    readonly dishes?: readonly { readonly id?: string; readonly name: string }[];
  };
};

/** A request to rate the rider or the merchant of an order. Only requests that the service has stored have an id. */
export type ReviewRequestMessage = { readonly id?: string } & (
  | { readonly type: 'REVIEW_REQUEST_RIDER'; readonly data: RiderReviewData }
  | { readonly type: 'REVIEW_REQUEST_MERCHANT'; readonly data: MerchantReviewData }
);

/** What an order says about its reviews. */
type ReviewedOrder = {
  readonly id: string;
  readonly orderReview?: { readonly canReviewRider?: boolean; readonly canReviewMerchant?: boolean };
  readonly riderId?: string;
  readonly rider?: { readonly name?: string; readonly imageUrl?: string };
  readonly merchantId: string;
  readonly fromName: string;
  readonly fromAddress: string;
  readonly fromImageUrl?: string;
  readonly dishes: MerchantReviewData['merchant']['dishes'];
};

/** The ratings that are still missing for a finished order, the rider's first. */
export function makeRateData(order: ReviewedOrder): readonly ReviewRequestMessage[] {
  const { id: orderId, orderReview, rider, riderId, merchantId, fromName, fromAddress, fromImageUrl, dishes } = order;
  const messages: ReviewRequestMessage[] = [];
  if (orderReview?.canReviewRider) {
    const data = { orderId, merchantName: fromName, rider: { id: riderId, name: rider?.name ?? '', imageUrl: rider?.imageUrl } };
    messages.push({ type: userStateMessageType.REVIEW_REQUEST_RIDER, data });
  }
  if (orderReview?.canReviewMerchant) {
    const data = { orderId, merchant: { id: merchantId, name: fromName, address: fromAddress, imageUrl: fromImageUrl, dishes } };
    messages.push({ type: userStateMessageType.REVIEW_REQUEST_MERCHANT, data });
  }
  return messages;
}
