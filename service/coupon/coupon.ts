import { randomUUID } from 'node:crypto';
import type { FastifyRequest } from 'fastify';
import type { Coupon, CouponTargetType } from '../../src/model/coupon/coupon';
import { DeliveryType, type MerchantCoupon } from '../../src/model/merchant/merchant';
import { findCaller } from '../account/account';
import { getDistance, readPosition } from '../address/distance';
import { getConfigs } from '../app/app';
import { type Area, defineArea } from '../area';
import { type InLanguage, inLanguage, translateFor } from '../language';
import { toPage } from '../page';
import { refuse } from '../refuse';
import { type CouponRule, couponRules, findCouponRule, seedHoldings } from '../seed/coupons';
import type { ServiceMerchant } from '../seed/merchants/createMerchant';
import { seedMerchants } from '../seed/merchants/seedMerchants';
import { seedVouchers, type Voucher } from '../seed/vouchers';

/** A personal coupon that a customer has. */
type Holding = { readonly id: string; readonly code: string; readonly userId: string; readonly since: number };
type Use = { readonly code: string; readonly userId: string; readonly orderId: string };

type CouponState = {
  readonly startedAt: number;
  holdings: readonly Holding[];
  uses: readonly Use[];
  vouchers: readonly Voucher[];
  areOver: boolean;
};

const DAY = 24 * 60 * 60 * 1000;
/** Coupons of merchants within this distance are listed, in kilometres. */
const NEARBY = 9;

/** Coupons: their owners, their discounts, and which are used. */
export const coupon: Area<CouponState> = defineArea({
  name: 'coupon',

  seed: () => ({
    startedAt: Date.now(),
    holdings: seedHoldings().map(([userId, code], index) => ({ id: `coupon-${index + 1}`, code, userId, since: Date.now() })),
    uses: [],
    vouchers: seedVouchers(),
    areOver: false,
  }),

  routes(api) {
    api.get<{ Querystring: { merchantId?: string; applicationId?: string; deliveryType?: string } }>('/coupons', (request) => {
      const { merchantId, applicationId, deliveryType } = request.query;
      const isForParcels = applicationId === '2';
      const docs = listCoupons(findCaller(request)?.id).filter(
        ({ rule }) =>
          Boolean(rule.isForParcels) === isForParcels && (rule.merchantId ?? merchantId) === merchantId && fitsDeliveryType(rule, deliveryType),
      );
      return translateFor(request, { docs: docs.map(({ record }) => record) });
    });

    api.get('/coupon-wallets', (request) => translateFor(request, { docs: listCouponBox(request) }));

    api.get<{ Querystring: { page?: number; limit?: string } }>('/promotion/external-vouchers', (request) => {
      const caller = findCaller(request);
      const docs = coupon.state.vouchers.filter(({ userId }) => userId === caller?.id).map(({ userId, ...voucher }) => voucher);
      return translateFor(request, toPage(docs, request.query.page, Number(request.query.limit ?? 100)));
    });
  },

  desk: {
    coupons: [
      { kind: 'button', id: 'give', label: 'Give every customer a coupon', press: () => giveToAll('XINLOI20') },
      { kind: 'button', id: 'forgetUses', label: 'Make used coupons good again', press: () => Object.assign(coupon.state, { uses: [] }) },
      { kind: 'toggle', field: 'areOver', label: 'All coupons have run out' },
    ],
  },
});

/** The coupons for the sender of a request. A guest gets those for all customers. */
export function listCouponBox(request: FastifyRequest): readonly Coupon[] {
  const position = readPosition(request);
  const isWanted = ({ merchantId, isForParcels }: CouponRule) => {
    if (isForParcels) return false;
    const place = seedMerchants().find(({ id }) => id === merchantId);
    return !position || !place || getDistance(position, place) < NEARBY;
  };
  return listCoupons(findCaller(request)?.id).flatMap(({ rule, record }) => (isWanted(rule) ? [record] : []));
}

