import { put, type SagaGenerator, select } from 'typed-redux-saga';
import { alertFailure } from '@/effects/alertOnFailure';
import { claimOnce } from '@/effects/claimOnce';
import { customerCall } from '@/effects/customerCall';
import { translate } from '@/i18n/translate';
import { type Failure, isRefusal, toFailure } from '@/model/errors';
import { alert } from '@/platform/messages/alert';
import { showToast } from '@/platform/messages/toast';
import { sendEvent } from '@/platform/vendors/analytics';
import { orderService } from '@/services/OrderService';
import { reviewService } from '@/services/ReviewService';
import { getOrder } from '@/store/order/actions';
import type { MerchantReviewEntry, RiderReview } from '@/store/review/actions';
import { selectMerchantForm, selectReviewPhotoUrls, selectRiderForm } from '@/store/review/reviewFormState';

export function* sendRiderReview({ orderId, rider }: RiderReview) {
  const { rate, reason } = rider;
  sendEvent('Submit Rider Review', { rate, reasons: reason.join() }, { alsoBraze: true });
  const form = yield* select(selectRiderForm, orderId);
  yield* send(orderId, { rider }, 'canReviewRider', form?.lastError);
}

export function* sendMerchantReview({ orderId, merchant, anonymous }: MerchantReviewEntry) {
  const { rate, reason } = merchant;
  sendEvent('Submit Merchant Review', { rate, reasons: reason.join() }, { alsoBraze: true });
  const form = yield* select(selectMerchantForm, orderId);
  const photos = yield* select(selectReviewPhotoUrls, orderId);
  yield* send(orderId, { merchant: { ...merchant, photos }, anonymous }, 'canReviewMerchant', form?.lastError);
  showToast(translate('merchant_rating.submit_review_success_message'));
}

/** The screen has closed by now, so an alert tells a failure. The review is kept, and found again where the order is rated. */
function* send(orderId: string, review: object, permission: 'canReviewRider' | 'canReviewMerchant', lastError?: Failure | null): SagaGenerator<void> {
  try {
    yield* claimOnce({
      *post() {
        return (yield* customerCall(reviewService.postReview, orderId, review)) ? { id: orderId } : undefined;
      },
      *look() {
        const order = yield* customerCall(orderService.getOrder, orderId);
        return order.orderReview?.[permission] ? undefined : order;
      },
      lastError,
    });
  } catch (error) {
    const isRefused = isRefusal(toFailure(error));
    // The order may have been rated on another phone: loading it again shows that.
    if (isRefused) yield* put(getOrder.request({ orderId }));
    const hint = isRefused ? '' : `\n${translate('review.is_kept')}`;
    alertFailure(error, (reason) => void alert({ title: translate('review.not_sent'), message: reason + hint }));
    throw error;
  }
}
