/*
 * Turns a checkout request into a basket that the service can vouch for, then checks and prices
 * it. `readBasket` comes first and gathers the customer, merchant, lines and place once, so that
 * the later steps work from the same data. `requireOrderable` refuses what can't be ordered, and
 * `priceWhole` adds coupon, coins and tip before `describeBasket` builds the answer. Refusals set
 * at the desk travel along in `circumstances` and take effect at the step where the real problem
 * would show.
 */
import type { FastifyRequest } from 'fastify';
import { type BasketLine, getTotalPrice } from '../../src/model/basket/basket';
import type { CheckoutRequest } from '../../src/model/checkout/checkoutRequest';
import { isPlace } from '../../src/model/coordinates';
import { ErrorCode } from '../../src/model/errors';
import { type GroupCartMember, GroupOrderError, UserCartStatus } from '../../src/model/groupOrder/groupCart';
import { DishErrorReason } from '../../src/model/merchant/dish';
import { DeliveryType, IMerchantAvailableType } from '../../src/model/merchant/merchant';
import { findCaller } from '../account/account';
import { getConfigs } from '../app/app';
import { getCouponWorth } from '../coupon/coupon';
import { requireTexts } from '../fields';
import { lockGroupCart } from '../groupOrder/groupOrder';
import { inLanguage } from '../language';
import { getCoinsWorth } from '../loyalty/loyalty';
import { getMerchant, getPromoTiers, merchant as merchants } from '../merchant/merchant';
import { describe } from '../merchant/merchantDocs';
import { findRepeated, getOngoingOrders } from '../order/order';
import { requireWithinLimits, toLines } from '../order/orderLines';
import { refuse } from '../refuse';
import { priceBasket } from './pricing';

/** The refusals that can be set at the desk. */
export const refusals = [
  'nothing',
  'first dish sold out',
  'first dish gone',
  'merchant closed',
  'address out of reach',
  'coupon refused',
  'tips off',
  'group order outdated',
  'customer blocked',
  'suspected fraud',
  'balance too low',
] as const;

/**
 * Passed in by the caller, so nothing here depends on the checkout's own state.
 */
type Circumstances = { readonly refusal: string; readonly isBusyHour: boolean };

/**
 * Each text exists in both languages, and the customer sees it as the reason of a refusal.
 */
const reasons = {
  items: inLanguage('Có món không đặt được nữa. Bạn xem lại giỏ hàng nhé.', 'Some items can’t be ordered any more. Please check your basket.'),
  closed: inLanguage('Quán vừa ngưng nhận đơn. Bạn thử lại sau nhé.', 'The store has just stopped taking orders. Please try again later.'),
  tooFar: inLanguage('Địa chỉ này xa quán quá. Bạn chọn địa chỉ khác nhé.', 'This address is too far from the store. Please choose another one.'),
  tips: inLanguage('Hiện chưa thể thưởng tài xế. Bạn vẫn đặt món được nhé.', 'Riders can’t be tipped at the moment. You can still order.'),
  tip: inLanguage('Số tiền thưởng này chưa đúng.', 'This amount can’t be given as a tip.'),
  coupon: inLanguage('Mã này vừa hết lượt dùng.', 'This code has just run out.'),
  pickup: inLanguage('Quán này không cho đến lấy.', 'Orders can’t be picked up at this store.'),
  outdated: inLanguage('Đơn nhóm vừa có thay đổi, bạn xem lại nhé.', 'The group order has changed. Please review it.'),
};

