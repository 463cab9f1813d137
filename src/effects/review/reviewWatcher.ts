import { put } from 'typed-redux-saga';
import { alertOnFailure } from '@/effects/alertOnFailure';
import { answerTo } from '@/effects/answerTo';
import { apiCall } from '@/effects/apiCall';
import { getUserId } from '@/effects/requireUserId';
import { every, latest, paged } from '@/effects/watch';
import { translate } from '@/i18n/translate';
import type { ReviewQuestion } from '@/model/review/review';
import { makeRateData } from '@/model/review/reviewRequest';
import { NavigationService } from '@/navigation/NavigationService';
import { showToast } from '@/platform/messages/toast';
import { appService } from '@/services/AppService';
import { reviewService } from '@/services/ReviewService';
import { getOrder } from '@/store/order/actions';
import {
  deleteUserStateMessages,
  getMerchantReviews,
  getMoreMerchantReviews,
  reportMerchantReview,
  showReview,
  showReviewFromOrderHistory,
  submitMerchantReview,
  submitRiderReview,
} from '@/store/review/actions';
import { openRatings } from './openRatings';
import { sendMerchantReview, sendRiderReview } from './sendReview';

export function* reviewWatcher() {
  yield* latest(showReview, openRatings);
  yield* latest(showReviewFromOrderHistory, alertOnFailure(openRatingsOfOrder));
  yield* every(deleteUserStateMessages, deleteMessages);
  yield* every(submitRiderReview, sendRiderReview);
  yield* every(submitMerchantReview, sendMerchantReview);
  yield* paged(getMerchantReviews, getMoreMerchantReviews, ({ reviewScreen }) => reviewScreen, loadReviews);
  yield* every(reportMerchantReview, alertOnFailure(report));
}

const loadReviews = (question: ReviewQuestion, page: number) => apiCall(reviewService.getReviews, question, page);

function* openRatingsOfOrder({ orderId }: { readonly orderId: string }) {
  const isStillThere = NavigationService.markScreen();
  const order = yield* answerTo(getOrder, { orderId });
  if (isStillThere()) yield* put(showReview({ orderId, reviews: makeRateData(order) }));
}

function* deleteMessages({ messageIds }: { readonly messageIds: readonly string[] }) {
  yield* apiCall(appService.deleteUserStateMessage, yield* getUserId(), messageIds);
}

function* report(reviewId: string) {
  yield* apiCall(reviewService.reportReview, reviewId);
  showToast(translate('merchant_comment.report_toast'));
}
