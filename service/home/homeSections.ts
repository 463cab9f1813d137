import type { FlashSaleTimeSlot } from '../../src/model/home/flashSale';
import type { ServerComponent, ServerDocument, ServerItem } from '../../src/model/home/serverView';
import type { DishRecord } from '../../src/model/merchant/dish';
import type { MerchantDoc } from '../../src/model/merchant/merchant';
import { bilingual } from '../language';
import { cardPicture } from '../pictures/cardPictures';
import { banners, type Collection, helmet, icons, moods, stories } from '../seed/home';
import type { ServiceMerchant } from '../seed/merchants/createMerchant';

export type Offered = { readonly merchant: ServiceMerchant; readonly doc: MerchantDoc };

const GAP = 8;
const ROUND = { borderRadius: 12 };
/** Aligns rows of cards with their headline. */
const BELOW_HEADLINE = { paddingHorizontal: 6 };

const toBody = (docs: readonly ServerDocument[]) => ({ docs, page: 1, pages: 1, total: docs.length, limit: docs.length });

/** The analytics event for a press, filled in with the item's values. */
const clicked = (eventName: string) => ({ click: [{ eventName, properties: { id: '{id}', title: '{title}' } }] });

const toProperties = ({ bestDeals = [], rating, provideCoupon, provideDiscount, ...doc }: MerchantDoc) => ({
  distance: doc.distance,
  isPartner: doc.isPartner,
  cuisine: doc.cuisine,
  recommendMenu: doc.recommendMenu,
  allowCashlessTransaction: doc.allowCashlessTransaction,
  category: doc.category,
  district: doc.district,
  city: doc.city,
  pauseCanOrderTime: doc.pauseCanOrderTime,
  weeklySchedule: doc.weeklySchedule,
  openingHours: doc.openingHours,
  checkAvailability: doc.checkAvailability,
  isAvailable: doc.isAvailable,
  rate: rating?.score,
  totalRatings: rating?.totalRatings,
  hasPromotion: Boolean(provideCoupon || provideDiscount),
  provideCoupon,
  isDiscounted: provideDiscount,
  bestDeals,
});

const toMerchant = (itemType: string, { doc }: Offered): ServerItem => ({
  itemType,
  style: { itemStyleSheet: BELOW_HEADLINE },
  id: doc.id,
  title: doc.name,
  description: doc.recommendMenu,
  imageUrl: doc.thumbnailImageUrl ?? doc.imageUrl,
  thumbnailImageUrl: doc.thumbnailImageUrl,
  dataType: 'Merchant Collection',
  properties: toProperties(doc),
  events: clicked('Home Merchant'),
});

const toDish = ({ merchant, doc }: Offered, dish: DishRecord): ServerItem => ({
  itemType: 'Product Card',
  style: { itemStyleSheet: BELOW_HEADLINE },
  id: dish.id,
  title: dish.name,
  description: dish.description,
  imageUrl: dish.thumbnailImageUrl ?? dish.imageUrl,
  distance: doc.distance,
  dataType: 'Dish Collection',
  properties: { merchantId: merchant.id, merchantName: merchant.name, price: dish.price, originalPrice: dish.originalPrice },
  events: clicked('Home Dish'),
});

type Banner = { readonly id: string; readonly title: string; readonly imageUrl: string; readonly link: string; readonly isAd?: boolean };

export const bannerSection = (shown: readonly Banner[] = banners): ServerComponent => ({
  globalId: 'banners',
  display: {
    type: 'Carousel',
    style: { backgroundType: 'transparent', styleSheet: { marginVertical: 0, paddingVertical: GAP } },
    carousel: { autoPlay: true, autoPlayInterval: 4000, loop: true, itemWidth: 0.936 },
  },
  dataBody: toBody(
    shown.map((banner) => ({
      itemType: 'Image Only',
      id: banner.id,
      title: banner.title,
      imageUrl: banner.imageUrl,
      image: { ratio: 2, resizeMode: 'cover' },
      style: { imageStyleSheet: ROUND },
      dataType: 'Link',
      link: banner.link,
      events: clicked('Home Banner'),
      ...(banner.isAd && {
        impressionUrl: `/v3/advertisements/impression/${banner.id}`,
        clickUrl: `/v3/advertisements/click/${banner.id}`,
      }),
    })),
  ),
});

type Way = readonly [id: string, imageUrl: string, link: string, label: string];