/** The basket in a request, with the data of the service's own menu, and its customer. */
export function readBasket(request: FastifyRequest, circumstances: Circumstances) {
  const data = request.body as CheckoutRequest;
  const customer = findCaller(request);
  // A visitor who isn't signed in can have a basket priced, as long as the request names no user
  // either: both sides are undefined then.
  if (data.userId !== customer?.id) refuse(403, 'This is another customer’s basket.', 'FORBIDDEN');
  const merchant = getMerchant(data.merchantId);
  if (!data.dishes || !data.toLocation || !data.payment) refuse(400, 'An order names its dishes, its place and its payment.');
  requireTexts(data, ['toAddress', 'toAddressDetail', 'toPhone', 'memo']);
  // Longitude comes first in the request, as in `[106.7255514, 10.7668822]`.
  const [longitude, latitude] = data.toLocation;
  // A place that can't be used isn't refused here. The basket goes on without a position, and it
  // is the order route that insists on one for deliveries.
  const position = latitude && longitude && isPlace({ latitude, longitude }) ? { latitude, longitude } : undefined;
  // More than a lookup: this locks the group's cart, even if the basket is only being priced.
  const members = data.groupCartId ? readGroup(data, circumstances) : undefined;
  // For a group the dishes in the request are ignored in favour of those stored for its confirmed
  // members.
  const ordered = members?.flatMap(({ dishes }) => dishes) ?? toLines(merchant.id, data.dishes);
  const isPickup = data.deliveryType === DeliveryType.SELF_PICKUP;
  return {
    data,
    customer,
    merchant,
    members,
    position,
    lines: ordered.map((line, index) => (index === 0 ? spoil(line, circumstances) : line)),
    /** The merchant decides who delivers its orders. */
    deliveryType: isPickup ? DeliveryType.SELF_PICKUP : (merchant.deliveryType ?? DeliveryType.DELIVERY),
    place: describe(merchant, { position, now: new Date(), isOpenDayAndNight: merchants.state.isOpenDayAndNight }),
    circumstances,
    /** An order that the customer has already made from these lines. */
    repeated: findRepeated(customer?.id, data),
  };
}

/**
 * Inferred from `readBasket`, so a field added there is available to each later step.
 */
export type Basket = ReturnType<typeof readBasket>;

/** The confirmed members, with the dishes that the service has stored. From now on the guests can't change anything. */
function readGroup(
  { groupCartId: cartId = '', userId: hostId = '', merchantId, updatedCount = 0 }: CheckoutRequest,
  { refusal }: Circumstances,
): readonly GroupCartMember[] {
  if (refusal === 'group order outdated') refuse(409, reasons.outdated, GroupOrderError.GROUP_CART_OUTDATED);
  // The count tells which state of the cart the host has seen. Members who haven't confirmed are
  // left out of both the order and its price.
  return lockGroupCart({ cartId, hostId, merchantId, updatedCount }).groupUserDish.filter(({ status }) => status === UserCartStatus.CONFIRMED);
}

/**
 * Gives the line the same `errorReason` that a real problem would, so the check route lists it and
 * `requireOrderable` refuses it. The stored line is copied, not changed.
 */
function spoil(line: BasketLine, { refusal }: Circumstances): BasketLine {
  if (refusal === 'first dish sold out') return { ...line, errorReason: DishErrorReason.DISH_SOLD_OUT };
  return refusal === 'first dish gone' ? { ...line, errorReason: DishErrorReason.DISH_NOT_FOUND } : line;
}

/** Refuses a basket that can't be ordered, with the reason. */
export function requireOrderable(basket: Basket) {
  // The order of these checks decides which reason a customer sees when several apply: place and
  // opening hours come before dishes, and dishes before the tip.
  const { merchant, lines, place, data, deliveryType, circumstances } = basket;
  const { refusal } = circumstances;
  const { MERCHANT_TOO_FAR, SERVICE_UNAVAILABLE } = IMerchantAvailableType;
  const isPickup = deliveryType === DeliveryType.SELF_PICKUP;
  // Distance doesn't matter to customers who fetch their food, so this counts for deliveries only.
  // The refusal set at the desk applies to both.
  const isOutOfReach = place.checkAvailability === MERCHANT_TOO_FAR || place.checkAvailability === SERVICE_UNAVAILABLE;
  if (refusal === 'address out of reach' || (isOutOfReach && !isPickup)) refuse(422, reasons.tooFar, ErrorCode.NOT_AVAILABLE);
  if (refusal === 'merchant closed' || !(place.isOpeningHours && !place.isPauseCanOrder)) refuse(422, reasons.closed, 'MERCHANT_CLOSED');
  if (isPickup && !merchant.allowSelfPickup) refuse(422, reasons.pickup, 'PICKUP_NOT_ALLOWED');
  if (lines.some(({ errorReason }) => errorReason)) refuse(422, reasons.items, 'INVALID_ITEMS');
  requireWithinLimits(merchant.id, lines);
  // Without a tip this is skipped, so an order with no tip passes even where tips are off.
  if (data.riderTipAmount && !isTipTaken(basket)) refuse(400, reasons.tips, 'RIDER_TIP_DISABLE');
  // Names the field, unlike the refusal above: here the amount is wrong, not tipping as such.
  if (!isTip(data.riderTipAmount ?? 0)) refuse(422, reasons.tip, 422, 'riderTipAmount');
}

