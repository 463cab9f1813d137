import { lazyScreenOf, type ScreensOf } from '@/app/screensOf';
import type { homeRoutes } from '@/navigation/routes/home';

const lazy = lazyScreenOf('ordering');

export const homeScreens: ScreensOf<typeof homeRoutes> = {
  Home: { screen: lazy(() => import('@/ui/Home/HomeScreen'), { canBeFirst: true }), in: ['Home'] },
  SubHomeStack: { screen: lazy(() => import('@/ui/SubHome/SubHomeScreen')), in: ['Home'] },
  KessaMarketScreen: { screen: lazy(() => import('@/ui/Market/KessaMarketScreen')), in: ['Home'] },
  CollectionScreen: { screen: lazy(() => import('@/ui/Collection/CollectionScreen')), in: ['Home'] },
  MerchantList: { screen: lazy(() => import('@/ui/Collection/MerchantListScreen')), in: ['Home'] },
};
