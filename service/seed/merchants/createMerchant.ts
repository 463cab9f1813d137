import type { CouponTargetType } from '../../../src/model/coupon/coupon';
import type { DishRecord } from '../../../src/model/merchant/dish';
import type { MenuSection, MerchantCoupon, MerchantDiscount, MerchantRecord } from '../../../src/model/merchant/merchant';
import { fold } from '../../../src/utils/text';
import { describeArea, findSpot } from '../../address/city';
import { bilingual, readBilingual } from '../../language';
import { dishPicture, readDish } from '../../pictures/dishPictures';
import { emoji } from '../../pictures/pictures';
import { details } from './details';
import { getOptionGroup } from './options';
import type { MerchantSketch } from './sketch';

/** A coupon's discount: an amount in đồng, or a percentage limited by that amount. */
export type CouponDiscount = { readonly targetType: CouponTargetType; readonly amount: number; readonly percent?: number };

/** The merchant's data that depends neither on the time nor on the customer. */
export type ServiceMerchant = Omit<
  MerchantRecord,
  'distance' | 'deliveryDistance' | 'isAvailable' | 'checkAvailability' | 'openingHours' | 'weeklySchedule' | 'isFavorite' | 'coupons'
> & {
  readonly coupons: { readonly items: readonly (MerchantCoupon & { readonly discount: CouponDiscount })[] };
  readonly hours: string;
  readonly moment?: string;
  readonly orderCount: number;
  readonly groupId?: string;
};

export function createMerchant(
  { id, name, cuisine, about, address, hours, rating, menu, coupon, fields, ...extra }: MerchantSketch,
  index = 0,
): ServiceMerchant {
  const { sections, dishes, discounts, covers } = readMenu(id, menu, index);
  const spot = findSpot(toSpotId(address), 'vi');
  if (!spot) throw new Error(`${name}: the city has no ${address}`);
  const { latitude, longitude } = spot.place;
  const area = describeArea(spot.place, 'vi');
  const [score = '', ratings = 0, orders = 0] = rating?.split(' ') ?? [];
  const prices = dishes.map(({ price }) => price);
  const isPartner = fields?.isPartner ?? true;

  return {
    id,
    name,
    cuisine,
    category: cuisine.split(', ')[0] ?? cuisine,
    storeType: 'RESTAURANT',
    type: 'MERCHANT',
    recommendMenu: readBilingual(about),
    description: readBilingual(about),
    imageUrl: dishPicture(index, ...covers),
    thumbnailImageUrl: dishPicture(index, covers[0] ?? ''),
    address: `${address}, ${area.text}`,
    district: area.district,
    city: area.city,
    phone: `028 38${String(100_000 + index * 4721).slice(0, 6)}`,
    state: 'ACTIVE',
    location: { type: 'Point', coordinates: [longitude, latitude] },
    latitude,
    longitude,
    hours,
    orderCount: Number(orders),
    rating: rating ? createRating(score, Number(ratings), Number(orders)) : null,
    isPartner,
    ...(isPartner && { shareLink: `https://zorbin.example/merchants/${id}` }),
    allowCashlessTransaction: isPartner,
    allowSelfPickup: false,
    deliveryType: 'DELIVERY',
    minOrderPrice: 0,
    minPrice: Math.min(...prices),
    maxPrice: Math.max(...prices),
    itemCountLimitPerOrder: 10,
    metadata: { layoutType: 'TYPE_1' },
    sections,
    dishes: dishes.map((dish, place) => ({ ...dish, totalOrders: countOrders(Number(orders), place) })),
    provideDiscount: discounts.length > 0,
    discounts: { items: discounts },
    provideCoupon: coupon !== undefined,
    coupons: { items: coupon ? createCoupons(id, coupon, dishPicture(index, covers[0] ?? '')) : [] },
    ...fields,
    ...extra,
  };
}

/** The city's id for an address: "38 Nguyễn Cơ Thạch" is "nguyen-co-thach.38". */
function toSpotId(address: string) {
  const [number = '', ...street] = address.split(' ');
  return `${fold(street.join(' ')).replaceAll(' ', '-')}.${number}`;
}

function createRating(score: string, ratings: number, orders: number): MerchantRecord['rating'] {
  const reason = (key: string, vi: string, en: string, picture: string, share: number) => ({
    id: key,
    imgUrl: emoji(picture),
    message: bilingual(vi, en),
    count: toCountText(Math.round(ratings * share)),
  });
  return {
    score,
    totalRatings: toCountText(ratings),
    totalOrders: toCountText(orders),
    reasons: [
      reason('TASTY', 'Món ngon', 'Tasty food', '😋', 0.42),
      reason('PACKED', 'Đóng gói cẩn thận', 'Well packed', '🛍️', 0.27),
      reason('WORTH_IT', 'Đáng tiền', 'Worth its price', '💰', 0.19),
    ],
    dislikeReasons: [reason('COLD', 'Món bị nguội', 'Cold food', '🥶', 0.03), reason('SMALL', 'Phần ăn ít', 'Small portion', '🤏', 0.02)],
  };
}

const MONTH = 30 * 24 * 60 * 60 * 1000;

