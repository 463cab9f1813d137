import { screens } from '@/app/screens';
import { isIOS } from '@/utils/system';
import { createStack } from './createStack';
import { MerchantNavigator } from './MerchantNavigator';

export const OrderStatusNavigator = createStack({
  OrderStatus: screens.OrderStatusScreen,
  // On an iPhone a merchant opens on top of the order, elsewhere in home's own stack.
  ...(isIOS && { Merchant: MerchantNavigator }),
  OrderTracking: screens.OrderTrackingScreen,
  WebView: screens.WebView,
  Review: screens.ReviewScreen,
  GroupOrderSplitBill: screens.GroupOrderSplitBill,
});

export const RiderRatingNavigator = createStack({
  RiderRatingScreen: screens.RiderReviewScreen,
  RatingFeedback: screens.RatingFeedbackModal,
});

export const MerchantRatingNavigator = createStack({
  MerchantRating: screens.MerchantRatingScreen,
  RatingFeedback: screens.RatingFeedbackModal,
});
