import { lazyScreenOf, type ScreensOf } from '@/app/screensOf';
import type { orderRoutes } from '@/navigation/routes/order';

const lazy = lazyScreenOf('ordering');
/** For screens that list parcels beside the orders. */
const lazyWithParcels = lazyScreenOf('express');

export const orderScreens: ScreensOf<typeof orderRoutes> = {
  OrderHistory: { screen: lazy(() => import('@/ui/Order/history/OrderHistoryScreen')), in: ['Home', 'MyPage'] },
  OrderStatus: { screen: lazy(() => import('@/ui/Order/status/OrderStatusScreen')), in: ['OrderStatus'] },
  OrderTracking: { screen: lazy(() => import('@/ui/Order/tracking/OrderTrackingScreen')), in: ['Home', 'OrderStatus'] },
  OngoingOrderStatusContainer: { screen: lazyWithParcels(() => import('@/ui/Order/ongoing/OngoingOrderStatusContainer')), in: ['Home'] },
  OngoingOrderHistoryContainer: { screen: lazyWithParcels(() => import('@/ui/Order/ongoing/OngoingOrderHistoryContainer')), in: ['Home'] },
  CancelReasonScreen: { screen: lazy(() => import('@/ui/Order/cancel/CancelReasonScreen')), in: ['Home'] },
};
