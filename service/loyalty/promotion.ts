import { randomBytes } from 'node:crypto';
import type { VizaRirCoupon } from '../../src/model/coupon/vizaRir';
import type { EventRecord } from '../../src/model/loyalty/promotionEvent';
import { findCaller, requireCaller } from '../account/account';
import { isServed } from '../app/app';
import { type Area, defineArea } from '../area';
import { giveCoupon } from '../coupon/coupon';
import { inLanguage, translateFor } from '../language';
import { toPage } from '../page';
import { refuse } from '../refuse';
import { seedCounts, seedEvents, seedFetched, seedLinks, seedVipRewards, type VipReward } from '../seed/promotion';

type Claim = { readonly userId: string; readonly rewardId: string; readonly eventId: string; readonly code: string };

type PromotionState = {
  readonly events: ReturnType<typeof seedEvents>;
  /** The number of orders in each event, by "customer event". */
  readonly counts: Map<string, number>;
  /** The number of claimed stamp rewards, by the same keys. */
  readonly fetched: Map<string, number>;
  rewards: readonly VipReward[];
  claims: readonly Claim[];
};

type ForEvent = { Params: { eventId: string } };
type Listed = { Querystring: { page?: number; category?: string } };

/** Events that count orders: stamp cards, and months in which customers become VIPs and can save coupons. */
export const promotion: Area<PromotionState> = defineArea({
  name: 'promotion',

  seed: () => ({ events: seedEvents(), counts: seedCounts(), fetched: seedFetched(), rewards: seedVipRewards(), claims: [] }),

  routes(api) {
    api.get<ForEvent>('/events/:eventId', (request) => translateFor(request, describe(findEvent(request.params.eventId), findCaller(request)?.id)));

    /** Claims the rewards that a stamp card has earned. */
    api.post<ForEvent>('/events/:eventId/rewards', { config: { costs: true } }, (request) => {
      const { id } = requireCaller(request);
      const { rewardCount = 0 } = describe(findEvent(request.params.eventId), id);
      const key = `${id} ${request.params.eventId}`;
      promotion.state.fetched.set(key, (promotion.state.fetched.get(key) ?? 0) + rewardCount);
      for (let given = 0; given < rewardCount; given += 1) giveCoupon(id, 'TEM25');
      return { result: rewardCount > 0 ? 'success' : 'nothing' };
    });

    api.get<ForEvent & Listed>('/events/:eventId/reward-section', (request) =>
      translateFor(request, toPage(listRewards(request.params.eventId, ({ isHot }) => isHot).map(toOffer), request.query.page)),
    );

    api.get<ForEvent & Listed>('/events/:eventId/rewards', (request) => {
      const { eventId } = request.params;
      return translateFor(
        request,
        toPage(listRewards(eventId, ({ category }) => category === request.query.category).map(toOffer), request.query.page, 8),
      );
    });

    api.post<ForEvent & { Body: { rewardId?: string } }>('/events/:eventId/rewards/claim', { config: { costs: true } }, (request) =>
      translateFor(request, claim(requireCaller(request).id, request.params.eventId, request.body.rewardId ?? '')),
    );

    api.get<ForEvent & Listed>('/events/:eventId/rewards/history', (request) => {
      const { page, category } = request.query;
      const docs = listClaimed(findCaller(request)?.id).filter((one) => one.eventId === request.params.eventId && one.category === category);
      return translateFor(request, toPage(docs.map(toSaved), page));
    });

    /** Other events near a place. */
    api.get('/link-events', (request) => translateFor(request, { links: isServed(request) ? seedLinks() : [] }));

    api.get<Listed>('/events/history', (request) =>
      translateFor(request, toPage(listClaimed(findCaller(request)?.id).map(toSaved), request.query.page, 8)),
    );
  },

  desk: { coupons: [{ kind: 'button', id: 'sellOut', label: 'Sell out all VIP coupons', press: sellOut }] },
});

const findEvent = (eventId: string) =>
  promotion.state.events.find(({ id }) => id === eventId) ?? refuse(404, inLanguage('Chương trình này đã kết thúc.', 'This event is over.'));

