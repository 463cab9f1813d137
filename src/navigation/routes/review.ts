import { route } from '@/navigation/route';

export const reviewRoutes = {
  /** `rating` is the merchant's score, where it is known already. */
  Review: route<{ readonly merchantId: string; readonly rating?: string; readonly reviewId?: string; readonly replyId?: string }>({
    link: { merchantId: 'must', reviewId: 'may', replyId: 'may' },
  }),
  RiderRatingScreen: route<{ readonly orderId: string }>({ presentation: 'containedModal', leadsStack: true }),
  MerchantRating: route<{ readonly orderId: string }>({ presentation: 'containedModal', leadsStack: true }),
  /** The form for the rating of the rider or the merchant. */
  RatingFeedback: route<{ readonly orderId: string; readonly subject: 'rider' | 'merchant' }>(),
  PhotoViewerScreen: route<{ readonly urls: readonly string[]; readonly initIndex?: number }>({ presentation: 'transparentModal' }),
};
