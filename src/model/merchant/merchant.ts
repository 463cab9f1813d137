import type { Localised } from '@/i18n/ownText';
import type { Coupon } from '@/model/coupon/coupon';
import type { DishRecord } from '@/model/merchant/dish';
import type { Page } from '@/model/page';

export const IMerchantType = {
  UNKNOWN: 'UNKNOWN',
  MERCHANT: 'MERCHANT',
  /** The in-house store. */
  KVS: 'KVS',
  MART: 'ZRM',
  KITCHEN: 'ZRK',
  /** A branch of the in-house Korean store. */
  KESSA_MARKET: 'KVM',
  /** Not a merchant, but a row of recommended ones inside a list. */
  RECOMMEND: 'RECOMMEND',
} as const;
export type IMerchantType = (typeof IMerchantType)[keyof typeof IMerchantType];

/** Whether a merchant can deliver to the requested place. */
export const IMerchantAvailableType = {
  SERVICE_UNAVAILABLE: 0,
  MERCHANT_TOO_FAR: 1,
  MERCHANT_INACTIVE: 2,
  /** Orders are paused. */
  MERCHANT_UNAVAILABLE: 3,
  MERCHANT_CLOSED: 4,
  AVAILABLE: 5,
} as const;
export type IMerchantAvailableType = (typeof IMerchantAvailableType)[keyof typeof IMerchantAvailableType];

/** Who delivers a merchant's orders, or whether the customer picks them up. */
export const DeliveryType = {
  DELIVERY: 'DELIVERY',
  OWNFLEET_3P: '3P_OWNFLEET',
  AHA_3P: '3P_AHM',
  DELAYED: 'DELAYED_DELIVERY',
  FIRST_PARTY_OWNFLEET_KX: '1P_OWNFLEET_KX',
  SELF_PICKUP: 'SELF_PICKUP',
  /** Parcels. */
  TOOKAN: 'TOOKAN',
} as const;
export type DeliveryType = (typeof DeliveryType)[keyof typeof DeliveryType];

const DiscountType = { DISCOUNT: 'DISCOUNT', COUPON: 'COUPON' } as const;
type DiscountType = (typeof DiscountType)[keyof typeof DiscountType];

export const MerchantLayoutType = {
  /** Rows of dishes. */
  DEFAULT: 'TYPE_1',
  /** Each menu group as a horizontal row of cards. */
  HORIZONTAL: 'TYPE_2',
} as const;
export type MerchantLayoutType = (typeof MerchantLayoutType)[keyof typeof MerchantLayoutType];

/** Minutes since local midnight. */
export type OpeningSlot = { readonly openAt: number; readonly closeAt: number };

/** The slots of each weekday, under "0" (Sunday) to "6". */
export type OpeningHours = Readonly<Record<string, readonly OpeningSlot[]>>;

/** Scores and counts are texts, as the service formats them. */
type MerchantRating = {
  readonly score: string;
  readonly totalRatings: string;
  readonly totalOrders?: string;
  readonly reasons?: readonly RatingReason[];
  readonly dislikeReasons?: readonly RatingReason[];
};
/** A reason for a rating. `count` says how many customers chose it, if it is known. */
export type RatingReason = { readonly id: string; readonly message: string; readonly imgUrl?: string; readonly count?: string | null };

/** The reasons that say something. */
export const getWordedReasons = (reasons?: readonly RatingReason[] | null) => reasons?.filter(({ message }) => message) ?? [];

type LocalizedLabel = string | (Localised & { readonly vn?: string });

export type MerchantDiscount = {
  readonly name: LocalizedLabel;
  readonly description?: string;
  readonly type: DiscountType;
  readonly methodType: 'PERCENT' | 'AMOUNT';
  readonly methodValue: number;
  readonly targetType?: string;
  /** The dishes it covers. */
  readonly targetValues?: readonly { readonly targetValue?: string }[];
};

/** `active`: it can be used now. */
export type MerchantCoupon = Coupon & { readonly active: boolean };

/** A discount on the whole basket, from a minimum price on. */
export type MerchantPromoTier = {
  readonly name: string;
  readonly code: string;
  readonly discount: { readonly type: 'PERCENT' | 'AMOUNT'; readonly value: number };
  readonly metadata: { readonly minOrderAmount: number };
};

/** What lists and the merchant's own page have in common. Distances in metres, amounts in đồng. */
type MerchantBasics = {
  readonly id: string;
  readonly name: string;
  readonly type: IMerchantType;
  readonly imageUrl: string;
  readonly thumbnailImageUrl?: string;
  readonly cuisine: string;
  readonly category: string;
  readonly storeType: string;
  readonly address: string;
  readonly city: string;
  readonly district: string;
  /** One line about the merchant. */
  readonly recommendMenu?: string;
  readonly distance?: number;
  readonly isPartner: boolean;
  readonly allowCashlessTransaction: boolean;
  readonly isAvailable: boolean;
  readonly checkAvailability: IMerchantAvailableType;
  readonly isPauseCanOrder?: boolean;
  /** When a pause ends, in milliseconds since 1970. */
  readonly pauseCanOrderTime?: number | null;
  /** The regular hours. */
  readonly openingHours: OpeningHours;
  /** This week's hours, which can differ from the regular ones. */
  readonly weeklySchedule: OpeningHours;
  readonly provideDiscount?: boolean;
  readonly provideCoupon?: boolean;
  readonly discounts?: { readonly items?: readonly MerchantDiscount[] };
};

