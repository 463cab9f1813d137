import type { Coupon } from '../../src/model/coupon/coupon';
import { bilingual } from '../language';
import { cardPicture } from '../pictures/cardPictures';
import { emoji } from '../pictures/pictures';
import type { CouponDiscount } from './merchants/createMerchant';
import { seedMerchants } from './merchants/seedMerchants';

/** A coupon with the rules that aren't sent to the app. */
export type CouponRule = Omit<Coupon, 'id' | 'expiredAt' | 'enabled'> & {
  readonly discount: CouponDiscount;
  /** How many days it is valid. */
  readonly days: number;
  /** The only merchant that accepts it; undefined for all. */
  readonly merchantId?: string;
  readonly isForParcels?: boolean;
};

type Sketch = {
  readonly type: NonNullable<Coupon['type']>;
  readonly name: readonly [vi: string, en: string];
  readonly picture: string;
  readonly colour: Parameters<typeof cardPicture>[0];
  readonly discount: CouponDiscount;
  readonly minimum?: number;
  readonly days?: number;
  readonly methods?: readonly string[];
  readonly isForParcels?: boolean;
};

const off = (amount: number): CouponDiscount => ({ targetType: 'PRICE', amount });
const offDelivery = (amount: number): CouponDiscount => ({ targetType: 'DELIVERY', amount });
const share = (percent: number, most: number): CouponDiscount => ({ targetType: 'PRICE', amount: most, percent });

/** All methods that pay by card, by the names of the app and of the service. */
const cards = ['CARD', 'SAVED', 'ONEPAY_CC', 'IC', 'DC', 'ZALOPAY_NAPAS'];

const sketches: Readonly<Record<string, Sketch>> = {
  FREESHIP: {
    type: 'MASS',
    name: ['Giảm 15.000đ phí giao hàng', '15.000đ off the delivery'],
    picture: '🛵',
    colour: 'mint',
    discount: offDelivery(15_000),
    minimum: 50_000,
  },
  TRUANAY15: {
    type: 'MASS',
    name: ['Trưa nay giảm 15%, tối đa 30.000đ', '15% off lunch, up to 30.000đ'],
    picture: '🍱',
    colour: 'sun',
    discount: share(15, 30_000),
    minimum: 80_000,
    days: 2.5,
  },
  THE30: {
    type: 'MASS',
    name: ['Giảm 30.000đ khi trả bằng thẻ', '30.000đ off when you pay by card'],
    picture: '💳',
    colour: 'sky',
    discount: off(30_000),
    minimum: 150_000,
    methods: cards,
  },
  TIECLON: {
    type: 'MASS',
    name: ['Tiệc lớn: giảm 120.000đ cho đơn từ 900.000đ', 'Feasts: 120.000đ off orders from 900.000đ'],
    picture: '🎉',
    colour: 'plum',
    discount: off(120_000),
    minimum: 900_000,
  },
  GUIHANG10: {
    type: 'MASS',
    name: ['Gửi hàng: giảm 10.000đ', '10.000đ off a parcel'],
    picture: '📦',
    colour: 'sky',
    discount: offDelivery(10_000),
    isForParcels: true,
  },
  GUINHANH20: {
    type: 'MASS',
    name: ['Gửi nhanh: giảm 20%, tối đa 25.000đ', '20% off a parcel, up to 25.000đ'],
    picture: '🚀',
    colour: 'coral',
    discount: { targetType: 'DELIVERY', amount: 25_000, percent: 20 },
    isForParcels: true,
  },
  CHAOBAN: {
    type: 'PERSONAL',
    name: ['Chào bạn! Giảm 30.000đ cho đơn từ 60.000đ', 'Welcome! 30.000đ off orders from 60.000đ'],
    picture: '👋',
    colour: 'mint',
    discount: off(30_000),
    minimum: 60_000,
  },
  SINHNHAT50: {
    type: 'PERSONAL',
    name: ['Quà sinh nhật: giảm 50.000đ cho đơn từ 200.000đ', 'Happy birthday: 50.000đ off orders from 200.000đ'],
    picture: '🎂',
    colour: 'coral',
    discount: off(50_000),
    minimum: 200_000,
    days: 30,
  },
  NHOBAN25: {
    type: 'PERSONAL',
    name: ['Lâu rồi không gặp: giảm 25%, tối đa 40.000đ', 'We’ve missed you: 25% off, up to 40.000đ'],
    picture: '💌',
    colour: 'plum',
    discount: share(25, 40_000),
    minimum: 70_000,
    days: 1.2,
  },
  TRADA10: {
    type: 'PERSONAL',
    name: ['Mời bạn ly trà đá: giảm 10.000đ', 'Iced tea is on us: 10.000đ off'],
    picture: '🧋',
    colour: 'sun',
    discount: off(10_000),
    days: 9,
  },
  XINLOI20: {
    type: 'PERSONAL',
    name: ['Xin lỗi vì đơn giao trễ: tặng bạn 20.000đ', 'Sorry for the late delivery: 20.000đ for you'],
    picture: '🙏',
    colour: 'sky',
    discount: off(20_000),
    minimum: 40_000,
    days: 14,
  },
  BANMOI25: {
    type: 'PERSONAL',
    name: ['Quà bạn mới: giảm 25.000đ cho đơn từ 80.000đ', 'For a new friend: 25.000đ off orders from 80.000đ'],
    picture: '🤝',
    colour: 'mint',
    discount: off(25_000),
    minimum: 80_000,
    days: 14,
  },
  MOIBAN50: {
    type: 'PERSONAL',
    name: ['Cảm ơn bạn đã mời bạn bè: giảm 50.000đ cho đơn từ 100.000đ', 'Thank you for inviting a friend: 50.000đ off orders from 100.000đ'],
    picture: '💝',
    colour: 'plum',
    discount: off(50_000),
    minimum: 100_000,
    days: 30,
  },
  TEM25: {
    type: 'PERSONAL',
    name: ['Đủ tem rồi! Giảm 25.000đ cho đơn bất kỳ', 'Your card is full! 25.000đ off any order'],
    picture: '🎁',
    colour: 'coral',
    discount: off(25_000),
    days: 30,
  },
};

