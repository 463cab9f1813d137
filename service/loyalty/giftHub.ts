import type { GiftHubReward } from '../../src/model/loyalty/giftHub';
import { findCaller, requireCaller } from '../account/account';
import { type Area, defineArea } from '../area';
import { giveCoupon, giveVoucher } from '../coupon/coupon';
import { inLanguage, translateFor } from '../language';
import { toPage } from '../page';
import { refuse } from '../refuse';
import { categories, describeTier, type Gift, seedGifts } from '../seed/gifts';
import { partnerOffers } from '../seed/vouchers';
import { getCoins, getTier, payWithCoins } from './loyalty';
import { createPartnerCode } from './promotion';

type GiftHubState = { gifts: readonly Gift[]; readonly claims: Set<string> };

type Query = {
  readonly city?: string;
  readonly tier?: string;
  readonly home?: string;
  readonly tags?: string;
  readonly page?: number;
  readonly limit?: string;
};
type One = { Params: { eventId: string; rewardId: string } };

/** The shop for gifts that cost coins. */
export const giftHub: Area<GiftHubState> = defineArea({
  name: 'giftHub',

  seed: () => ({ gifts: seedGifts(), claims: new Set() }),

  routes(api) {
    api.get('/events/reward-category', () => categories);

    api.get<{ Querystring: Query }>('/events/loyalties/tiers/rewards', (request) => {
      const { page, limit = '10' } = request.query;
      const userId = findCaller(request)?.id;
      const docs = giftHub.state.gifts.filter((gift) => isWanted(gift, request.query, userId)).map((gift) => describe(gift, userId));
      return translateFor(request, toPage(docs, page, Number(limit)));
    });

    api.get<One>('/events/:eventId/rewards/:rewardId', (request) =>
      translateFor(request, describe(findGift(request.params), findCaller(request)?.id)),
    );

    api.post<One>('/events/loyalties/:eventId/rewards/:rewardId/claim', { config: { costs: true } }, (request) => {
      const { id } = requireCaller(request);
      claim(id, findGift(request.params));
      return { result: 'success' };
    });
  },

  desk: { coupons: [{ kind: 'button', id: 'sellOut', label: 'Sell out all gifts', press: sellOut }] },
});

const findGift = ({ eventId, rewardId }: One['Params']) =>
  giftHub.state.gifts.find((gift) => gift.id === rewardId && gift.eventId === eventId) ??
  refuse(404, inLanguage('Quà này không còn nữa.', 'This gift isn’t there any more.'));

const isReached = ({ tierId }: Pick<Gift, 'tierId'>, userId: string | undefined) => Number(tierId) <= (userId ? getTier(userId).id : 1);

function isWanted(gift: Gift, { city, tier, home, tags }: Query, userId: string | undefined) {
  if (city !== 'hcm') return false;
  if (home) return home === 'popular' ? gift.popular : gift.isFeatured;
  return isReached(gift, userId) === (tier !== 'up') && (!tags || gift.category === tags);
}

const getKey = (userId: string | undefined, { id }: Pick<Gift, 'id'>) => `${userId} ${id}`;

const describe = ({ gives, category, isFeatured, ...gift }: Gift, userId: string | undefined): GiftHubReward => ({
  ...gift,
  tier: describeTier(gift.tierId),
  redeemable: isReached(gift, userId),
  claimed: giftHub.state.claims.has(getKey(userId, gift)),
});

const reasons = {
  tier: inLanguage('Quà này dành cho hạng cao hơn.', 'This gift is for a higher tier.'),
  again: inLanguage('Bạn đã nhận quà này rồi.', 'You have this gift already.'),
  gone: inLanguage('Quà này vừa hết mất rồi.', 'This gift has just run out.'),
  coins: inLanguage('Bạn chưa đủ xu cho quà này.', 'You don’t have enough coins for this gift.'),
};

/** Each gift can be claimed once, so a repeated request isn't paid again. */
function claim(userId: string, gift: Gift) {
  const { claims } = giftHub.state;
  if (!isReached(gift, userId)) refuse(400, reasons.tier);
  if (claims.has(getKey(userId, gift))) refuse(400, reasons.again);
  if (gift.publishCount >= gift.publishLimit) refuse(400, reasons.gone);
  if (getCoins(userId) < gift.redemptionPoint) refuse(400, reasons.coins);

  claims.add(getKey(userId, gift));
  giftHub.state.gifts = giftHub.state.gifts.map((one) => (one === gift ? { ...one, publishCount: one.publishCount + 1 } : one));
  if (gift.redemptionPoint > 0) payWithCoins(userId, gift.redemptionPoint, gift.name);
  if ('coupon' in gift.gives) giveCoupon(userId, gift.gives.coupon);
  else {
    const { offer, codeStart } = gift.gives;
    giveVoucher({
      userId,
      provider: 'GOTIT',
      expiryDate: gift.expiredAt,
      promotion: { ...partnerOffers[offer], code: createPartnerCode(codeStart) },
    });
  }
}

function sellOut() {
  giftHub.state.gifts = giftHub.state.gifts.map((gift) => ({ ...gift, publishCount: gift.publishLimit }));
}
