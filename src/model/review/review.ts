import type { RatingReason } from '@/model/merchant/merchant';
import type { MerchantRateType } from './rating';

/** A published review of an order's merchant. */
export type MerchantReview = {
  readonly id: string;
  readonly userId?: string;
  readonly userFullName?: string;
  readonly createdAt?: string;
  /** The signed-in customer has reported it. */
  readonly reported?: boolean;
  /** The ordered dishes. */
  readonly items?: readonly string[] | null;
  readonly merchant: {
    readonly rate: MerchantRateType;
    readonly reason?: readonly RatingReason[] | null;
    readonly note?: string | null;
    readonly photos?: readonly { readonly url: string }[] | null;
    readonly reviewedAt?: string;
  };
  /** The merchant's replies. */
  readonly comments?: readonly MerchantReply[] | null;
};

export type MerchantReply = {
  readonly message: string;
  readonly photos?: readonly { readonly url: string; readonly approved?: boolean }[] | null;
};

/** Shows only some reviews; null for all. */
export type ReviewFilter = 'photos' | 'comments' | null;
export type ReviewQuestion = { readonly merchantId: string; readonly filter: ReviewFilter };
