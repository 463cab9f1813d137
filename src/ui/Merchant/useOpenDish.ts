import type { DishRecord } from '@/model/merchant/dish';
import { NavigationService } from '@/navigation/NavigationService';
import { selectDishRoute } from '@/store/app/remoteConfigs';
import { showDishDetail } from '@/store/basket/actions';
import { useDispatch, useSelector } from '@/store/hooks';

export function useOpenDish(merchantId: string) {
  const route = useSelector(selectDishRoute);
  return (item: DishRecord) => NavigationService.navigate(route, { merchantId, dishId: item.id, item, isBasket: false });
}

/** Opens a dish from search results or a link, unless the basket is full. */
export function useShowDish(merchantId: string, from?: string) {
  const dispatch = useDispatch();
  return (item: DishRecord) => void dispatch(showDishDetail({ merchantId, dishId: item.id, item, isBasket: false, from }));
}
