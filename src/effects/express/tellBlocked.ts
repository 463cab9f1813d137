import { call, select } from 'typed-redux-saga';
import { tellExpressIsBlocked } from '@/dialogs/tellExpressIsBlocked';
import type { Failure } from '@/model/errors';
import { NavigationService } from '@/navigation/NavigationService';
import { selectHelpCenterPhoneNumber } from '@/store/app/configs';

/** Whether the service refuses parcels from this customer. */
export const isExpressBlocked = (failure: Failure) =>
  typeof failure === 'object' && failure.errors?.some(({ code }) => code === 'EXPRESS_USER_BLOCKED') === true;

/** Tells the customer and goes home, because nothing else can be done here. */
export function* tellBlocked() {
  yield* call(tellExpressIsBlocked, yield* select(selectHelpCenterPhoneNumber));
  NavigationService.reset('Home');
}
