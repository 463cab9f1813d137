import type { VizaRirCoupon, VizaRirCouponType } from '../../src/model/coupon/vizaRir';
import type { EventRecord } from '../../src/model/loyalty/promotionEvent';
import { bilingual } from '../language';
import { cardPicture, reshape } from '../pictures/cardPictures';
import { emoji } from '../pictures/pictures';
import { findCouponRule } from './coupons';
import { partnerOffers } from './vouchers';

const getMonth = (now = new Date()) => ({
  start: new Date(now.getFullYear(), now.getMonth(), 1),
  end: new Date(now.getFullYear(), now.getMonth() + 1, 1),
});

type Event = EventRecord & { readonly target: NonNullable<EventRecord['target']> };

export const VIP_EVENT = 'vip-month';
export const STAMP_EVENT = 'stamp-card';
export const GAME_EVENT = 'ghost-hunt';

export function seedEvents(): readonly Event[] {
  const { start, end } = getMonth();
  const time = { startedAt: start.toISOString(), expiredAt: end.toISOString() };
  return [
    {
      id: VIP_EVENT,
      type: 'LOYALTY',
      title: 'BEST KIV',
      description: bilingual('Đặt 10 đơn trong tháng để thành khách VIP.', 'Ten orders in a month make you a VIP.'),
      target: { subTarget: { value: 10, rewardLimit: 3 } },
      ...time,
    },
    {
      id: STAMP_EVENT,
      type: 'FREQUENCY',
      title: bilingual('Đủ 5 tem, nhận quà ngay', 'Five stamps, one gift'),
      subTitle: bilingual('Thẻ tích tem', 'Stamp card'),
      detail: bilingual(
        '- Mỗi đơn giao thành công được **một tem**.\n- Đủ **5 tem** đổi được một coupon 25.000đ.\n- Tem dùng hết trong tháng.',
        '- Each delivered order earns **a stamp**.\n- **Five stamps** are a coupon for 25.000đ.\n- Stamps are good until the month ends.',
      ),
      imageUrl: cardPicture('coral', 'wide', 'clear beef herbs scallion,🎁'),
      target: { subTarget: { value: 5, limit: 20 } },
      assets: {
        stamp: { url: emoji('😻') },
        path: { activeColor: '#F2545B', inactiveColor: '#F6D3D1' },
        rewardStamp: ['🎁', '🧋', '🍰', '🏆'].map((picture) => ({ url: emoji(picture) })),
      },
      ...time,
    },
    { id: GAME_EVENT, type: 'GAME', title: bilingual('Bắt Ma Mập', 'Catch the chubby ghost'), target: {}, ...time },
  ];
}

/** The customers' orders in this month's events. */
export const seedCounts = () =>
  new Map([
    [`lan ${VIP_EVENT}`, 10],
    [`lan ${STAMP_EVENT}`, 12],
    [`minh ${VIP_EVENT}`, 7],
    [`minh ${STAMP_EVENT}`, 3],
    [`thao ${VIP_EVENT}`, 14],
  ]);

/** The stamp rewards that customers have claimed. */
export const seedFetched = () => new Map([[`lan ${STAMP_EVENT}`, 1]]);

/** A coupon that VIPs can save. `code` is one of our own coupons, or the beginning of a partner's codes. */
export type VipReward = Omit<VizaRirCoupon, 'id' | 'code' | 'publishLimit'> & {
  readonly id: string;
  readonly code: string;
  readonly publishLimit: number;
  readonly category: VizaRirCouponType;
  readonly isHot: boolean;
};

const own = [
  ['VIP50', 410, 500, true],
  ['VIP20', 880, 2000, false],
  ['VIP70', 300, 300, true],
  ['VIP30', 640, 2000, false],
  ['VIP40', 512, 1000, true],
  ['VIP60', 77, 200, false],
  ['VIP15', 1204, 3000, false],
  ['VIP25', 655, 1500, false],
  ['VIP35', 209, 800, false],
  ['VIP45', 91, 400, false],
  ['VIP55', 60, 300, false],
  ['VIP80', 148, 150, true],
  ['VIP100', 100, 100, false],
  ['VIP10', 90, 5000, false],
] as const;

const partners = [
  ['cinema', 'PHIM', 130, 300, true],
  ['coffee', 'GOCPHO', 95, 500, false],
  ['spa', 'LASEN', 40, 40, false],
  ['books', 'SACH', 12, 200, false],
] as const;

export function seedVipRewards(): readonly VipReward[] {
  const { end } = getMonth();
  const common = { eventId: VIP_EVENT, expiredAt: end.toISOString() };
  return [
    ...own.map(([code, publishCount, publishLimit, isHot]): VipReward => {
      const rule = findCouponRule(code);
      const picture = rule?.coverUrl ?? '';
      return {
        ...common,
        id: `reward-${code.toLowerCase()}`,
        code,
        name: rule?.name ?? code,
        detail: rule?.condition,
        type: 'PERSONAL',
        category: 'ZORBIN',
        asset: { imageUrl: picture },
        imageUrl: reshape(picture, 'strip'),
        publishCount,
        publishLimit,
        isHot,
      };
    }),
    ...partners.map(([offer, code, publishCount, publishLimit, isHot]): VipReward => {
      const { name, condition, coverUrl } = partnerOffers[offer];
      return {
        ...common,
        id: `reward-${offer}`,
        code,
        name,
        detail: condition,
        type: 'PARTNER',
        category: 'PARTNER',
        asset: { imageUrl: coverUrl },
        imageUrl: reshape(coverUrl, 'strip'),
        publishCount,
        publishLimit,
        isHot,
      };
    }),
  ];
}

const links = [
  ['lunch', '/pages/challenge', 'sun', 'rice chop omelette cucumber tomato', 'Ba bữa trưa, 300 xu', 'Three lunches, 300 coins'],
  ['pho-week', 'zorbin://merchants/pho-hai-ba', 'coral', 'clear beef egg herbs scallion', 'Tuần lễ phở', 'Phở week'],
  ['coupons', 'zorbin://couponbox', 'mint', '🎟️', 'Mở hộp coupon của bạn', 'Open your coupon box'],
  ['riders', '/pages/riders', 'sky', '🛵', 'Trở thành tài xế ZORBIN', 'Drive with ZORBIN'],
  ['coins', '/pages/coins', 'gold', '🪙', 'Cách kiếm xu', 'How to earn coins'],
] as const;

export const seedLinks = () =>
  links.map(([id, link, colour, picture, vi, en]) => ({ id, link, title: bilingual(vi, en), imageUrl: cardPicture(colour, 'tile', picture) }));