/** The icons in one or two equal rows. */
export const iconSection = (ways: readonly Way[] = icons): ServerComponent => ({
  globalId: 'icons',
  display: {
    type: 'Grid',
    style: {
      rows: 2,
      columns: ways.length > 5 ? Math.min(5, Math.ceil(ways.length / 2)) : 5,
      backgroundType: 'transparent',
      fillRemainSpace: false,
      styleSheet: { marginVertical: 0 },
    },
  },
  dataBody: toBody(
    ways.map(([id, imageUrl, link, label]) => ({
      itemType: 'Default',
      id,
      title: label,
      label,
      imageUrl,
      iconSize: 48,
      noBorder: true,
      dataType: 'Link',
      link,
      events: clicked('Home Icon'),
    })),
  ),
});

type Sale = { readonly slots: readonly FlashSaleTimeSlot[]; readonly now: Date; readonly isOn: boolean };

const DAY = 24 * 60 * 60 * 1000;

/** The discounted dishes nearby, at certain hours. */
export function flashSaleSection(offered: readonly Offered[], { slots, now, isOn }: Sale): ServerComponent {
  const dishes = offered.flatMap((one) =>
    one.merchant.dishes
      .filter(isCheaper)
      .slice(0, 2)
      .map((dish) => toDish(one, dish)),
  );
  return {
    globalId: 'flash-sale',
    title: 'Flash Sale',
    description: isOn
      ? bilingual('Chỉ trong khung giờ này', 'In these hours only')
      : bilingual('Sắp mở lại, canh giờ nhé', 'Back soon: watch the clock'),
    dataUrl: 'views/flash-sale',
    dataMethod: 'GET',
    header: {
      type: 'Countdown',
      id: 'flash-sale',
      name: 'Flash Sale',
      link: 'collections/flash-sale',
      isInCountdownTime: isOn,
      timeSlots: {
        times: slots,
        startDate: new Date(now.getTime() - 2 * DAY).toISOString(),
        endDate: new Date(now.getTime() + 5 * DAY).toISOString(),
      },
    },
    display: { type: 'Horizontal List', style: { columns: 2.6 } },
    dataBody: { ...toBody(dishes.slice(0, 10)), metadata: { viewMoreUrl: 'collections/flash-sale', navigationData: { isMerchantList: true } } },
  };
}

export const isCheaper = ({ price, originalPrice = 0, isAvailable, isSoldOut }: DishRecord) => isAvailable && !isSoldOut && originalPrice > price;

/** Merchants that the customer has ordered from or likes. The app draws them as one item. */
export const knownSection = (
  kind: 'Reorder Merchants' | 'Favorite Merchants',
  known: readonly (Offered & { readonly lastOrderedAt?: string })[],
) => ({
  globalId: kind,
  // The favourites already have a headline in the app.
  ...(kind === 'Reorder Merchants' && { title: bilingual('Gọi lại món quen', 'Order it again'), header: { type: 'Normal' } }),
  display: { type: 'Block', itemType: kind },
  dataBody: toBody(
    known.map(({ lastOrderedAt, ...one }) => {
      const item = toMerchant(kind, one);
      return { ...item, properties: { ...item.properties, lastOrderedAt } };
    }),
  ),
});

/** The number of the customer's coupons, and the progress to the next reward. */
export const couponSection = (total: number): ServerComponent => ({
  globalId: 'coupons',
  display: { type: 'Block' },
  dataBody: toBody([{ itemType: 'Promotion', properties: { total } }]),
});

export const loyaltySection = (eventId: string): ServerComponent => ({
  globalId: 'loyalty',
  display: { type: 'Block' },
  dataBody: toBody([{ itemType: 'Loyalty', properties: { id: eventId } }]),
});

export const collectionSection = ({ id, name, text }: Collection, offered: readonly Offered[]): ServerComponent => ({
  globalId: `collection-${id}`,
  title: name,
  description: text,
  header: { type: 'Normal' },
  display: { type: 'Horizontal List', style: { columns: 2.4 } },
  dataBody: {
    ...toBody(offered.slice(0, 10).map((one) => toMerchant('Merchant Card', one))),
    metadata: { viewMoreUrl: `collections/${id}`, navigationData: { isMerchantList: true, showRecommendMerchants: true } },
  },
});

export const cheapTitle = bilingual('No bụng dưới 40.000đ', 'Happy for under 40.000đ');
export const isCheap = ({ price, isFeatured }: DishRecord) => price <= 40_000 && isFeatured === true;

