import { selectCheckoutMerchantId } from '@/store/checkout/checkoutRequest';
import { select } from './connection';
import { NavigationService } from './NavigationService';
import type { RouteParams } from './routes';

/** Also while another screen lies above it, such as the ways to pay. With a merchant: whether it is the checkout of that merchant's basket. */
export function isCheckoutOpen(merchantId?: string) {
  const checkout = NavigationService.getOpenRoutes().findLast(({ name }) => name === 'Basket');
  if (!checkout || merchantId === undefined) return checkout !== undefined;
  // The route names its merchant while the screen is still loading, as after a reload.
  const { merchantId: asked } = (checkout.params ?? {}) as NonNullable<RouteParams['Basket']>;
  return select((state) => selectCheckoutMerchantId(state, asked)) === merchantId;
}
