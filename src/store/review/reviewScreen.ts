import type { MerchantReview, ReviewQuestion } from '@/model/review/review';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { createReducer } from '@/store/createReducer';
import { dropLoaded } from '@/store/dropLoaded';
import { addPages, emptyList, type PagedList } from '@/store/pagedList';
import { getMerchantReviews, getMoreMerchantReviews, reportMerchantReview, resetMerchantReviewScreen } from '@/store/review/actions';

type ReviewList = PagedList<MerchantReview, ReviewQuestion>;

/** What customers say of one merchant. */
export const reviewScreenReducer = createReducer<ReviewList>(emptyList, (builder) => {
  addPages(builder, getMerchantReviews, getMoreMerchantReviews, (one, other) => one.merchantId === other.merchantId);
  builder
    .addCase(reportMerchantReview.success, (list, { meta }) => {
      list.items = list.items.map((review) => (review.id === meta.question ? { ...review, reported: true } : review));
    })
    // It marks what the customer who leaves has written and reported.
    .addCases([resetMerchantReviewScreen, dropLoaded, ...sessionEnds], () => emptyList);
});

const noReviews: ReviewList = emptyList;

/** The reviews of this merchant, if they are those that are held. */
export const selectReviews = ({ reviewScreen }: RootState, merchantId: string) =>
  reviewScreen.asked?.question.merchantId === merchantId ? reviewScreen : noReviews;
