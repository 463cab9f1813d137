import { lazyScreenOf, type ScreensOf } from '@/app/screensOf';
import type { searchRoutes } from '@/navigation/routes/search';

const lazy = lazyScreenOf('ordering');

export const searchScreens: ScreensOf<typeof searchRoutes> = {
  SuggestedMerchantList: { screen: lazy(() => import('@/ui/Search/SuggestedMerchantListScreen')), in: ['Home'] },
  SearchMerchant: { screen: lazy(() => import('@/ui/Search/SearchMerchantScreen')), in: ['Home'] },
  SortFilterOptionScreen: { screen: lazy(() => import('@/ui/Search/filter/SortFilterOptionScreen')), in: ['Home'] },
};
