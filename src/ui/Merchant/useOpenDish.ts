import type { DishRecord } from '@/model/merchant/dish';
import { NavigationService } from '@/navigation/NavigationService';
import { useIsMultiBasketsEnabled } from '@/store/app/remoteConfigs';

/** Opens a dish of a merchant, to read about it and to order it. Nothing while there is no screen for that. */
export function useOpenDish(merchantId: string) {
  const route = useIsMultiBasketsEnabled() ? 'DishNew' : 'Dish';
  if (!NavigationService.canOpen(route)) return undefined;
  return (item: DishRecord, from?: string) => NavigationService.navigate(route, { merchantId, dishId: item.id, item, isBasket: false, from });
}