/** Today's coupon, and one that has expired. */
function createCoupons(merchantId: string, text: string, picture: string): ServiceMerchant['coupons']['items'] {
  const [code = '', discount = '', minimum = ''] = text.split(' ');
  const coupon = {
    id: `${merchantId}-coupon`,
    code,
    name: bilingual(`Giảm ${discount}K cho đơn từ ${minimum}K`, `${discount}K off orders from ${minimum}K`),
    condition: bilingual(
      'Mỗi khách dùng **một lần**, không dùng chung với coupon khác.',
      '**Once** for each customer, not together with another coupon.',
    ),
    type: 'MERCHANT',
    logoUrl: picture,
    coverUrl: picture,
    expiredAt: new Date(Date.now() + MONTH).toISOString(),
    metadata: { minOrderAmount: Number(minimum) * 1000 },
    discount: { targetType: 'PRICE', amount: Number(discount) * 1000 },
    active: true,
  } as const;
  return [coupon, { ...coupon, id: `${coupon.id}-old`, code: `${code}OLD`, active: false }];
}

/** The first dishes of a menu are ordered most. Small numbers aren't shown. */
function countOrders(all: number, place: number) {
  const count = Math.round(all / (place + 4));
  return count < 100 ? '' : toCountText(count);
}

/** Formats a count: "340", "1.2K+". */
const toCountText = (count: number) => (count < 1000 ? String(count) : `${Math.floor(count / 100) / 10}K+`);

function readMenu(merchantId: string, menu: string, merchantIndex: number) {
  const sections: MenuSection[] = [];
  const dishes: DishRecord[] = [];
  const discounts = new Map<string, MerchantDiscount & { targetValues: { targetValue: string }[] }>();
  const pictures: string[] = [];

  for (const line of menu.trim().split('\n')) {
    if (line.startsWith('=')) {
      const [name = '', icon] = line.slice(1).trim().split(' | ');
      sections.push({ id: `s${sections.length + 1}`, name: readBilingual(name), iconUrl: icon ? emoji(icon) : null });
      continue;
    }
    const [name = '', price = '', picture = '', description = '', marks = ''] = line.split('|').map((part) => part.trim());
    const section = sections.at(-1);
    const { discount, film, ...marked } = readMarks(marks.split(' '));
    const fullPrice = Number(price) * 1000;
    const id = `${merchantId}-${dishes.length + 1}`;
    const imageUrl = dishPicture(merchantIndex + dishes.length, picture);
    dishes.push({
      id,
      name: readBilingual(name),
      description: readBilingual(description),
      price: discount ? discount.apply(fullPrice) : fullPrice,
      originalPrice: fullPrice,
      imageUrl,
      thumbnailImageUrl: imageUrl,
      ...(film && {
        previewAssets: [
          { type: 'video', url: `/videos/${film}.mp4` },
          { type: 'image', url: imageUrl },
        ],
      }),
      ...(section?.name && { section: section.name, sectionId: section.id }),
      ...marked,
    });
    pictures.push(picture);
    if (!discount) continue;
    const known = discounts.get(discount.name) ?? { ...discount.record, targetValues: [] };
    known.targetValues.push({ targetValue: id });
    discounts.set(discount.name, known);
  }
  return { dishes, sections: sections.filter(({ name }) => name), discounts: [...discounts.values()], covers: chooseCovers(pictures) };
}

/** Three dishes for the merchant's picture, with different food if possible. */
function chooseCovers(pictures: readonly string[]) {
  const firstOfFood = new Map<string, string>();
  for (const picture of pictures) {
    const { vessel, laid } = readDish(picture);
    const mainFood = laid[0] ?? vessel;
    if (!firstOfFood.has(mainFood)) firstOfFood.set(mainFood, picture);
  }
  return [...new Set([...firstOfFood.values(), ...pictures])].slice(0, 3);
}

type Discount = { readonly name: string; readonly record: Omit<MerchantDiscount, 'targetValues'>; apply(price: number): number };

function readMarks(marks: readonly string[]) {
  const options = marks.filter((mark) => mark.startsWith('@')).map((mark) => getOptionGroup(mark.slice(1)));
  const [, most] = marks.map((mark) => /^max(\d+)$/.exec(mark)).find(Boolean) ?? [];
  const isFeatured = marks.includes('*');
  const isAdult = marks.includes('adult');
  const detail = marks.map((mark) => details[mark]).find(Boolean);
  return {
    discount: marks.map(readDiscount).find(Boolean),
    film: marks.find((mark) => mark.startsWith('film:'))?.slice(5),
    options,
    maxQuantity: Number(most ?? 0),
    isFeatured,
    isAvailable: !marks.includes('off'),
    isSoldOut: marks.includes('out'),
    isHeavy: marks.includes('heavy'),
    isStockImage: marks.includes('stock'),
    isAdult,
    ...(detail && { detailInformation: bilingual(...detail) }),
  };
}

/** "-20" is 20 % off, "-15k" 15.000đ. */
function readDiscount(mark: string): Discount | undefined {
  const [, number, isAmount] = /^-(\d+)(k?)$/.exec(mark) ?? [];
  if (!number) return undefined;
  const value = Number(number) * (isAmount ? 1000 : 1);
  const amount = isAmount ? `${number}.000đ` : `${number}%`;
  const name = bilingual(`Giảm ${amount} món chọn lọc`, `${amount} off selected dishes`);
  return {
    name: mark,
    record: { name, description: name, type: 'DISCOUNT', methodType: isAmount ? 'AMOUNT' : 'PERCENT', methodValue: value, targetType: 'DISH' },
    apply: (price) => (isAmount ? price - value : Math.round((price * (100 - value)) / 100 / 500) * 500),
  };
}
