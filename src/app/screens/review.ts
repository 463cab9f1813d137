import type { ScreensOf } from '@/app/screensOf';
import type { reviewRoutes } from '@/navigation/routes/review';

export const reviewScreens: ScreensOf<typeof reviewRoutes> = {
  Review: { screen: undefined, in: ['Home', 'Merchant', 'OrderStatus', 'ExpressBookingStatusScreen'] },
  RiderRatingScreen: { screen: undefined, in: ['RiderRatingScreen'] },
  MerchantRating: { screen: undefined, in: ['MerchantRating'] },
  RatingFeedback: { screen: undefined, in: ['RiderRatingScreen', 'MerchantRating'] },
  PhotoViewerScreen: { screen: undefined, in: ['Merchant'] },
};
