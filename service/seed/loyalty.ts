import type { Localised } from '../../src/i18n/ownText';
import type { LoyaltyChallenge, LoyaltyTier, PointTransaction } from '../../src/model/loyalty/loyalty';
import { bilingual } from '../language';
import { cardPicture } from '../pictures/cardPictures';
import { emoji } from '../pictures/pictures';
import { seedMerchants } from './merchants/seedMerchants';

const DAY = 24 * 60 * 60 * 1000;

const texts = (vi: string, en: string): Localised => ({ vi, en });

const benefits = [
  texts('Tích xu với mỗi đơn', 'Coins with every order'),
  texts('Đổi quà trong GiftHub', 'Gifts from GiftHub'),
  texts('Quà sinh nhật', 'A birthday present'),
  texts('Ưu tiên giao giờ cao điểm', 'First served at busy hours'),
  texts('Quà riêng mỗi tháng', 'A gift of your own each month'),
  texts('Tổng đài riêng, không phải chờ', 'Your own line to our support'),
];

type Colour = Parameters<typeof cardPicture>[0];

const createTier = (
  id: number,
  minPoints: number,
  name: Localised,
  medal: string,
  colour: Colour,
  backgroundColor: string,
  benefitCount: number,
) => ({
  id,
  minPoints,
  metadata: {
    name,
    popupDescription: texts(
      `Bạn vừa lên hạng ${name.vi}. Nhiều quà hơn đang chờ bạn!`,
      `You have just reached ${name.en}. More gifts are waiting for you!`,
    ),
    iconUrl: emoji(medal),
    coinUrl: emoji('🪙'),
    backgroundColor,
    backgroundImageUrl: cardPicture(colour, 'wide'),
    myPageBackgroundUrl: cardPicture(colour, 'wide'),
    walletBackgroundImageUrl: cardPicture(colour, 'tall'),
    gifthubBackgroundImageUrl: cardPicture(colour, 'wide'),
    benefits: benefits.map((text, index) => ({ text, available: index < benefitCount })),
  },
});

/** Beginning with the lowest. Each tier needs a certain amount of orders in half a year, in đồng. */
export const tiers = [
  createTier(1, 0, texts('Thành viên', 'Member'), '🌱', 'jade', '#05705B', 2),
  createTier(2, 1_000_000, texts('Bạc', 'Silver'), '🥈', 'steel', '#475B70', 3),
  createTier(3, 3_000_000, texts('Vàng', 'Gold'), '🥇', 'amber', '#8A5205', 5),
  createTier(4, 8_000_000, texts('Kim cương', 'Diamond'), '💎', 'sapphire', '#3B3DAE', 6),
] satisfies readonly LoyaltyTier[];

export type Tier = (typeof tiers)[number];

/** The discounts for coins: each coin is worth ten đồng. */
export const conversions = [500, 1000, 2000, 5000].map((points) => ({ points, amount: points * 10 }));

/** The coins that a delivered order earns. */
export const countCoins = (paid: number) => Math.floor(paid / 1000);

export type Transaction = PointTransaction & { readonly userId: string; readonly orderId?: string };

/** What customers have paid in the current half-year, in đồng. */
export const seedSpending = () =>
  new Map([
    ['lan', 2_860_000],
    ['minh', 640_000],
    ['thao', 8_400_000],
    ['jiwoo', 1_250_000],
  ]);