const createRule = (
  code: string,
  { type, name, picture, colour, discount, minimum = 0, days = 20, methods = [], isForParcels }: Sketch,
): CouponRule => ({
  code,
  type,
  name: bilingual(...name),
  condition: describe(minimum, methods.length > 0),
  logoUrl: emoji(picture),
  coverUrl: cardPicture(colour, 'cover', picture),
  metadata: { minOrderAmount: minimum, paymentProviders: methods },
  discount,
  days,
  isForParcels,
});

function describe(minimum: number, isForCards: boolean) {
  const amount = `${minimum / 1000}.000đ`;
  const lines = [
    ['Mỗi mã dùng **một lần**.', 'Each code works **once**.'],
    ...(minimum > 0 ? [[`Tiền món từ **${amount}**.`, `For food from **${amount}**.`]] : []),
    ...(isForCards ? [['Trả bằng **thẻ**.', 'For payment by **card**.']] : []),
    ['Mỗi đơn dùng một mã.', 'One code for each order.'],
  ];
  const list = (language: 0 | 1) => lines.map((line) => `- ${line[language]}`).join('\n');
  return bilingual(list(0), list(1));
}

/** The coupons that VIPs can save and that coins can buy, in thousands. They are added to the customer's personal ones. */
const rewards = {
  VIP: [10, 15, 20, 25, 30, 35, 40, 45, 50, 55, 60, 70, 80, 100],
  XU: [10, 15, 20, 25, 30, 35, 50, 60, 75, 100, 150],
};
/** The small picture of each, and what its card shows. */
const foods = [
  ['🧋', 'milktea 🍓'],
  ['🥖', 'bread grilled cucumber carrot'],
  ['🍜', 'clear beef egg herbs scallion'],
  ['🍔', '🍔'],
  ['🍱', 'rice chop omelette cucumber tomato'],
  ['🍕', 'pizza tomato herbs tomato herbs'],
  ['🍣', 'board maki salmon avocado'],
  ['🍗', 'plate drumsticks drumsticks lettuce'],
  ['🍲', 'spicy shrimp squid tomato herbs'],
  ['🦀', 'leaf crabs dip'],
] as const;
const grounds = ['mint', 'sun', 'coral', 'sky', 'plum'] as const;

