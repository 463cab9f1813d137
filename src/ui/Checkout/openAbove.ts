import { NavigationService } from '@/navigation/NavigationService';

/** Opens a screen above the checkout, once. `navigate` would return to one that was open before the shop, and close the checkout. */
export function openAbove(name: 'Address' | 'Login') {
  if (NavigationService.getCurrentScreenName() === 'Basket') NavigationService.push(name);
}