/** An event with the customer's progress. */
function describe(event: PromotionState['events'][number], userId: string | undefined): EventRecord {
  const { value = 1, rewardLimit = 0 } = event.target.subTarget ?? {};
  const count = promotion.state.counts.get(`${userId} ${event.id}`) ?? 0;
  const received = promotion.state.claims.filter((one) => one.userId === userId && one.eventId === event.id).length;
  const fetched = promotion.state.fetched.get(`${userId} ${event.id}`) ?? 0;
  return {
    ...event,
    count,
    rewardCount: event.type === 'FREQUENCY' ? Math.floor(count / value) - fetched : 0,
    receivedRewardCount: received,
    availableRewardCount: rewardLimit - received,
  };
}

/** The minimum price of an order that counts towards VIP. */
const VIP_MINIMUM = 40_000;

/** A delivered order adds a stamp to each card. */
export function countOrder(userId: string, dishTotalPrice: number) {
  const { events, counts } = promotion.state;
  const counting = events.filter(({ type }) => type !== 'LOYALTY' || dishTotalPrice >= VIP_MINIMUM);
  for (const { id } of counting) counts.set(`${userId} ${id}`, (counts.get(`${userId} ${id}`) ?? 0) + 1);
}

const listRewards = (eventId: string, isWanted: (reward: VipReward) => boolean) =>
  promotion.state.rewards.filter((reward) => reward.eventId === eventId && isWanted(reward));

/** A partner's code is sent only after the coupon is saved. Our own codes aren't secret, because they are tied to the customer. */
const toOffer = ({ code, category, isHot, ...offer }: VipReward): VizaRirCoupon => (category === 'PARTNER' ? offer : { ...offer, code });

const listClaimed = (userId: string | undefined) =>
  promotion.state.claims.flatMap(({ rewardId, code, ...one }) => {
    const reward = promotion.state.rewards.find(({ id }) => id === rewardId);
    return reward && one.userId === userId ? [{ ...reward, code }] : [];
  });

const toSaved = ({ id, category, isHot, ...saved }: VipReward): VizaRirCoupon => ({ ...saved, rewardId: id });

const reasons = {
  vip: inLanguage('Ưu đãi này dành cho khách VIP của tháng.', 'This deal is for the VIPs of the month.'),
  limit: inLanguage('Bạn đã lưu đủ coupon của tháng này.', 'You have saved all your coupons of this month.'),
  again: inLanguage('Bạn đã lưu coupon này rồi.', 'You have saved this coupon already.'),
  gone: inLanguage('Coupon này vừa hết mất rồi.', 'This coupon has just run out.'),
  unknown: inLanguage('Coupon này không còn nữa.', 'This coupon isn’t there any more.'),
};

/** Each coupon can be saved once, and a VIP can save a limited number each month. */
function claim(userId: string, eventId: string, rewardId: string) {
  const event = findEvent(eventId);
  const [reward = refuse(400, reasons.unknown)] = listRewards(eventId, ({ id }) => id === rewardId);
  const { count = 0, availableRewardCount = 0 } = describe(event, userId);
  const isForVips = event.type === 'LOYALTY';
  if (isForVips && count < (event.target.subTarget?.value ?? 0)) refuse(400, reasons.vip);
  if (promotion.state.claims.some((one) => one.userId === userId && one.rewardId === rewardId)) refuse(400, reasons.again);
  if (isForVips && availableRewardCount <= 0) refuse(400, reasons.limit);
  if (reward.publishCount >= reward.publishLimit) refuse(400, reasons.gone);

  const isPartner = reward.category === 'PARTNER';
  const code = isPartner ? createPartnerCode(reward.code) : reward.code;
  if (!isPartner) giveCoupon(userId, code);
  promotion.state.claims = [{ userId, eventId, rewardId, code }, ...promotion.state.claims];
  promotion.state.rewards = promotion.state.rewards.map((one) => (one === reward ? { ...one, publishCount: one.publishCount + 1 } : one));
  return { id: reward.id, type: reward.type, eventId, name: reward.name };
}

/** Creates a partner's code, which is different for each customer. */
export const createPartnerCode = (start: string) => `${start}-${randomBytes(3).toString('hex').toUpperCase()}`;

function sellOut() {
  promotion.state.rewards = promotion.state.rewards.map((reward) => ({ ...reward, publishCount: reward.publishLimit }));
}