/** A long history for Lan, newest first, and a short one for others. */
export function seedTransactions(): readonly Transaction[] {
  const merchants = seedMerchants();
  const create = (
    userId: string,
    index: number,
    days: number,
    fields: Pick<Transaction, 'type' | 'reason' | 'amount' | 'metadata'>,
  ): Transaction => ({
    id: `${userId}-coins-${index}`,
    userId,
    createdAt: new Date(Date.now() - days * DAY - index * 47 * 60_000).toISOString(),
    ...fields,
  });
  const atMerchant = (index: number) => ({ merchantName: merchants[(index * 7) % 20]?.name, csId: String(730_400 - index * 213) });
  const earned = Array.from({ length: 40 }, (_, index) =>
    create('lan', index, index * 3.6 + 0.4, {
      type: 'add',
      reason: 'complete_order',
      amount: 48 + ((index * 37) % 140),
      metadata: atMerchant(index),
    }),
  );
  const others = [
    create('lan', 50, 5, { type: 'redeem', reason: 'deduct_points', amount: 500, metadata: atMerchant(2) }),
    create('lan', 51, 9, {
      type: 'add',
      reason: 'complete_challenge',
      amount: 300,
      metadata: { challengeName: bilingual('Ba bữa trưa', 'Three lunches') },
    }),
    create('lan', 52, 16, { type: 'redeem', reason: 'claim_reward', amount: 800, metadata: { name: bilingual('Giảm 20.000đ', '20.000đ off') } }),
    create('lan', 53, 21, {
      type: 'add',
      reason: 'complete_event',
      amount: 548,
      metadata: { attributes: { name: bilingual('Bắt Ma Mập', 'Catch the chubby ghost') } },
    }),
    create('lan', 54, 30, { type: 'redeem', reason: 'deduct_points', amount: 1000, metadata: atMerchant(9) }),
    create('lan', 55, 30.02, { type: 'add', reason: 'rollback_deducted_points', amount: 1000, metadata: atMerchant(9) }),
    create('lan', 56, 62, { type: 'expire', reason: 'expire_points', amount: 210, metadata: {} }),
    create('lan', 57, 40, { type: 'redeem', reason: 'claim_reward', amount: 800, metadata: { name: bilingual('Vé xem phim', 'A cinema ticket') } }),
    create('lan', 58, 39.9, {
      type: 'add',
      reason: 'rollback_claimed_reward',
      amount: 800,
      metadata: { name: bilingual('Vé xem phim', 'A cinema ticket'), csId: '918204' },
    }),
    create('lan', 59, 47, {
      type: 'add',
      reason: 'complete_challenge',
      amount: 500,
      metadata: { challengeName: bilingual('Năm quán mới', 'Five new places') },
    }),
    create('lan', 60, 55, { type: 'redeem', reason: 'deduct_points', amount: 500, metadata: atMerchant(4) }),
    create('lan', 61, 92, { type: 'redeem', reason: 'exchange_tier', amount: 40 }),
    create('lan', 62, 153, { type: 'expire', reason: 'expire_points', amount: 95 }),
  ];
  const few = ['minh', 'thao', 'jiwoo'].flatMap((userId) =>
    [0, 1, 2].map((index) =>
      create(userId, index, index * 8 + 2, {
        type: 'add',
        reason: 'complete_order',
        amount: userId === 'thao' ? 2400 : 90 + index * 35,
        metadata: atMerchant(index),
      }),
    ),
  );
  return [...earned, ...others, ...few].sort((one, other) => other.createdAt.localeCompare(one.createdAt));
}

type Challenge = Omit<LoyaltyChallenge, 'currentPoint' | 'challengeProfileStatus'> & { readonly isHighlighted: boolean; readonly coins: number };

export const seedChallenges = (): readonly Challenge[] => [
  {
    id: 'lunch',
    name: bilingual('Ba bữa trưa, 300 xu', 'Three lunches, 300 coins'),
    logoUrl: cardPicture('sun', 'square', 'rice chop omelette cucumber tomato'),
    isFeatured: true,
    isHighlighted: false,
    isAccepted: true,
    isRepeatable: false,
    endDate: new Date(Date.now() + 4.5 * DAY).toISOString(),
    targetPoint: 3,
    coins: 300,
    metadata: { fromSystem: 'promotion', navigationUrl: '/pages/challenge' },
  },
  {
    id: 'new-places',
    name: bilingual('Thử năm quán mới', 'Try five new places'),
    logoUrl: cardPicture('coral', 'square', '🧭'),
    isFeatured: false,
    isHighlighted: true,
    isAccepted: false,
    isRepeatable: true,
    endDate: new Date(Date.now() + 18 * DAY).toISOString(),
    targetPoint: 5,
    coins: 500,
    metadata: { fromSystem: 'promotion' },
  },
  {
    id: 'flying-ghost',
    name: bilingual('Bắt Ma Mập, nhận quà', 'Catch the chubby ghost'),
    logoUrl: cardPicture('plum', 'square', '👻'),
    isFeatured: false,
    isHighlighted: true,
    isAccepted: false,
    isRepeatable: true,
    targetPoint: 1,
    coins: 100,
    metadata: { fromSystem: 'campaign', navigationUrl: '/pages/challenges' },
  },
  {
    id: 'breakfast',
    name: bilingual('Bữa sáng cả tuần', 'Breakfast all week'),
    logoUrl: cardPicture('sky', 'square', '🥐'),
    isFeatured: false,
    isHighlighted: true,
    isAccepted: true,
    isRepeatable: true,
    endDate: new Date(Date.now() + 30 * 60 * 60 * 1000).toISOString(),
    targetPoint: 7,
    coins: 700,
    metadata: { fromSystem: 'promotion' },
  },
  {
    id: 'coupon-box',
    name: bilingual('Dùng một coupon trong tuần này', 'Use a coupon this week'),
    isFeatured: true,
    isHighlighted: false,
    isAccepted: false,
    isRepeatable: false,
    endDate: new Date(Date.now() + 6 * DAY).toISOString(),
    targetPoint: 1,
    coins: 50,
    metadata: { fromSystem: 'promotion', navigationUrl: 'zorbin://couponbox' },
  },
];
