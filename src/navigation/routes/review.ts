import { route } from '@/navigation/route';

export const reviewRoutes = {
  /** `rating` is the merchant's score, where it is known already. */
  Review: route<{ readonly merchantId: string; readonly rating?: string; readonly reviewId?: string; readonly replyId?: string }>({
    link: { merchantId: 'must', reviewId: 'may', replyId: 'may' },
  }),
  RiderRatingScreen: route({ presentation: 'containedModal', leadsStack: true }),
  MerchantRating: route({ presentation: 'containedModal', leadsStack: true }),
  RatingFeedback: route(),
  PhotoViewerScreen: route({ presentation: 'transparentModal' }),
};
