import { getTotalPrice } from '../../src/model/basket/basket';
import type { GroupCartMember } from '../../src/model/groupOrder/groupCart';
import type { DishRecord } from '../../src/model/merchant/dish';
import type { DeliveryType } from '../../src/model/merchant/merchant';
import type { OrderedDish } from '../../src/model/order/order';
import { account } from '../account/account';
import { getDistance } from '../address/distance';
import { priceBasket } from '../checkout/pricing';
import { splitBill } from '../groupOrder/splitBill';
import { inLanguage } from '../language';
import { getMerchant } from '../merchant/merchant';
import { createOrder, type NewOrder, type ServiceOrder, toOrderedDish } from '../order/orderRecord';
import { getNextTime, takeStep, withdrawRider } from '../order/orderSteps';
import type { ServiceMerchant } from './merchants/createMerchant';
import { takeFirst } from './merchants/options';

const DAY = 24 * 60 * 60 * 1000;
const MINUTE = 60_000;

type Sketch = Partial<Pick<NewOrder, 'payment' | 'deliveryType' | 'merchantType' | 'memo' | 'groupCartId'>> & {
  readonly merchantId: string;
  /** Positions in the menu with quantities: "0 3x2". */
  readonly dishes?: string;
  readonly coupon?: number;
  readonly cartRule?: number;
  readonly coins?: number;
  readonly tip?: number;
  readonly isToDoor?: boolean;
  readonly guests?: readonly string[];
  /** For a group order: the members and their dishes. */
  readonly members?: readonly GroupCartMember[];
};

const card = { method: 'ONEPAY_CC', cardNo: '**** **** **** 4321', transaction: { payType: 'IC' } } as const;
const momo = { method: 'MOMO' } as const;

/** The finished orders of the last days, newest first. */
const finished: readonly (Sketch & { readonly end?: 'cancelled' | 'noRider' })[] = [
  { merchantId: 'pho-hai-ba', dishes: '0x2 3', coupon: 20_000, tip: 10_000, memo: 'Cho em xin thêm rau giá nhé' },
  { merchantId: 'com-tam-co-ut', dishes: '0 1', payment: card, coins: 5000, isToDoor: true },
  { merchantId: 'tra-sua-may', dishes: '0x3', payment: momo, cartRule: 15_000 },
  { merchantId: 'lo-banh-co-mai', dishes: '0 2', deliveryType: 'SELF_PICKUP', payment: momo },
  { merchantId: 'bun-cha-ngo-than', dishes: '0x2', payment: card, end: 'cancelled' },
  { merchantId: 'ga-ran-giac-mo', dishes: '1 7', deliveryType: '3P_OWNFLEET' },
  { merchantId: 'pizza-lo-cui', dishes: '0 8', deliveryType: '3P_AHM', payment: card },
  { merchantId: 'pho-hai-ba', dishes: '1', tip: 5000 },
  { merchantId: 'ca-ri-an-do', dishes: '0 4', deliveryType: 'DELAYED_DELIVERY' },
  { merchantId: 'che-moi', dishes: '0x2 1x2', end: 'noRider' },
  { merchantId: 'sushi-cau-ba-son', dishes: '1 4', payment: card, coupon: 30_000, coins: 10_000, tip: 15_000, isToDoor: true },
  { merchantId: 'bun-bo-o-xuan', dishes: '0 1' },
  { merchantId: 'zorbin-mart-thu-thiem', dishes: '0x2 2 9 11', merchantType: 'KVS' },
  { merchantId: 'ca-phe-via-he', dishes: '0 1', payment: momo },
  { merchantId: 'com-ga-hoi-pho', dishes: '0x2', deliveryType: '1P_OWNFLEET_KX' },
  { merchantId: 'salad-vuon-rau', dishes: '0 1', payment: card },
  { merchantId: 'banh-xeo-muoi-hien', dishes: '0x2 1' },
  { merchantId: 'zorbin-kitchen-sala', dishes: '0 4 8', cartRule: 20_000 },
  { merchantId: 'mi-quang-ba-lua', dishes: '0' },
  { merchantId: 'lau-nha-minh', dishes: '0', tip: 20_000, isToDoor: true },
  { merchantId: 'hu-tieu-di-xuan', dishes: '0 1' },
  { merchantId: 'sinh-to-ba-sau', dishes: '0x2', payment: momo },
  { merchantId: 'com-tam-co-ut', dishes: '0x3 2', coupon: 15_000 },
  { merchantId: 'taco-hem-nho', dishes: '0 3' },
  { merchantId: 'pho-hai-ba', dishes: '0' },
];

