import { NavigationService } from './NavigationService';

/** From wherever it was paid: the way back leads home. */
export function showOrder(orderId: string) {
  NavigationService.navigate('Home');
  NavigationService.navigate('OrderStatus', { orderId });
}
