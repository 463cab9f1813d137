import { lazyScreenOf, type ScreensOf } from '@/app/screensOf';
import type { merchantRoutes } from '@/navigation/routes/merchant';

const lazy = lazyScreenOf('ordering');
const DishScreen = lazy(() => import('@/ui/Dish/DishScreen'));

export const merchantScreens: ScreensOf<typeof merchantRoutes> = {
  Merchant: { screen: lazy(() => import('@/ui/Merchant/MerchantScreen')), in: ['Merchant'] },
  Dish: { screen: DishScreen, in: ['Home', 'Merchant'] },
  DishNew: { screen: DishScreen, in: ['Home', 'Merchant'] },
  MerchantInformation: { screen: lazy(() => import('@/ui/Merchant/information/MerchantInformationScreen')), in: ['Merchant'] },
  MerchantDishSectionItemList: { screen: lazy(() => import('@/ui/Merchant/grid/DishGroupScreen')), in: ['Merchant'] },
  MerchantOffers: { screen: lazy(() => import('@/ui/Merchant/offers/MerchantOffersScreen')), in: ['MerchantOffers'] },
  FavoriteMerchant: { screen: lazy(() => import('@/ui/Merchant/favorites/FavoriteMerchantListScreen')), in: ['Home', 'MyPage'] },
  AllBranchesModal: { screen: lazy(() => import('@/ui/Merchant/lists/AllBranchesModal')), in: ['Home'] },
  SmallMerchantList: { screen: lazy(() => import('@/ui/Merchant/lists/SmallMerchantListScreen')), in: ['Home'] },
};