/** One order of each kind; the number is how many steps it has completed. */
export const kinds = {
  'own rider': { merchantId: 'pho-hai-ba', dishes: '0x2 3', tip: 10_000, coupon: 20_000 },
  'partner’s riders': { merchantId: 'ga-ran-giac-mo', dishes: '1 7', deliveryType: '3P_OWNFLEET' },
  'courier firm': { merchantId: 'pizza-lo-cui', dishes: '0', deliveryType: '3P_AHM', payment: card },
  'cooked later': { merchantId: 'ca-ri-an-do', dishes: '0 4', deliveryType: 'DELAYED_DELIVERY' },
  'parent firm’s couriers': { merchantId: 'com-ga-hoi-pho', dishes: '0x2', deliveryType: '1P_OWNFLEET_KX' },
  'self-pickup': { merchantId: 'lo-banh-co-mai', dishes: '0x2', deliveryType: 'SELF_PICKUP', payment: momo },
  'in-house store': { merchantId: 'zorbin-mart-thu-thiem', dishes: '0x2 2 9', merchantType: 'KVS' },
  unpaid: { merchantId: 'tra-sua-may', dishes: '0x2', payment: momo },
  group: { merchantId: 'com-tam-co-ut', dishes: '0 1 2', groupCartId: 'group-com-tam', guests: ['minh', 'jiwoo'] },
} as const satisfies Record<string, Sketch>;
export type Kind = keyof typeof kinds;

export const EVERY_KIND = 'every kind';
/** The names of the kinds at the desk. */
export const kindNames: Readonly<Record<Kind | typeof EVERY_KIND, string>> = {
  'own rider': 'brought by our own rider',
  'partner’s riders': 'brought by a partner’s rider',
  'courier firm': 'brought by a courier firm',
  'parent firm’s couriers': 'brought by the parent firm',
  'cooked later': 'cooked later',
  'self-pickup': 'fetched by the customer',
  'in-house store': 'from our own store',
  group: 'of a group',
  unpaid: 'not paid yet',
  [EVERY_KIND]: 'one of every kind',
};

const steps: Readonly<Record<Kind, number>> = {
  'own rider': 3,
  'partner’s riders': 2,
  'courier firm': 2,
  'cooked later': 1,
  'parent firm’s couriers': 3,
  'self-pickup': 2,
  'in-house store': 1,
  unpaid: 0,
  group: 2,
};

/** Two customers with orders of several weeks, and a third one with an order of each kind. */
export function seedOrders() {
  const orders: ServiceOrder[] = [];
  const add = (order: ServiceOrder) => orders.push(order);
  for (const userId of ['minh', 'lan']) {
    finished.toReversed().forEach((sketch, index) => {
      const days = finished.length - index;
      const order = place(userId, sketch, orders.length + 1, Date.now() - days * DAY - ((index * 37) % 300) * MINUTE);
      finish(order, sketch.end);
      if (days > 3) order.orderReview = { canReviewRider: false, canReviewMerchant: false };
      add(order);
    });
  }
  for (const [kind, sketch] of Object.entries(kinds) as [Kind, Sketch][]) {
    const order = place('thao', sketch, orders.length + 1, Date.now() - (steps[kind] + 1) * 4 * MINUTE);
    for (let step = 1; step <= steps[kind]; step += 1) takeStep(order, order.lastStepAt + 4 * MINUTE);
    add(Object.assign(order, { isAsleep: true }));
  }
  const abandoned = place('thao', kinds['own rider'], orders.length + 1, Date.now() - 12 * MINUTE);
  takeStep(abandoned);
  takeStep(abandoned);
  withdrawRider(abandoned);
  add(Object.assign(abandoned, { isAsleep: true }));
  return orders;
}

/** An order as the checkout would create it. */
export function sketchOrder(userId: string, sketch: Sketch): NewOrder {
  const { merchantId, dishes: marks = '', deliveryType = 'DELIVERY', payment = { method: 'CASH' }, coupon, guests = [], ...own } = sketch;
  const user = account.state.users.get(userId);
  const home = user?.savedAddresses?.[0];
  const toLocation = home?.coordinates ?? [106.7255514, 10.7668822];
  const merchant = getMerchant(merchantId);
  const members = own.members?.map((member) => ({ ...member, dishes: member.dishes.map(toOrderedDish) }));
  const dishes =
    members?.flatMap((member) => member.dishes) ??
    marks.split(' ').map((mark, line) => {
      const [place, quantity = 1] = mark.split('x').map(Number);
      return createLine(merchant.dishes[place ?? 0], quantity, `${merchantId}-${line + 1}`);
    });
  const distance = getDistance(merchant, { latitude: Number(toLocation[1]), longitude: Number(toLocation[0]) }) * 1300;
  const prices = addUp(merchant, dishes, deliveryType, distance, sketch);
  const { merchantType, memo, groupCartId } = own;
  return {
    userId,
    merchantId,
    deliveryType,
    payment,
    dishes,
    ...(merchantType && { merchantType }),
    ...(memo && { memo }),
    ...(coupon && { coupon: { code: ['CHAOBAN'] } }),
    ...(groupCartId && { groupCartId, groupUserDish: splitBill(members ?? toMembers([userId, ...guests], dishes), toCosts(prices)) }),
    toName: user?.name,
    toPhone: user?.phone,
    toAddress: home?.address ?? 'Phường An Lợi Đông, Thành phố Thủ Đức, Hồ Chí Minh',
    toAddressDetail: home?.addressDetail ?? '167 Bắc Nam',
    toLocation: [Number(toLocation[0]), Number(toLocation[1])],
    ...prices,
  };
}

