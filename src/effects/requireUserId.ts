import { select } from 'typed-redux-saga';
import { CommonError } from '@/model/errors';
import { NavigationService } from '@/navigation/NavigationService';
import { selectUserId } from '@/store/account/auth';

/** For what only a customer who is signed in can do: anybody else is taken to the login. */
export function* requireUserId() {
  const userId = yield* select(selectUserId);
  if (userId) return userId;
  NavigationService.navigate('Login');
  throw CommonError.SESSION_ENDED;
}
