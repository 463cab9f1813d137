import { select } from 'typed-redux-saga';
import { CommonError } from '@/model/errors';
import { NavigationService } from '@/navigation/NavigationService';
import { RouteName } from '@/navigation/routes';
import { selectUserId } from '@/store/account/auth';

/** For what needs a customer: anybody else is taken to the login. A session can end while its screens are open. */
export function* requireUserId() {
  const userId = yield* select(selectUserId);
  if (userId) return userId;
  NavigationService.navigate(RouteName.Login);
  throw CommonError.SESSION_ENDED;
}