/** The coupons that were given to the sender of a request, without the offers for all customers. */
export const countOwnCoupons = (request: FastifyRequest) => listCouponBox(request).filter(({ type }) => type === 'PERSONAL').length;

/** The coupons that a customer can still use, personal ones first. */
function listCoupons(userId: string | undefined): readonly { readonly rule: CouponRule; readonly record: Coupon }[] {
  if (coupon.state.areOver) return [];
  const own = coupon.state.holdings
    .filter((holding) => holding.userId === userId)
    .map(({ id, code, since }) => ({ id, rule: findCouponRule(code), since }));
  const common = [...couponRules.values()]
    .filter(({ type }) => type !== 'PERSONAL')
    .map((rule) => ({ id: `coupon-${rule.code}`, rule, since: coupon.state.startedAt }));
  const left = new Map<string, number>();
  return [...own, ...common].flatMap(({ id, rule, since }) => {
    if (!rule || getEnd(rule, since) <= Date.now()) return [];
    const count = left.get(rule.code) ?? countLeft(rule, userId);
    left.set(rule.code, count - 1);
    return count > 0 ? [{ rule, record: toRecord(rule, id, since) }] : [];
  });
}

/** A coupon for the delivery lowers nothing when the customer fetches the food. */
const fitsDeliveryType = ({ discount }: CouponRule, deliveryType?: string) =>
  discount.targetType !== 'DELIVERY' || deliveryType !== DeliveryType.SELF_PICKUP;

const getEnd = ({ days }: CouponRule, since: number) => since + days * DAY;

const toRecord = ({ discount, days, merchantId, isForParcels, ...record }: CouponRule, id: string, since: number): Coupon => ({
  ...record,
  id,
  expiredAt: new Date(since + days * DAY).toISOString(),
});

const isOf = (userId: string | undefined, code: string) => (entry: { readonly userId: string; readonly code: string }) =>
  entry.userId === userId && entry.code === code;

/** How often a customer can still use a coupon: a general one once, a personal one as often as it was given. */
function countLeft({ code, type }: CouponRule, userId: string | undefined, repeatedId?: string) {
  const { holdings, uses } = coupon.state;
  const allowed = type === 'PERSONAL' ? holdings.filter(isOf(userId, code)).length : 1;
  return allowed - uses.filter(({ orderId }) => orderId !== repeatedId).filter(isOf(userId, code)).length;
}

/** A merchant's own coupons, and whether this customer can still use them. */
export const getMerchantCoupons = ({ coupons }: ServiceMerchant, userId: string | undefined): readonly MerchantCoupon[] =>
  coupons.items.map(({ discount, ...record }) => {
    const rule = findCouponRule(record.code);
    return { ...record, active: record.active && !coupon.state.areOver && rule !== undefined && countLeft(rule, userId) > 0 };
  });

const reasons = {
  unknown: inLanguage('Mã này chưa đúng. Bạn kiểm tra lại nhé.', 'This code doesn’t exist. Please check it.'),
  used: inLanguage('Bạn đã dùng mã này rồi.', 'You have used this code already.'),
  over: inLanguage('Mã này đã hết hạn.', 'This code has run out.'),
  elsewhere: inLanguage('Mã này không dùng được ở quán này.', 'This store doesn’t take this code.'),
  parcels: inLanguage('Mã này chỉ dùng khi gửi hàng.', 'This code is for parcels only.'),
  food: inLanguage('Mã này chỉ dùng khi đặt món.', 'This code is for food only.'),
  pickup: inLanguage(
    'Mã này giảm phí giao hàng, nên đơn tự đến lấy không dùng được.',
    'This code is for the delivery, so pick-up orders can’t use it.',
  ),
  method: inLanguage('Mã này chỉ dùng khi trả bằng thẻ.', 'This code is for payment by card only.'),
  maintenance: inLanguage('Coupon đang bảo trì. Bạn thử lại sau nhé.', 'Coupons are under maintenance. Please try again later.'),
  guest: inLanguage('Bạn đăng nhập để dùng mã nhé.', 'Please log in to use a code.'),
};

