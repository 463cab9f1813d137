import type { MerchantReview, ReviewQuestion } from '@/model/review/review';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { createReducer } from '@/store/createReducer';
import { dropLoaded } from '@/store/dropLoaded';
import { addPages, dropPages, emptyList, type PagedList } from '@/store/pagedList';
import { getMerchantReviews, getMoreMerchantReviews, reportMerchantReview, resetMerchantReviewScreen } from '@/store/review/actions';

type ReviewList = PagedList<MerchantReview, ReviewQuestion>;

/** The customers' reviews of one merchant. */
export const reviewScreenReducer = createReducer<ReviewList>(emptyList, (builder) => {
  addPages(builder, getMerchantReviews, getMoreMerchantReviews, (one, other) => one.merchantId === other.merchantId);
  builder
    .addCase(dropLoaded, dropPages)
    .addCase(reportMerchantReview.success, (list, { meta }) => {
      list.items = list.items.map((review) => (review.id === meta.question ? { ...review, reported: true } : review));
    })
    // The list marks the reviews that this customer has written or reported.
    .addCases([resetMerchantReviewScreen, ...sessionEnds], () => emptyList);
});

const noReviews: ReviewList = emptyList;

/** The loaded reviews, if they are for this merchant. */
export const selectReviews = ({ reviewScreen }: RootState, merchantId: string) =>
  reviewScreen.asked?.question.merchantId === merchantId ? reviewScreen : noReviews;