function place(userId: string, sketch: Sketch, number: number, at: number) {
  return createOrder(sketchOrder(userId, sketch), number, at);
}

function finish(order: ServiceOrder, end?: 'cancelled' | 'noRider') {
  const minutesLater = (minutes: number) => new Date(order.lastStepAt + minutes * MINUTE).toISOString();
  order.status = 'READY';
  if (end) {
    const isPaid = order.payment?.method !== 'CASH';
    Object.assign(order, { status: 'CANCELED', canUserCancel: false, canceledAt: minutesLater(6), pointsEarned: undefined });
    if (end === 'noRider') order.cancelDetail = noRider;
    if (isPaid) order.refundDetail = refund;
    return;
  }
  while (getNextTime(order)) takeStep(order, order.lastStepAt + 7 * MINUTE);
}

const noRider = {
  title: inLanguage('Chưa tìm được tài xế', 'No rider was found'),
  message: inLanguage(
    'Giờ cao điểm nên chưa có tài xế nhận đơn. ZORBIN xin lỗi bạn nhé!',
    'It was rush hour and nobody could take your order. We’re sorry!',
  ),
};
export const cancelledByMerchant = {
  title: inLanguage('Quán đã hủy đơn', 'The store has cancelled your order'),
  message: inLanguage(
    'Quán đang quá đông nên không nhận thêm món được. Bạn chọn quán khác nhé!',
    'It’s too busy to take more orders. Please choose another one.',
  ),
};
export const refund = inLanguage(
  'Số tiền đã thanh toán sẽ được **hoàn về phương thức ban đầu** trong 3 đến 7 ngày làm việc.',
  'What you’ve paid goes **back to where it came from** within 3 to 7 working days.',
);

/** Chooses the first item of each required group. */
function createLine(dish: DishRecord | undefined, quantity: number, uniqueId: string): OrderedDish {
  if (!dish) throw new Error(`${uniqueId}: no such dish`);
  const { id, name, price, originalPrice = price, imageUrl } = dish;
  return toOrderedDish({ id, name, price, originalPrice, imageUrl, quantity, uniqueId, memo: '', options: takeFirst(dish.options) });
}

/** The price of an order, with that day's discounts. */
function addUp(merchant: ServiceMerchant, lines: readonly OrderedDish[], deliveryType: DeliveryType, distance: number, sketch: Sketch) {
  const { coupon, cartRule, coins, tip = 0, isToDoor = false } = sketch;
  return priceBasket({
    merchant,
    lines,
    deliveryType,
    distance: Math.round(distance),
    wantsDoorToDoor: isToDoor,
    isBusyHour: false,
    promoTiers: cartRule ? [{ code: 'ANNGON', name: goodFood, discount: { type: 'AMOUNT', value: cartRule }, metadata: { minOrderAmount: 0 } }] : [],
    ...(coupon && { coupon: { targetType: 'PRICE', amount: coupon } }),
    ...(coins && { coins: { pointAmount: coins / 10, amount: coins } }),
    riderTipAmount: tip,
  });
}

const goodFood = inLanguage('Ăn ngon giá tốt', 'Good food, good price');

const toCosts = ({ dishTotalPrice, totalPrice, discountedTotalPrice, riderTipAmount }: ReturnType<typeof addUp>) => ({
  fee: totalPrice - dishTotalPrice,
  riderTip: riderTipAmount,
  discount: totalPrice - discountedTotalPrice,
});

/** Divides the dishes among the members in turn. */
function toMembers(userIds: readonly string[], dishes: readonly OrderedDish[]): readonly GroupCartMember[] {
  return userIds.map((userId, index) => {
    const own = dishes.filter((_, place) => place % userIds.length === index);
    const name = account.state.users.get(userId)?.name ?? userId;
    return { userId, name, isHost: index === 0, status: 'CONFIRMED', dishes: own, discountedPrice: getTotalPrice(own) };
  });
}
