import { NavigationService } from '@/navigation/NavigationService';

/** Closes the dish that the customer has chosen, also below a screen that a link has opened meanwhile. A link can open either route. */
export function closeDish() {
  NavigationService.dismiss('Dish');
  NavigationService.dismiss('DishNew');
}
