import { call, select } from 'typed-redux-saga';
import { answerTo } from '@/effects/answerTo';
import { tellBlocked } from '@/effects/express/tellBlocked';
import { ExpressStatus, type User } from '@/model/account/user';
import { NavigationService } from '@/navigation/NavigationService';
import { getMe } from '@/store/account/actions';
import { selectUserId } from '@/store/account/auth';

/** Leads to what this account may do with parcels, as the service has it now. */
export function* findWayIn() {
  if (!(yield* select(selectUserId))) return NavigationService.replace('Login');
  const isStillHere = NavigationService.markScreen();
  let user: User;
  try {
    user = yield* answerTo(getMe, undefined);
  } catch (error) {
    if (isStillHere()) NavigationService.back();
    throw error;
  }
  if (!isStillHere()) return;
  const target = findTarget(user);
  if (target) return NavigationService.reset([{ name: 'Home' }, { name: target }]);
  NavigationService.reset('Home');
  yield* call(tellBlocked);
}

/** Nothing for whoever is blocked. */
function findTarget({ supportedServices }: User) {
  const { enabled, status, formRequestType } = supportedServices?.express ?? {};
  if (enabled) return (status ?? ExpressStatus.ACTIVE) === ExpressStatus.ACTIVE ? 'ExpressScreen' : undefined;
  if (formRequestType === 'BUSINESS') return 'BusinessRegisterSuccessScreen';
  return formRequestType === 'INDIVIDUAL' ? 'IndividualUserScreen' : 'NonExpressUserScreen';
}
