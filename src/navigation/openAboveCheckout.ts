import { NavigationService } from './NavigationService';

/** Opens a screen above the checkout, once. `navigate` would return to one that was open before the shop, and close the checkout. */
export function openAboveCheckout(name: 'Address' | 'Login') {
  if (NavigationService.getCurrentScreenName() === 'Basket') NavigationService.push(name);
}
