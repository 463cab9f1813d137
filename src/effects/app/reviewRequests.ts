import { put, take } from 'typed-redux-saga';
import { userStateMessageType } from '@/model/review/reviewRequest';
import { changeNavigationState, handleUserStateMessage } from '@/store/app/actions';
import { showReview } from '@/store/review/actions';

/** A customer who comes home from these isn't asked for ratings again. */
const leadsAround: readonly (string | undefined)[] = ['RiderRatingScreen', 'MerchantRating', 'OngoingOrderHistoryContainer'];
const types: readonly string[] = Object.values(userStateMessageType);

/** The service asks for ratings at any time. Customers see that only while they are at home. */
export function* watchReviewRequests() {
  let isHomeOpen = false;
  while (true) {
    const action = yield* take([changeNavigationState.type, handleUserStateMessage.type]);
    if (changeNavigationState.match(action)) {
      const { currentRouteName, previousRouteName } = action.payload;
      if (currentRouteName !== previousRouteName) isHomeOpen = currentRouteName === 'Home' && !leadsAround.includes(previousRouteName);
    } else if (handleUserStateMessage.match(action) && isHomeOpen) {
      yield* put(showReview({ orderId: null, reviews: action.payload.filter(({ type }) => types.includes(type)) }));
    }
  }
}
