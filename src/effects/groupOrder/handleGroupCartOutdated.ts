import { call, select } from 'typed-redux-saga';
import { NavigationService } from '@/navigation/NavigationService';
import { alert } from '@/platform/messages/alert';
import { selectGroupOrderCart } from '@/store/groupOrder/groupOrder';
import { readCart } from './readCart';

/** Members have changed their dishes during the checkout, so the host has to look at them again. */
export function* handleGroupCartOutdated(message: string) {
  const isStillThere = NavigationService.markScreen();
  yield* call(alert, { message });
  if (yield* select(selectGroupOrderCart)) yield* readCart(null);
  if (isStillThere()) NavigationService.back();
}