/** A merchant as lists of the service describe it. */
export type MerchantDoc = MerchantBasics & {
  readonly rating?: MerchantRating | null;
  /** The name with the searched words between <em> and </em>. */
  readonly highlight?: { readonly name?: readonly string[] };
  readonly bestDeals?: readonly { readonly refId: string; readonly label: LocalizedLabel }[];
  readonly promoTagUrl?: string;
  readonly isSponsored?: boolean;
  /** Some lists use this field instead of `isAvailable`; it takes precedence. */
  readonly isLegacyAvailable?: boolean;
  readonly impressionUrl?: string;
  readonly clickUrl?: string;
  /** The dishes that match the search, and their number. */
  readonly dishes?: readonly DishRecord[];
  readonly totalDishes?: number;
  /** The brand of this merchant, when a search shows one merchant for all its branches. */
  readonly merchantGroup?: { readonly merchantGroupId: string; readonly total: number };
  readonly lastOrderedAt?: string;
};

export type MenuSection = { readonly id: string; readonly name: string; readonly iconUrl?: string | null };

/** A merchant with its menu, as the service describes it on its own. */
export type MerchantRecord = MerchantBasics & {
  readonly rating?: MerchantRating | null;
  readonly link?: string;
  /** Only merchants that have one can be shared. */
  readonly shareLink?: string;
  readonly description: string;
  readonly phone: string;
  readonly state: string;
  readonly location: { readonly type: string; readonly coordinates: readonly number[] };
  readonly latitude: number;
  readonly longitude: number;
  readonly deliveryDistance: number;
  readonly deliveryFee?: number;
  readonly deliveryType?: DeliveryType;
  readonly allowSelfPickup: boolean;
  readonly prepareTimeInMinutes?: number;
  readonly isFavorite?: boolean;
  readonly isInPromoTime?: boolean;
  readonly minOrderPrice: number;
  readonly minPrice: number;
  readonly maxPrice: number;
  /** The most dishes that one basket may hold. */
  readonly itemCountLimitPerOrder: number;
  readonly metadata?: { readonly layoutType?: MerchantLayoutType };
  readonly coupons?: { readonly items?: readonly MerchantCoupon[] };
  readonly bestDeals?: MerchantDoc['bestDeals'];
  readonly featuredMenuTitle?: string;
  readonly sections?: readonly MenuSection[];
  /** The order of the dishes' section names, for a menu without `sections`. */
  readonly dishesSectionOrder?: readonly string[];
  readonly dishes: readonly DishRecord[];
  readonly commentsCount?: number | null;
  readonly commentPhotosCount?: number;
  readonly commentNotesCount?: number;
};

/** Defaults for fields that the service leaves out. */
export const merchantDefaults = {
  type: IMerchantType.UNKNOWN,
  isPartner: true,
  isAvailable: true,
  checkAvailability: IMerchantAvailableType.AVAILABLE,
  itemCountLimitPerOrder: 10,
  dishes: [],
} satisfies Partial<MerchantRecord>;

/** One page of search results. `keyword` is the corrected keyword, if the typed one was misspelt. */
export type MerchantSearchPage = Page<MerchantDoc> & { readonly keyword?: string };

/** How many similar merchants are requested, and how many are shown at first. */
export const MAXIMUM_RECOMMEND_MERCHANTS = 15;
export const DEFAULT_RECOMMEND_MERCHANT_DISPLAY_ITEMS = 7;

/** The parameters with which a list opens a merchant's page. The merchant's own values take precedence over the extra ones. */
export const getNavigationParam = <Extra extends object = object>(merchant: MerchantDoc | MerchantRecord, extra?: Extra) => ({
  ...extra,
  merchantId: merchant.id,
  name: merchant.name,
  city: merchant.city,
  district: merchant.district,
  cuisine: merchant.cuisine,
  allowcashlesstransaction: merchant.allowCashlessTransaction,
  ispartner: merchant.isPartner,
  category: merchant.category,
  storeType: merchant.storeType,
  type: merchant.type,
  rating: merchant.rating?.score,
  status: merchant.isAvailable ? 'open' : 'closed',
});

/** The service's mart always has the horizontal layout. */
export const getMerchantLayoutType = ({ type, metadata }: MerchantRecord) =>
  type === IMerchantType.MART ? MerchantLayoutType.HORIZONTAL : (metadata?.layoutType ?? MerchantLayoutType.DEFAULT);

export const getActiveCoupons = ({ coupons }: MerchantRecord) => coupons?.items?.filter(({ active }) => active) ?? [];

export const getCampaigns = ({ discounts }: MerchantRecord) => discounts?.items?.filter(({ type }) => type === DiscountType.DISCOUNT) ?? [];

/** The text of a promotion tag in the phone's language; "vn" also stands for Vietnamese. */
export const getLocalizePromotionTagLabel = (label?: LocalizedLabel, phoneLanguage = 'vn') =>
  typeof label === 'string' ? label : (label?.[phoneLanguage as keyof typeof label] ?? label?.vn ?? null);
