import { createAction } from '@reduxjs/toolkit';
import type { ReviewRequestMessage } from '@/model/review/reviewRequest';

/** Opens the rating screens one after another. No order: the service has asked for the ratings. */
export const showReview = createAction<{ readonly orderId: string | null; readonly reviews: readonly ReviewRequestMessage[] }>(
  '[REVIEW] SHOW_REVIEW_SCREEN',
);