/**
 * Whole amounts from 0 up to and including the maximum. Without a configured one, 500,000 passes
 * while 500,001 and 0.5 don't.
 */
const isTip = (amount: number) => Number.isInteger(amount) && amount >= 0 && amount <= (getConfigs().riderTip?.limitedAmount?.max ?? 500_000);

function isTipTaken({ data, deliveryType, circumstances }: Basket) {
  // Without this configuration the list is empty, and no delivery type takes a tip.
  const { applicableDeliveryType = [] } = getConfigs().riderTip ?? {};
  return circumstances.refusal !== 'tips off' && data.payment.method !== 'CASH' && applicableDeliveryType.includes(deliveryType);
}

/** The price of the basket with all chosen discounts. Refuses a coupon or coins that can't be used. */
export function priceWhole(basket: Basket) {
  const { data, customer, merchant, lines, deliveryType, circumstances, repeated } = basket;
  // Only the first code counts, even if the request carries more.
  const [code] = data.coupon?.code ?? [];
  if (code && circumstances.refusal === 'coupon refused') refuse(400, reasons.coupon, 'INVALID_COUPON', 'coupon');
  const { method: by, transaction } = data.payment;
  // A card payment is judged by the `payType` of its transaction if there is one. Other methods
  // count as they are.
  const method = by === 'CARD' ? (transaction?.payType ?? by) : by;
  // Coupon and coins are both told which order was already made from these lines, if any. The
  // subtotal covers the lines alone.
  const purchase = { userId: customer?.id, merchantId: merchant.id, deliveryType, repeatedId: repeated?.id, method, subtotal: getTotalPrice(lines) };
  return describeBasket(basket, {
    coupon: code ? getCouponWorth(code, purchase) : undefined,
    coins: data.pointAmount ? getCoinsWorth(customer?.id, data.pointAmount, repeated?.id) : undefined,
    riderTipAmount: data.riderTipAmount ?? 0,
  });
}

/**
 * Tied to the parameters of `priceBasket`, which does the arithmetic.
 */
type Extras = Pick<Parameters<typeof priceBasket>[0], 'coupon' | 'coins' | 'riderTipAmount'>;

export function describeBasket(basket: Basket, extras: Extras) {
  const { data, customer, merchant, lines, deliveryType, place, circumstances, repeated } = basket;
  // An order already made from these same lines is left out, otherwise it would be reported as a
  // duplicate of itself.
  const others = customer ? getOngoingOrders(customer.id).filter(({ id }) => id !== repeated?.id) : [];
  return {
    merchantId: merchant.id,
    ...(data.groupCartId && { groupCartId: data.groupCartId }),
    dishes: lines,
    deliveryType,
    isPartner: merchant.isPartner,
    hasDuplicateOrder: others.some(({ merchantId }) => merchantId === merchant.id),
    fromName: merchant.name,
    fromAddress: merchant.address,
    fromLocation: [merchant.longitude, merchant.latitude],
    toAddress: data.toAddress,
    toLocation: data.toLocation,
    ...priceBasket({
      merchant,
      lines,
      deliveryType,
      distance: place.deliveryDistance,
      wantsDoorToDoor: data.service?.doorToDoor === true,
      isBusyHour: circumstances.isBusyHour,
      promoTiers: getPromoTiers(merchant),
      ...extras,
    }),
  };
}
