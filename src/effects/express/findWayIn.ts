import { call, select } from 'typed-redux-saga';
import { answerTo } from '@/effects/answerTo';
import { tellBlocked } from '@/effects/express/tellBlocked';
import { ExpressStatus, type User } from '@/model/account/user';
import { NavigationService } from '@/navigation/NavigationService';
import { getMe } from '@/store/account/actions';
import { selectUserId } from '@/store/account/auth';

/** Opens the parcel screen that fits the account's current rights. */
export function* findWayIn() {
  if (!isWaiting()) return;
  if (!(yield* select(selectUserId))) return NavigationService.replace('Login');
  let user: User;
  try {
    user = yield* answerTo(getMe, undefined);
  } catch (error) {
    if (isWaiting()) NavigationService.back();
    throw error;
  }
  if (!isWaiting()) return;
  const target = findTarget(user);
  if (target) return NavigationService.reset([{ name: 'Home' }, { name: target }]);
  NavigationService.reset('Home');
  yield* call(tellBlocked);
}

/** A link may have opened another screen, even before the waiting one was drawn. */
const isWaiting = () => NavigationService.getCurrentScreenName() === 'ExpressRootScreen';

/** Undefined for a blocked account. */
function findTarget({ supportedServices }: User) {
  const { enabled, status, formRequestType } = supportedServices?.express ?? {};
  if (enabled) return (status ?? ExpressStatus.ACTIVE) === ExpressStatus.ACTIVE ? 'ExpressScreen' : undefined;
  if (formRequestType === 'BUSINESS') return 'BusinessRegisterSuccessScreen';
  return formRequestType === 'INDIVIDUAL' ? 'IndividualUserScreen' : 'NonExpressUserScreen';
}
