import { randomUUID } from 'node:crypto';
import type { LoyaltyProfile, LoyaltyTierUpNotice } from '../../src/model/loyalty/loyalty';
import { numberWithDot } from '../../src/utils/number';
import { findCaller, requireCaller, requireOwner } from '../account/account';
import { getCustomer, sendPushTo } from '../app/phone';
import { type Area, defineArea } from '../area';
import { coupon } from '../coupon/coupon';
import { bilingual, inLanguage, translateFor } from '../language';
import type { ServiceOrder } from '../order/orderRecord';
import { toPage } from '../page';
import { refuse } from '../refuse';
import { conversions, countCoins, seedChallenges, seedSpending, seedTransactions, type Tier, type Transaction, tiers } from '../seed/loyalty';
import { countOrder } from './promotion';

type Notice = LoyaltyTierUpNotice & { readonly userId: string };

type LoyaltyState = {
  transactions: readonly Transaction[];
  /** What customers have paid in the current half-year, in đồng. */
  readonly spending: Map<string, number>;
  notices: readonly Notice[];
  /** The customers' progress in the challenges, by "customer challenge". */
  readonly progress: Map<string, number>;
};

/** Coins, and the tiers that depend on what customers pay. */
export const loyalty: Area<LoyaltyState> = defineArea({
  name: 'loyalty',

  seed: () => ({
    transactions: seedTransactions(),
    spending: seedSpending(),
    notices: [],
    progress: new Map([
      ['lan lunch', 1],
      ['lan breakfast', 4],
    ]),
  }),

  routes(api) {
    api.get('/loyalty/common/point-conversion-options', (request) => {
      const currentBalance = getCoins(requireCaller(request).id);
      const options = conversions.map(({ points, amount }) => ({
        name: bilingual(`Giảm ${numberWithDot(amount)}đ`, `${numberWithDot(amount)}đ off`),
        points,
        isAvailable: points <= currentBalance,
        needMorePoints: Math.max(0, points - currentBalance),
      }));
      return translateFor(request, { options, currentBalance });
    });

    api.get('/loyalty/loyalty-profiles/:userId', (request) => translateFor(request, describeMember(requireOwner(request).id)));

    api.get('/loyalty/tiers/list-all', (request) => requireCaller(request) && tiers);

    api.get<{ Querystring: { userId?: string; page?: number; limit?: string; type?: string } }>('/loyalty/point-transactions', (request) => {
      const { userId, page, limit = '20', type = '' } = request.query;
      const { id } = requireCaller(request);
      if (userId !== id) refuse(403, 'These are another customer’s coins.', 'FORBIDDEN');
      const types = type.split(',');
      const own = loyalty.state.transactions.filter((one) => one.userId === id && types.includes(one.type));
      return translateFor(request, toPage(own, page, Number(limit)));
    });

    api.get('/notifications/app/latest', (request) => ({ notification: findNotice(requireCaller(request).id) }));

    api.put<{ Params: { noticeId: string } }>('/notifications/app/:noticeId/acknowledge', (request) => {
      const { id } = requireCaller(request);
      loyalty.state.notices = loyalty.state.notices.filter((notice) => notice.userId !== id || notice.id !== request.params.noticeId);
      return { notification: findNotice(id) };
    });

    api.get<{ Querystring: { displayType?: string } }>('/promotion/challenges', (request) => {
      const userId = findCaller(request)?.id;
      const wanted = seedChallenges().filter((one) => (request.query.displayType === 'isFeatured' ? one.isFeatured : one.isHighlighted));
      const docs = wanted.map(({ isHighlighted, coins, ...challenge }) => {
        const currentPoint = loyalty.state.progress.get(`${userId} ${challenge.id}`) ?? 0;
        const isDone = currentPoint >= challenge.targetPoint;
        // The first order that counts joins the challenge.
        const isAccepted = challenge.isAccepted || currentPoint > 0;
        return { ...challenge, isAccepted, currentPoint, challengeProfileStatus: isDone ? 'completed' : 'in_progress' };
      });
      return translateFor(request, docs);
    });
  },

  desk: {
    coupons: [
      {
        kind: 'button',
        id: 'giveCoins',
        label: 'Give 1.000 coins',
        hint: 'To the customer on the phone',
        press: () => addTransaction(getCustomer(), 1000, 'add', 'complete_event'),
      },
      { kind: 'button', id: 'takeCoins', label: 'Let all coins run out', press: () => takeAllCoins(getCustomer()) },
      {
        kind: 'button',
        id: 'deliver',
        label: 'Count an order of 200.000đ',
        hint: 'It brings the next tier nearer',
        press: () => completeOrder(createOrder(getCustomer())),
      },
    ],
  },
});

/** The coins that a customer can spend. */
export const getCoins = (userId: string) =>
  loyalty.state.transactions.reduce((sum, one) => (one.userId !== userId ? sum : one.type === 'add' ? sum + one.amount : sum - one.amount), 0);

const getSpending = (userId: string) => loyalty.state.spending.get(userId) ?? 0;

/** The tier for an amount, and the one of a customer. */
const findTier = (spent: number) => tiers.findLast(({ minPoints }) => minPoints <= spent) ?? (tiers[0] as Tier);
export const getTier = (userId: string) => findTier(getSpending(userId));

