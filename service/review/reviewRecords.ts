import { type Area, defineArea } from '../area';
import type { ServiceMerchant } from '../seed/merchants/createMerchant';
import { seedMerchants } from '../seed/merchants/seedMerchants';
import { type ServiceReview, seedReviews } from '../seed/reviews';

/** What customers have said of merchants, by merchant, the newest first. */
export const reviewRecords: Area<{ readonly byMerchant: Map<string, readonly ServiceReview[]> }> = defineArea({
  name: 'reviewRecords',
  seed: () => ({ byMerchant: new Map(seedMerchants().map((merchant, place) => [merchant.id, seedReviews(merchant, place)])) }),
  routes: () => undefined,
});

export const getReviews = (merchantId: string) => reviewRecords.state.byMerchant.get(merchantId) ?? [];

export const hasPhotos = ({ photos }: ServiceReview) => photos.length > 0;
export const hasWords = ({ reason, note }: ServiceReview) => reason.length > 0 || note !== '';

/** The merchant's ratings, and how often each reason was given. */
export function countReviews({ id, rating }: ServiceMerchant) {
  const reviews = getReviews(id);
  const added = reviews.filter(({ isNew }) => isNew);
  const recount = (reasons: NonNullable<NonNullable<typeof rating>['reasons']> = []) =>
    reasons.map((one) => ({ ...one, count: add(one.count ?? '', added.filter(({ reason }) => reason.includes(one.id)).length) }));
  return {
    commentsCount: reviews.length || null,
    commentPhotosCount: reviews.filter(hasPhotos).length,
    commentNotesCount: reviews.filter(hasWords).length,
    rating: rating && {
      ...rating,
      totalRatings: add(rating.totalRatings, added.length),
      reasons: recount(rating.reasons),
      dislikeReasons: recount(rating.dislikeReasons),
    },
  };
}

/** Adds to a formatted count: "340" becomes "341"; "1.2K+" stays. */
const add = (count: string, more: number) => (/^\d+$/.test(count) ? String(Number(count) + more) : count);
