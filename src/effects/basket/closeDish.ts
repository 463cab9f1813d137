import { NavigationService } from '@/navigation/NavigationService';

/** Closes the dish that the customer has chosen, wherever it lies. A link may have opened another one, and can open either route. */
export function closeDish(merchantId: string, dishId: string) {
  for (const name of ['Dish', 'DishNew'] as const) NavigationService.dismiss(name, { merchantId, dishId });
}
