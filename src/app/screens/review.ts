import { lazyScreenOf, type ScreensOf } from '@/app/screensOf';
import type { reviewRoutes } from '@/navigation/routes/review';

const lazy = lazyScreenOf('review');

export const reviewScreens: ScreensOf<typeof reviewRoutes> = {
  Review: { screen: lazy(() => import('@/ui/Review/ReviewScreen')), in: ['Home', 'Merchant', 'OrderStatus', 'ExpressBookingStatusScreen'] },
  RiderRatingScreen: { screen: lazy(() => import('@/ui/Review/RiderReviewScreen')), in: ['RiderRatingScreen'] },
  MerchantRating: { screen: lazy(() => import('@/ui/Review/MerchantRatingScreen')), in: ['MerchantRating'] },
  RatingFeedback: { screen: lazy(() => import('@/ui/Review/RatingFeedbackModal')), in: ['RiderRatingScreen', 'MerchantRating'] },
  // Orders and parcels open it in the stack of home.
  PhotoViewerScreen: { screen: lazy(() => import('@/ui/Review/PhotoViewerScreen')), in: ['Home', 'Merchant'] },
};
