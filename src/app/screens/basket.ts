import { lazyScreenOf, type ScreensOf } from '@/app/screensOf';
import type { basketRoutes } from '@/navigation/routes/basket';

const lazy = lazyScreenOf('ordering');

export const basketScreens: ScreensOf<typeof basketRoutes> = {
  BasketModal: { screen: lazy(() => import('@/ui/Basket/BasketModalScreen')), in: ['Home', 'Merchant'] },
  BasketsListScreen: { screen: lazy(() => import('@/ui/Basket/list/BasketsListScreen')), in: ['Home'] },
  UpdateMemo: { screen: lazy(() => import('@/ui/Dish/UpdateNoteModal')), in: ['Home', 'Merchant', 'Basket', 'ExpressCheckoutScreen'] },
};
