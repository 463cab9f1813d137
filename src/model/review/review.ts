import type { RatingReason } from '@/model/merchant/merchant';
import type { MerchantRateType } from './rating';

/** What a customer has said of an order's merchant, as all may read it. */
export type MerchantReview = {
  readonly id: string;
  readonly userId?: string;
  readonly userFullName?: string;
  readonly createdAt?: string;
  /** The customer who asks has reported it. */
  readonly reported?: boolean;
  /** What was ordered. */
  readonly items?: readonly string[] | null;
  readonly merchant: {
    readonly rate: MerchantRateType;
    readonly reason?: readonly RatingReason[] | null;
    readonly note?: string | null;
    readonly photos?: readonly { readonly url: string }[] | null;
    readonly reviewedAt?: string;
  };
  /** What the merchant answers. */
  readonly comments?: readonly MerchantReply[] | null;
};

export type MerchantReply = {
  readonly message: string;
  readonly photos?: readonly { readonly url: string; readonly approved?: boolean }[] | null;
};

/** All reviews of a merchant, or only some. */
export type ReviewFilter = 'photos' | 'comments' | null;
export type ReviewQuestion = { readonly merchantId: string; readonly filter: ReviewFilter };
