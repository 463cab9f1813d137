import { put, take } from 'typed-redux-saga';
import { userStateMessageType } from '@/model/review/reviewRequest';
import { changeNavigationState, handleUserStateMessage } from '@/store/app/actions';
import { showReview } from '@/store/review/actions';

/** A customer who comes home from one of these screens isn't asked for a rating again. */
const leadsAround: readonly (string | undefined)[] = ['RiderRatingScreen', 'MerchantRating', 'OngoingOrderHistoryContainer'];
const types: readonly string[] = Object.values(userStateMessageType);

/** The service can ask for ratings at any time. The customer sees the request only at home. */
export function* watchReviewRequests() {
  let isHomeOpen = false;
  while (true) {
    const action = yield* take([changeNavigationState.type, handleUserStateMessage.type]);
    if (changeNavigationState.match(action)) {
      const { currentRouteName, previousRouteName } = action.payload;
      if (currentRouteName !== previousRouteName) isHomeOpen = currentRouteName === 'Home' && !leadsAround.includes(previousRouteName);
    } else if (handleUserStateMessage.match(action) && isHomeOpen) {
      const reviews = action.payload.filter(({ type }) => types.includes(type));
      if (reviews.length > 0) yield* put(showReview({ orderId: null, reviews }));
    }
  }
}
