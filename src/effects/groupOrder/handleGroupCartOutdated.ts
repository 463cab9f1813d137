import { call, select } from 'typed-redux-saga';
import { isCheckoutOpen } from '@/navigation/isCheckoutOpen';
import { NavigationService } from '@/navigation/NavigationService';
import { alert } from '@/platform/messages/alert';
import { selectGroupOrderCart } from '@/store/groupOrder/groupOrder';
import { readCart } from './readCart';

/** Members have changed their dishes during the checkout, so the host has to look at them again. */
export function* handleGroupCartOutdated(message: string) {
  const cart = yield* select(selectGroupOrderCart);
  yield* call(alert, { message });
  if (yield* select(selectGroupOrderCart)) yield* readCart(null);
  // A link may have opened the checkout of another shop in its place.
  if (cart && isCheckoutOpen(cart.merchantId)) NavigationService.dismiss('Basket');
}
