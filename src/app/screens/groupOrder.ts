import { lazyScreenOf, type ScreensOf } from '@/app/screensOf';
import type { groupOrderRoutes } from '@/navigation/routes/groupOrder';

const lazy = lazyScreenOf('ordering');

export const groupOrderScreens: ScreensOf<typeof groupOrderRoutes> = {
  GroupOrderReview: { screen: lazy(() => import('@/ui/GroupOrder/GroupOrderReviewScreen')), in: ['Merchant'] },
  GroupOrderSplitBill: { screen: lazy(() => import('@/ui/GroupOrder/GroupOrderSplitBillScreen')), in: ['OrderStatus'] },
};
