import type { GiftHubCategories, GiftHubReward } from '../../src/model/loyalty/giftHub';
import { bilingual } from '../language';
import { cardPicture } from '../pictures/cardPictures';
import { findCouponRule, TREAT_COUNT } from './coupons';
import { tiers } from './loyalty';
import { partnerOffers } from './vouchers';

const GIFT_EVENT = 'gifthub';

export const categories: GiftHubCategories = {
  food: { vi: 'Ăn uống', en: 'Food', imageUrl: cardPicture('sun', 'square', 'clear beef herbs scallion') },
  fun: { vi: 'Giải trí', en: 'Fun', imageUrl: cardPicture('plum', 'square', '🎬') },
  care: { vi: 'Chăm sóc', en: 'Care', imageUrl: cardPicture('mint', 'square', '💆') },
};

/** A gift with the fields that aren't sent to the app: a coupon of ours, or a partner's offer. */
export type Gift = Omit<GiftHubReward, 'redeemable' | 'claimed' | 'tier' | 'publishLimit' | 'redemptionPoint'> & {
  readonly redemptionPoint: number;
  readonly publishLimit: number;
  readonly category: keyof typeof categories;
  readonly isFeatured: boolean;
  readonly gives: { readonly coupon: string } | { readonly offer: keyof typeof partnerOffers; readonly codeStart: string };
};

type Sketch = readonly [what: string, coins: number, tierId: number, count: number, limit: number, marks: string];

const coupons: readonly Sketch[] = [
  ['XU10', 400, 1, 900, 5000, 'popular'],
  ['XU20', 800, 1, 1320, 4000, 'popular hook'],
  ['XU35', 1500, 1, 410, 2000, ''],
  ['XU50', 2200, 2, 260, 1000, 'popular hook'],
  ['XU75', 3500, 2, 500, 500, 'popular'],
  ['XU100', 4500, 3, 31, 200, 'hook'],
  ['XU15', 600, 1, 77, 3000, ''],
  ['XU25', 1100, 1, 140, 2500, ''],
  ['XU30', 1300, 2, 93, 2000, ''],
  ['XU60', 2700, 3, 12, 300, ''],
  ['XU150', 6500, 4, 4, 50, ''],
  ...Array.from({ length: TREAT_COUNT }, (_, index): Sketch => [`QUAN${index + 1}`, 450 + (index % 4) * 150, 1, (index * 37) % 200, 200, '']),
];
const partners: readonly (readonly [offer: keyof typeof partnerOffers, codeStart: string, category: string, ...Sketch])[] = [
  ['cinema', 'PHIM', 'fun', 'cinema', 1900, 1, 210, 400, 'popular hook'],
  ['coffee', 'GOCPHO', 'food', 'coffee', 700, 1, 380, 1000, 'popular'],
  ['spa', 'LASEN', 'care', 'spa', 2400, 2, 44, 100, 'popular'],
  ['books', 'SACH', 'fun', 'books', 1200, 1, 66, 300, ''],
];

const create = ([what, redemptionPoint, tierId, publishCount, publishLimit, marks]: Sketch) => ({
  id: `gift-${what.toLowerCase()}`,
  eventId: GIFT_EVENT,
  campaign: 'gifthub',
  tierId,
  redemptionPoint,
  publishCount,
  publishLimit,
  popular: marks.includes('popular'),
  isFeatured: marks.includes('hook'),
  expiredAt: new Date(Date.now() + 40 * 24 * 60 * 60 * 1000).toISOString(),
});

export const seedGifts = (): readonly Gift[] => [
  ...coupons.map((sketch): Gift => {
    const [coupon] = sketch;
    const rule = findCouponRule(coupon);
    return {
      ...create(sketch),
      name: rule?.name ?? coupon,
      description: rule?.condition,
      type: 'PERSONAL',
      category: 'food',
      asset: { imageUrl: rule?.coverUrl ?? '' },
      gives: { coupon },
    };
  }),
  ...partners.map(([offer, codeStart, category, ...sketch]): Gift => {
    const { name, condition, coverUrl } = partnerOffers[offer];
    return {
      ...create(sketch),
      name,
      description: condition,
      type: 'THIRD_PARTY_GOTIT',
      category,
      asset: { imageUrl: coverUrl },
      gives: { offer, codeStart },
    };
  }),
];

/** The tier in the form that gifts use. */
export function describeTier(tierId: number | string): GiftHubReward['tier'] {
  const { name, iconUrl, gifthubBackgroundImageUrl, backgroundColor } = (tiers.find(({ id }) => id === tierId) ?? tiers[0])?.metadata ?? {};
  return { name: bilingual(name?.vi ?? '', name?.en ?? ''), metadata: { name, iconUrl, gifthubBackgroundImageUrl, backgroundColor } };
}
