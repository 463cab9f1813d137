import { NavigationService } from './NavigationService';

/** Also while another screen lies above it, such as the ways to pay. */
export const isCheckoutOpen = () => NavigationService.getOpenRoutes().some(({ name }) => name === 'Basket');
