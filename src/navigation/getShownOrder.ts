import { NavigationService } from './NavigationService';
import type { RouteParams } from './routes';

/** The id of the order whose status is in front. */
export function getShownOrder() {
  const { name, params } = NavigationService.getOpenRoutes().at(-1) ?? {};
  return name === 'OrderStatus' ? (params as RouteParams['OrderStatus'] | undefined)?.orderId : undefined;
}
