import type { Failure } from '@/model/errors';
import type { MerchantRateType } from './rating';
import type { MerchantReviewData, RiderReviewData } from './reviewRequest';

/** What a customer says of a rider. No stars yet: 0. */
export type RiderRating = {
  readonly rate: number;
  /** The ids chosen under each number of stars. */
  readonly reasonsByRate: Readonly<Record<number, readonly string[] | undefined>>;
  readonly note: string;
};

/** What a customer says of a merchant. */
export type MerchantRating = {
  readonly rate: MerchantRateType | null;
  /** Ids, in the order in which they were chosen. */
  readonly reason: readonly string[];
  /** Missing until something was written for the thumb that is chosen. */
  readonly note?: string;
  readonly anonymous: boolean;
};

/** A photo on its way to the review: uploaded once it has a `cdnUrl`, failed with an `error`, else on its way. */
export type ReviewPhoto = {
  /** Where it lies on the phone. */
  readonly id: string;
  /** The part that has been sent, from 0 to 1. */
  readonly progress?: number;
  readonly error?: Failure;
  readonly cdnUrl?: string;
};

type Sending = {
  readonly isSent: boolean;
  /** Why it couldn't be sent last time. */
  readonly lastError: Failure | null;
};

export type RiderForm = RiderRating & Sending & { readonly request: RiderReviewData };
export type MerchantForm = MerchantRating & Sending & { readonly request: MerchantReviewData; readonly photos: readonly ReviewPhoto[] };

export const MAX_REVIEW_PHOTOS = 3;

export const isUploading = ({ cdnUrl, error }: ReviewPhoto) => !cdnUrl && !error;

/** Chooses what wasn't chosen, and the other way round. */
export const toggle = (ids: readonly string[], id: string) => (ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id]);

/** The first character, and a star for each other one. */
export const maskName = (name: string) => name.slice(0, 1) + '*'.repeat(Math.max(0, name.length - 1));