/** With this code the app removes the applied coupon. */
const refuseCoupon = (text: InLanguage) => refuse(400, text, 'INVALID_COUPON', 'coupon');

type Purchase = {
  readonly userId: string | undefined;
  /** Undefined for a parcel. */
  readonly merchantId?: string;
  readonly deliveryType?: string;
  /** An order that was already made of the same dishes: a coupon that it uses can be used again here. */
  readonly repeatedId?: string;
  /** A payment method, by the app's or the service's name. */
  readonly method: string;
  /** The price of the dishes, or a parcel's delivery fee. */
  readonly subtotal: number;
};

/** The discount of a code for an order. Refuses a code that can't be used, with the reason. */
export function getCouponWorth(
  code: string,
  { userId, merchantId, deliveryType, repeatedId, method, subtotal }: Purchase,
): { readonly targetType: CouponTargetType; readonly amount: number } {
  if (!userId) refuseCoupon(reasons.guest);
  if (getConfigs().service?.coupon?.active === false) refuseCoupon(reasons.maintenance);
  const rule = findCouponRule(code) ?? refuseCoupon(reasons.unknown);
  const { discount, metadata } = rule;
  const { minOrderAmount = 0, paymentProviders = [] } = metadata ?? {};
  const given = coupon.state.holdings.filter(isOf(userId, rule.code)).map(({ since }) => since);
  if (rule.type === 'PERSONAL' && given.length === 0) refuseCoupon(reasons.unknown);
  if (coupon.state.areOver || getEnd(rule, Math.max(coupon.state.startedAt, ...given)) <= Date.now()) refuseCoupon(reasons.over);
  if (countLeft(rule, userId, repeatedId) <= 0) refuseCoupon(reasons.used);
  if (rule.isForParcels && merchantId) refuseCoupon(reasons.parcels);
  if (!rule.isForParcels && !merchantId) refuseCoupon(reasons.food);
  if (rule.merchantId && rule.merchantId !== merchantId) refuseCoupon(reasons.elsewhere);
  if (!fitsDeliveryType(rule, deliveryType)) refuseCoupon(reasons.pickup);
  if (subtotal < minOrderAmount) {
    const missing = `${Math.ceil((minOrderAmount - subtotal) / 1000)}.000đ`;
    refuseCoupon(inLanguage(`Đặt thêm ${missing} tiền món để dùng mã này.`, `Add food for ${missing} to use this code.`));
  }
  if (paymentProviders.length > 0 && !paymentProviders.includes(method)) refuseCoupon(reasons.method);
  const share = discount.percent ? Math.round((subtotal * discount.percent) / 100_000) * 1000 : discount.amount;
  return { targetType: discount.targetType, amount: Math.min(share, discount.amount) };
}

/** Marks the coupon as used by the order. Call it after `getCouponWorth`. */
export function spendCoupon(code: string, userId: string, orderId: string) {
  const known = findCouponRule(code);
  if (known) coupon.state.uses = [...coupon.state.uses, { code: known.code, userId, orderId }];
}

/** The order was cancelled, so its coupon can be used again. */
export function returnCoupon(orderId: string) {
  coupon.state.uses = coupon.state.uses.filter((use) => use.orderId !== orderId);
}

export function giveCoupon(userId: string, code: string) {
  coupon.state.holdings = [{ id: randomUUID(), code, userId, since: Date.now() }, ...coupon.state.holdings];
}

/** The same with a voucher of another company. */
export function giveVoucher(voucher: Omit<Voucher, 'id'>) {
  coupon.state.vouchers = [{ ...voucher, id: randomUUID() }, ...coupon.state.vouchers];
}

function giveToAll(code: string) {
  for (const userId of new Set(seedHoldings().map(([id]) => id))) giveCoupon(userId, code);
}
