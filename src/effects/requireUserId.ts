import { select } from 'typed-redux-saga';
import { CommonError } from '@/model/errors';
import { NavigationService } from '@/navigation/NavigationService';
import { selectUserId } from '@/store/account/auth';

/** The signed-in customer's id. A guest is taken to the login, because a session can end while its screens are open. */
export function* requireUserId() {
  if (!(yield* select(selectUserId))) NavigationService.navigate('Login');
  return yield* getUserId();
}

/** For what the app asks by itself: without a customer it ends quietly. */
export function* getUserId() {
  const userId = yield* select(selectUserId);
  if (!userId) throw CommonError.SESSION_ENDED;
  return userId;
}