function describeMember(userId: string): LoyaltyProfile {
  const tier = getTier(userId);
  const nextTier = tiers[tiers.indexOf(tier) + 1];
  const { benefits, popupDescription, ...tierMetadata } = tier.metadata;
  const now = new Date();
  return {
    customerId: userId,
    tierId: String(tier.id),
    tierName: bilingual(tier.metadata.name.vi ?? '', tier.metadata.name.en ?? ''),
    tierMetadata,
    totalActivePoints: getCoins(userId),
    totalAcummulatedPoints: getSpending(userId),
    tierMinPoint: tier.minPoints,
    ...(nextTier && { nextTier: { minPoints: nextTier.minPoints, metadata: { name: nextTier.metadata.name } } }),
    rerankedDate: new Date(now.getFullYear(), now.getMonth() < 6 ? 6 : 12, 1).toISOString(),
  };
}

function findNotice(userId: string) {
  const notice = loyalty.state.notices.find((one) => one.userId === userId);
  return notice ? { id: notice.id, metadata: notice.metadata } : null;
}

type Order = Pick<ServiceOrder, 'id' | 'csId' | 'userId' | 'fromName'>;

const byOrder = ({ id, csId, fromName: merchantName }: Order) => ({ orderId: id, metadata: { merchantName, csId } });

function addTransaction(
  userId: string,
  amount: number,
  type: Transaction['type'],
  reason: Transaction['reason'],
  fields: Pick<Transaction, 'orderId' | 'metadata'> = {},
) {
  const transaction = { id: randomUUID(), userId, amount, type, reason, createdAt: new Date().toISOString(), ...fields };
  loyalty.state.transactions = [transaction, ...loyalty.state.transactions];
}

const tooFew = inLanguage('Bạn không đủ xu cho ưu đãi này.', 'You don’t have enough coins for this discount.');

/** The value of coins for an order, in đồng. Refuses a number that isn't offered, or that the customer doesn't have. */
export function getCoinsWorth(userId: string | undefined, pointAmount: number, repeatedId?: string) {
  const option = conversions.find(({ points }) => points === pointAmount) ?? refuse(422, `Nobody offers ${pointAmount} coins for an order.`);
  const held = loyalty.state.transactions.find(({ orderId, reason }) => repeatedId && orderId === repeatedId && reason === 'deduct_points');
  if (!userId || getCoins(userId) + (held?.amount ?? 0) < pointAmount) refuse(400, tooFew, 'NOT_ENOUGH_POINTS');
  return { pointAmount, amount: option.amount };
}

/** Call it after `getCoinsWorth`. */
export const spendCoins = (order: Order, pointAmount: number) => addTransaction(order.userId, pointAmount, 'redeem', 'deduct_points', byOrder(order));

/** Pays for a gift. */
export const payWithCoins = (userId: string, pointAmount: number, name: string) =>
  addTransaction(userId, pointAmount, 'redeem', 'claim_reward', { metadata: { name } });

/** The order was cancelled: returns its coins, once. */
export function returnCoins(order: Order) {
  const own = loyalty.state.transactions.filter(({ orderId }) => orderId === order.id);
  const spent = own.find(({ reason }) => reason === 'deduct_points');
  if (spent && !own.some(({ reason }) => reason === 'rollback_deducted_points')) {
    addTransaction(order.userId, spent.amount, 'add', 'rollback_deducted_points', byOrder(order));
  }
}

/** A delivered order earns a coin for each 1.000đ and a stamp, and counts towards VIP and the tier. Each order counts once. */
export function completeOrder({
  grandTotalPrice: paid,
  dishTotalPrice = paid,
  ...order
}: Order & Pick<ServiceOrder, 'grandTotalPrice' | 'dishTotalPrice'>) {
  const { transactions, spending } = loyalty.state;
  if (transactions.some(({ orderId, reason }) => orderId === order.id && reason === 'complete_order')) return;
  const before = getTier(order.userId);
  countForChallenges(order);
  addTransaction(order.userId, countCoins(paid), 'add', 'complete_order', byOrder(order));
  spending.set(order.userId, getSpending(order.userId) + paid);
  countOrder(order.userId, dishTotalPrice);
  const reached = getTier(order.userId);
  if (reached !== before) announce(order.userId, reached);
  sendPushTo(order.userId, { uri: 'zorbin://loyalty', ab_uri: 'zorbin://loyalty' });
}

/** Which orders count for a challenge; for the others each one does. A ghost is caught without an order. */
const conditions: Readonly<Record<string, (order: Order) => boolean>> = {
  'new-places': ({ userId, fromName }) =>
    !loyalty.state.transactions.some((one) => one.userId === userId && one.reason === 'complete_order' && one.metadata?.merchantName === fromName),
  'coupon-box': ({ id }) => coupon.state.uses.some(({ orderId }) => orderId === id),
  'flying-ghost': () => false,
};

/** Call it before the order earns its coins. */
function countForChallenges(order: Order) {
  const { userId } = order;
  for (const { id, targetPoint, coins, name } of seedChallenges()) {
    const done = loyalty.state.progress.get(`${userId} ${id}`) ?? 0;
    if (done >= targetPoint || conditions[id]?.(order) === false) continue;
    loyalty.state.progress.set(`${userId} ${id}`, done + 1);
    if (done + 1 === targetPoint) addTransaction(userId, coins, 'add', 'complete_challenge', { metadata: { challengeName: name } });
  }
}

/** A message inside the app, for customers without push notifications. */
function announce(userId: string, { metadata }: Tier) {
  const { benefits, ...tier } = metadata;
  loyalty.state.notices = [
    { id: randomUUID(), userId, metadata: { to: { metadata: tier } } },
    ...loyalty.state.notices.filter((one) => one.userId !== userId),
  ];
}

const takeAllCoins = (userId: string) => addTransaction(userId, getCoins(userId), 'expire', 'expire_points');

const createOrder = (userId: string) => ({ id: randomUUID(), csId: '730999', userId, fromName: 'Phở Hai Bà', grandTotalPrice: 200_000 });