const rewardRules = Object.entries(rewards).flatMap(([kind, values]) =>
  values.map((thousands, index) => {
    const minimum = thousands > 20 ? thousands * 3 : 0;
    const [picture, dish] = foods[index % foods.length] ?? foods[0];
    const colour = grounds[index % grounds.length] ?? 'mint';
    const rule = createRule(`${kind}${thousands}`, {
      type: 'PERSONAL',
      name: minimum
        ? [`Giảm ${thousands}.000đ cho đơn từ ${minimum}.000đ`, `${thousands}.000đ off orders from ${minimum}.000đ`]
        : [`Giảm ${thousands}.000đ cho đơn bất kỳ`, `${thousands}.000đ off any order`],
      picture,
      colour,
      discount: off(thousands * 1000),
      minimum: minimum * 1000,
      days: 30,
    });
    return { ...rule, coverUrl: cardPicture(colour, 'cover', dish) };
  }),
);

/** Outside the merchant's page a coupon has to name its merchant. */
const merchantRules = seedMerchants().flatMap(({ id: merchantId, name, coupons }) =>
  coupons.items
    .filter(({ active }) => active)
    .map(({ id, active, expiredAt, ...rule }): CouponRule => {
      const amount = `${rule.discount.amount / 1000}.000đ`;
      return {
        ...rule,
        name: bilingual(`${name}: giảm ${amount}`, `${name}: ${amount} off`),
        condition: describe(rule.metadata?.minOrderAmount ?? 0, false),
        merchantId,
        days: 30,
      };
    }),
);

export const TREAT_COUNT = 36;

/** Coupons for single merchants that cost coins: QUAN1, QUAN2 and so on. */
const treatRules = seedMerchants()
  .filter(({ type }) => type === 'MERCHANT')
  .slice(0, TREAT_COUNT)
  .map(({ id: merchantId, name, thumbnailImageUrl }, index): CouponRule => {
    const thousands = 15 + (index % 4) * 5;
    const rule = createRule(`QUAN${index + 1}`, {
      type: 'PERSONAL',
      name: [`${name}: giảm ${thousands}.000đ`, `${name}: ${thousands}.000đ off`],
      picture: '🍽️',
      colour: 'mint',
      discount: off(thousands * 1000),
      minimum: thousands * 3000,
      days: 30,
    });
    return { ...rule, merchantId, logoUrl: thumbnailImageUrl, coverUrl: thumbnailImageUrl };
  });

export const couponRules: ReadonlyMap<string, CouponRule> = new Map(
  [...merchantRules, ...Object.entries(sketches).map(([code, sketch]) => createRule(code, sketch)), ...rewardRules, ...treatRules].map((rule) => [
    rule.code,
    rule,
  ]),
);

export const findCouponRule = (code: string) => couponRules.get(code.trim().toUpperCase());

export function isTakenAt(code: string, merchantId: string) {
  const rule = findCouponRule(code);
  return rule !== undefined && !rule.isForParcels && (rule.merchantId ?? merchantId) === merchantId;
}

/** The personal coupons that customers have from the start. */
export const seedHoldings = (): readonly (readonly [userId: string, code: string])[] => [
  ...['SINHNHAT50', 'NHOBAN25', 'CHAOBAN', 'TRADA10', 'XINLOI20'].map((code) => ['lan', code] as const),
  ...['minh', 'ba-nam', 'jiwoo', 'thao', 'khoa', 'duc'].map((userId) => [userId, 'CHAOBAN'] as const),
];
