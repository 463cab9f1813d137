import { createAction } from '@reduxjs/toolkit';
import type { Page } from '@/model/page';
import type { MerchantRateType } from '@/model/review/rating';
import type { MerchantReview, ReviewQuestion } from '@/model/review/review';
import type { MerchantRating, RiderRating } from '@/model/review/reviewForm';
import type { ReviewRequestMessage } from '@/model/review/reviewRequest';
import { asyncAction } from '@/store/asyncAction';

/** Opens the rating screens one after another. `orderId` is null when the service has asked for the ratings. */
export const showReview = createAction<{ readonly orderId: string | null; readonly reviews: readonly ReviewRequestMessage[] }>(
  '[REVIEW] SHOW_REVIEW_SCREEN',
);
/** The same from a list of orders. The order may have been rated on another phone since. */
export const showReviewFromOrderHistory = createAction<{ readonly orderId: string }>('[REVIEW] SHOW_REVIEW_FROM_ORDER_HISTORY');
/** The service no longer needs to ask for these ratings. */
export const deleteUserStateMessages = createAction<{ readonly messageIds: readonly string[] }>('[REVIEW] DELETE_USER_STATE_MESSAGES');

export type RiderReview = {
  readonly orderId: string;
  readonly rider: { readonly rate: number; readonly reason: readonly string[]; readonly note: string };
};
export const submitRiderReview = asyncAction<RiderReview>('[REVIEW] SUBMIT_RIDER_REVIEW');

/** Its photos are those of the order's form. */
export type MerchantReviewEntry = {
  readonly orderId: string;
  readonly merchant: { readonly rate: MerchantRateType; readonly reason: readonly string[]; readonly note?: string };
  readonly anonymous: boolean;
};
export const submitMerchantReview = asyncAction<MerchantReviewEntry>('[REVIEW] SUBMIT_MERCHANT_REVIEW');

export const getMerchantReviews = asyncAction<ReviewQuestion, Page<MerchantReview>>('[REVIEW] GET_MERCHANTS_REVIEW', {
  success: '[REVIEW] GET_MERCHANT_REVIEWS_SUCCESS',
  failure: '[REVIEW] GET_MERCHANT_REVIEWS_FAILURE',
});
/** Null when there are no more. */
export const getMoreMerchantReviews = asyncAction<void, Page<MerchantReview> | null>('[REVIEW] GET_MORE_MERCHANTS_REVIEW', {
  success: '[REVIEW] GET_MORE_MERCHANT_REVIEWS_SUCCESS',
  failure: '[REVIEW] GET_MORE_MERCHANT_REVIEWS_FAILURE',
});
/** Takes the review's id. */
export const reportMerchantReview = asyncAction<string>('[REVIEW] REPORT_MERCHANT_REVIEW');
export const resetMerchantReviewScreen = createAction('[REVIEW] RESET_MERCHANT_REVIEW_SCREEN');

/** What a customer changes in a form stays there until it is sent. */
export const changeRiderRating = createAction<{ readonly orderId: string; readonly changes: Partial<RiderRating> }>(
  '[REVIEW_FORM] CHANGE_RIDER_RATING',
);
export const changeMerchantRating = createAction<{ readonly orderId: string; readonly changes: Partial<MerchantRating> }>(
  '[REVIEW_FORM] CHANGE_MERCHANT_RATING',
);

export type OnePhoto = { readonly formId: string; readonly photoId: string };
/** Adds a photo, or replaces one. */
export type PhotoWish = { readonly formId: string; readonly source: 'camera' | 'gallery'; readonly replacedId?: string };
/** Null when the customer has cancelled. */
export const pickPhotoFromGallery = asyncAction<PhotoWish, OnePhoto | null>('[REVIEW_FORM] PICK_PHOTO_FROM_GALLERY', {
  success: '[REVIEW_FORM] PICK_PHOTO_FROM_GALLERY_SUCCESSFULLY',
});
export const removePhoto = createAction<OnePhoto>('[REVIEW_FORM] REMOVE_PHOTO');
/** Answers with the photo's public address. */
export const uploadPhoto = asyncAction<OnePhoto, string>('[REVIEW_FORM] UPLOAD_PHOTO', { success: '[REVIEW_FORM] UPLOAD_PHOTO_SUCCESSFULLY' });
export const updateUploadingProgress = createAction<OnePhoto & { readonly progress: number }>('[REVIEW_FORM] UPDATE_UPLOADING_PROGRESS');