export const cheapSection = (offered: readonly Offered[]) =>
  dishSection(
    { id: 'cheap', title: cheapTitle },
    offered.flatMap((one) => chooseDishes(one, isCheap).slice(0, 1)),
  );

/** The dishes that can be ordered from a merchant now. */
export const chooseDishes = (one: Offered, isWanted: (dish: DishRecord) => boolean) =>
  one.merchant.dishes.filter((dish) => dish.isAvailable && !dish.isSoldOut && isWanted(dish)).map((dish) => toDish(one, dish));

type DishSection = {
  readonly id: string;
  readonly title: string;
  readonly text?: string;
  /** The list of all entries. */
  readonly link?: string;
  readonly display?: ServerComponent['display'];
};

export const dishSection = ({ id, title, text, link, display }: DishSection, dishes: readonly ServerItem[]): ServerComponent => ({
  globalId: id,
  title,
  description: text,
  header: { type: 'Normal' },
  display: display ?? { type: 'Horizontal List', style: { columns: 2.6 } },
  dataBody: { ...toBody(dishes.slice(0, 10)), metadata: { viewMoreUrl: link } },
});

export const moodSection = (): ServerComponent => ({
  globalId: 'moods',
  title: bilingual('Hôm nay thèm gì?', 'What are you craving?'),
  header: { type: 'Normal' },
  display: { type: 'Grid', style: { rows: 2, columns: 2, backgroundType: 'transparent' } },
  dataBody: toBody(
    moods.map(({ id, name, text, colour, picture }) => ({
      itemType: 'Image And Text',
      id,
      title: name,
      description: text,
      imageUrl: cardPicture(colour, 'wide', picture),
      image: { ratio: 2, position: 'top' },
      style: { titleNumberOfLines: 1, descriptionNumberOfLines: 1, itemStyleSheet: BELOW_HEADLINE, imageStyleSheet: ROUND },
      dataType: 'Link',
      link: `zorbin://collections/${id}?from=iconSection`,
      events: clicked('Home Mood'),
    })),
  ),
});

export const storySection = (): ServerComponent => ({
  globalId: 'stories',
  title: bilingual('Chuyện bên bếp', 'Stories from the stove'),
  header: { type: 'Normal' },
  display: { type: 'Horizontal List', style: { columns: 1.4 } },
  dataBody: toBody(
    stories.map(({ id, title, text, imageUrl, link }) => ({
      itemType: 'Image And Text',
      id,
      title,
      description: text,
      imageUrl,
      image: { ratio: 2, position: 'top' },
      style: { itemStyleSheet: BELOW_HEADLINE, imageStyleSheet: ROUND },
      dataType: link.startsWith('/') ? 'Link' : 'Food Feed',
      link,
    })),
  ),
});

export const riderSection = (): ServerComponent => ({
  globalId: 'riders',
  display: { type: 'Block', style: { styleSheet: { paddingVertical: GAP, paddingHorizontal: 12 } } },
  dataBody: toBody([
    {
      itemType: 'Image Only',
      id: 'riders',
      ...helmet,
      image: { ratio: 2, resizeMode: 'cover' },
      style: { imageStyleSheet: ROUND },
      dataType: 'Link',
    },
  ]),
});

const ROWS = 10;

/** A page of the list of all merchants nearby, nearest first. */
export function toRows(offered: readonly Offered[], page: number) {
  const docs = offered.slice((page - 1) * ROWS, page * ROWS).map(
    (one): ServerDocument => ({
      // Further pages use the same style as the first.
      style: { styleSheet: { paddingHorizontal: 0, paddingVertical: 0 } },
      dataBody: { docs: [toMerchant('Merchant List Item', one)] },
    }),
  );
  return { docs, page, pages: Math.ceil(offered.length / ROWS), total: offered.length, limit: ROWS };
}

/** `url`: the address of the next page. */
export const nearbySection = (
  offered: readonly Offered[],
  { title, url }: { readonly title: string; readonly url: string } = {
    title: bilingual('Quán gần bạn', 'Restaurants near you'),
    url: 'views/merchants',
  },
): ServerComponent => {
  const rows = toRows(offered, 1);
  return {
    globalId: 'nearby',
    title,
    header: { type: 'Normal' },
    display: { type: 'Vertical List' },
    dataUrl: url,
    dataMethod: 'GET',
    metadata: { canLoadMore: rows.pages > 1 },
    dataBody: rows,
  };
};
