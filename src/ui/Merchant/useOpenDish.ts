import type { DishRecord } from '@/model/merchant/dish';
import { NavigationService } from '@/navigation/NavigationService';
import { useIsMultiBasketsEnabled } from '@/store/app/remoteConfigs';

/** Opens a dish of a merchant, to read about it and to order it. */
export function useOpenDish(merchantId: string) {
  const route = useIsMultiBasketsEnabled() ? 'DishNew' : 'Dish';
  return (item: DishRecord, from?: string) => NavigationService.navigate(route, { merchantId, dishId: item.id, item, isBasket: false, from });
}
