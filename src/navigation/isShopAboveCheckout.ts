import { NavigationService } from './NavigationService';

const shops: readonly string[] = ['Merchant', 'KessaMarketScreen'];

/** Whether the customer has gone on from the checkout to a shop, for example to add a dish. */
export function isShopAboveCheckout() {
  const names = NavigationService.getOpenRoutes().map(({ name }) => name);
  const checkout = names.indexOf('Basket');
  return checkout >= 0 && names.slice(checkout).some((name) => shops.includes(name));
}
