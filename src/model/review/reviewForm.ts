import type { Failure } from '@/model/errors';
import type { MerchantRateType } from './rating';
import type { MerchantReviewData, RiderReviewData } from './reviewRequest';

/** A customer's rating of a rider. 0 means that no stars were chosen yet. */
export type RiderRating = {
  readonly rate: number;
  /** The ids of the chosen reasons, for each number of stars. */
  readonly reasonsByRate: Readonly<Record<number, readonly string[] | undefined>>;
  readonly note: string;
};

export type MerchantRating = {
  readonly rate: MerchantRateType | null;
  /** Ids, in the order in which they were chosen. */
  readonly reason: readonly string[];
  /** Undefined until the customer has written something for the chosen thumb. */
  readonly note?: string;
  readonly anonymous: boolean;
};

/** A photo for a review: uploaded if it has a `cdnUrl`, failed if it has an `error`, else still uploading. */
export type ReviewPhoto = {
  /** Its address on the phone. */
  readonly id: string;
  /** The part that has been sent, from 0 to 1. */
  readonly progress?: number;
  readonly error?: Failure;
  readonly cdnUrl?: string;
};

type Sending = {
  readonly isSent: boolean;
  /** Why sending the review failed last time. */
  readonly lastError: Failure | null;
};

export type RiderForm = RiderRating & Sending & { readonly request: RiderReviewData };
export type MerchantForm = MerchantRating & Sending & { readonly request: MerchantReviewData; readonly photos: readonly ReviewPhoto[] };

export const MAX_REVIEW_PHOTOS = 3;

export const isUploading = ({ cdnUrl, error }: ReviewPhoto) => !cdnUrl && !error;

export const toggle = (ids: readonly string[], id: string) => (ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id]);

/** The first character, and a star for each other one. */
export const maskName = (name: string) => name.slice(0, 1) + '*'.repeat(Math.max(0, name.length - 1));
