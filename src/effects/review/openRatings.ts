import { put, take } from 'typed-redux-saga';
import { waitForTransition } from '@/effects/waitForTransition';
import type { ReviewRequestMessage } from '@/model/review/reviewRequest';
import { NavigationService } from '@/navigation/NavigationService';
import type { RouteParams } from '@/navigation/routes';
import { sendEvent } from '@/platform/vendors/analytics';
import { changeNavigationState } from '@/store/app/actions';
import { deleteUserStateMessages, submitMerchantReview, submitRiderReview } from '@/store/review/actions';

const ratings = {
  REVIEW_REQUEST_RIDER: { screen: 'RiderRatingScreen', submit: submitRiderReview, closing: 'Close Rider Review' },
  REVIEW_REQUEST_MERCHANT: { screen: 'MerchantRating', submit: submitMerchantReview, closing: 'Close Merchant Review' },
} as const;
const screens: readonly string[] = ['RiderRatingScreen', 'MerchantRating', 'RatingFeedback'];

type Rating = (typeof ratings)[keyof typeof ratings];

/** One rating after another, as long as the customer comes back to where they were. What is left can be rated from the order. */
export function* openRatings({ orderId, reviews }: { readonly orderId: string | null; readonly reviews: readonly ReviewRequestMessage[] }) {
  // The service's own requests open at home only. The customer may have left it while this code was loading.
  if (orderId === null && NavigationService.getCurrentScreenName() !== 'Home') return;
  const isStillThere = NavigationService.markScreen();
  const shownOrder = getShownOrder();
  for (const { id, type, data } of reviews) {
    // A push may have led from the rating to another order.
    if (!isStillThere() || getShownOrder() !== shownOrder) return;
    if (id) yield* put(deleteUserStateMessages({ messageIds: [id] }));
    const rating: Rating | undefined = ratings[type];
    if (!rating) continue;
    // An older one may lie below the order from which this one was asked for, and the way there would close the order.
    NavigationService.dismiss(rating.screen);
    NavigationService.navigate(rating.screen, { orderId: data?.orderId ?? '' });
    yield* waitUntilClosed(rating);
    yield* waitForTransition();
  }
}

/** The id of the order whose status is in front. */
function getShownOrder() {
  const { name, params } = NavigationService.getOpenRoutes().at(-1) ?? {};
  return name === 'OrderStatus' ? (params as RouteParams['OrderStatus'] | undefined)?.orderId : undefined;
}

const isRatingOpen = () => NavigationService.getOpenRoutes().some(({ name }) => screens.includes(name));

/** Waits until the rating is closed: sent, or left by its button, a swipe or the phone's back button. A link can open another screen above it. */
function* waitUntilClosed({ submit, closing }: Rating) {
  let isSubmitted = false;
  while (true) {
    const { type } = yield* take([submit.type, changeNavigationState.type]);
    if (type === submit.type) isSubmitted = true;
    else if (!isRatingOpen()) break;
  }
  if (!isSubmitted) sendEvent(closing, {}, { alsoBraze: true });
}
