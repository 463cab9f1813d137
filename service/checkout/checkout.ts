/*
 * Prices baskets and turns them into orders. `/preorders` keeps each price it shows under a key
 * made from the request, and `placeOrder` looks it up again, so that the customer pays what was
 * shown even if prices have risen since. An order passes the checks on customer and basket before
 * anything is stored. Only then are coupon and coins spent and the payment started.
 */
import { type CheckoutRequest, getPriceKey } from '../../src/model/checkout/checkoutRequest';
import { PaymentTypes } from '../../src/model/payment/method';
import { requireOwner } from '../account/account';
import { type Area, defineArea } from '../area';
import { spendCoupon } from '../coupon/coupon';
import { splitBill } from '../groupOrder/splitBill';
import { inLanguage, translateFor } from '../language';
import { spendCoins } from '../loyalty/loyalty';
import { getMerchant } from '../merchant/merchant';
import { addOrder, findRepeated, toSale } from '../order/order';
import { requireAdult } from '../order/orderLines';
import { toOrderedDish, toOrderRecord } from '../order/orderRecord';
import { requirePossiblePayment, startPayment } from '../payment/payment';
import { createQuotes, type Quotes } from '../quotes';
import { refuse } from '../refuse';
import { type Basket, describeBasket, priceWhole, readBasket, refusals, requireOrderable } from './checkedBasket';
import { recommend } from './recommendations';

/**
 * The desk changes `refusal` and `isBusyHour`, and both are read afresh for each request.
 */
type CheckoutState = {
  readonly quotes: Quotes<ReturnType<typeof priceWhole>>;
  refusal: string;
  isBusyHour: boolean;
};

/** Prices baskets, and creates orders. */
export const checkout: Area<CheckoutState> = defineArea({
  name: 'checkout',
  seed: () => ({ quotes: createQuotes(), refusal: refusals[0], isBusyHour: false }),

  routes(api) {
    api.post('/preorders', (request) => {
      const basket = readBasket(request, checkout.state);
      requireOrderable(basket);
      const priced = priceWhole(basket);
      // Kept only after all checks have passed, so a refused basket leaves no quote behind.
      checkout.state.quotes.keep(getPriceKey(basket.data), priced);
      return translateFor(request, priced);
    });

    /** Problems with single lines aren't refused here: they are the answer. */
    api.post('/preorders/check', (request) => {
      // `requireOrderable` is left out on purpose, as it would refuse the whole basket for one bad
      // line. Coupon, coins and tip don't count in this price.
      const basket = readBasket(request, checkout.state);
      const errors = basket.lines.flatMap(({ uniqueId, errorReason }) => (errorReason ? [{ uniqueId, reason: errorReason }] : []));
      return translateFor(request, { order: describeBasket(basket, { riderTipAmount: 0 }), errors });
    });

    api.post<{ Body: CheckoutRequest }>('/users/:userId/orders', { config: { costs: true } }, (request) => {
      const { id } = requireOwner(request);
      // A request that is sent twice gets the order it has already made. This has to come before
      // the basket is read and checked, since that could lock a group's cart again or refuse what
      // was accepted the first time.
      const made = findRepeated(id, request.body);
      if (made) return translateFor(request, toOrderRecord(made));
      const basket = readBasket(request, checkout.state);
      // `readBasket` compares the body with the caller. This compares it with the owner of the
      // path as well.
      if (basket.data.userId !== id) refuse(403, 'This is another customer’s basket.', 'FORBIDDEN');
      requireCustomer(basket);
      requireOrderable(basket);
      return translateFor(request, placeOrder(basket, id));
    });

    // The ordered dishes arrive as one text, separated by commas.
    api.get<{ Querystring: { merchantId?: string; dishesIdsOrdered?: string } }>('/dishes-recommendation', (request) => {
      const { merchantId = '', dishesIdsOrdered = '' } = request.query;
      return translateFor(request, recommend(getMerchant(merchantId), dishesIdsOrdered.split(',')));
    });
  },

  desk: {
    paying: [{ kind: 'toggle', field: 'isBusyHour', label: 'Busy hour', hint: 'Deliveries cost more' }],
    trouble: [{ kind: 'choice', field: 'refusal', label: 'The checkout refuses', options: refusals }],
  },
});

const reasons = {
  blocked: inLanguage('Tài khoản của bạn đang bị khóa nên chưa đặt món được.', 'Your account is blocked, so you can’t order for now.'),
  fraud: inLanguage('Đơn hàng có dấu hiệu bất thường.', 'Something about this order looks suspicious.'),
  balance: inLanguage('Số dư không đủ để trả đơn này.', 'The balance is too low for this order.'),
  dishes: inLanguage('Giỏ hàng của bạn đang trống.', 'There is nothing in your basket.'),
  place: inLanguage('Bạn chọn địa chỉ giao hàng nhé.', 'Please choose where to deliver.'),
  method: inLanguage('Cách thanh toán này không dùng được.', 'This can’t be paid like that.'),
  cash: inLanguage('Đơn này cần trả trước, bạn chọn cách thanh toán khác nhé.', 'This order is paid in advance. Please choose another way to pay.'),
};

/** Refuses customers who can't order, or can't pay with the chosen method. */
function requireCustomer({ customer, data, deliveryType, lines, members, position }: Basket) {
  // Blocked customers are turned away first, whatever else is wrong with the order. These checks
  // belong to ordering alone: a basket can be priced without an address, for example.
  const { refusal } = checkout.state;
  if (refusal === 'customer blocked' || customer?.blocked) refuse(403, reasons.blocked, 'BLOCKED_USER_ERROR');
  if (refusal === 'suspected fraud') refuse(406, reasons.fraud, 'FRAUD_ORDER_ERROR');
  if (refusal === 'balance too low') refuse(400, reasons.balance, 'PAYMENT_INSUFFICIENT_ERROR');
  if (lines.length === 0) refuse(422, reasons.dishes, 'INVALID_ITEMS');
  // Names the field `toLocation`. Orders that are picked up need no place.
  if (!position && deliveryType !== 'SELF_PICKUP') refuse(422, reasons.place, 422, 'toLocation');
  if (!Object.values(PaymentTypes).includes(data.payment.method)) refuse(422, reasons.method, 422, 'payment');
  if (!members) requireAdult(lines, data.confirmedIsAdult === true);
  // Cash is ruled out for orders that are picked up, and for those with at least one dish for
  // adults.
  if (data.payment.method === 'CASH' && (deliveryType === 'SELF_PICKUP' || lines.some(({ isAdult }) => isAdult)))
    refuse(422, reasons.cash, 'CASH_NOT_ALLOWED');
}

function placeOrder(basket: Basket, userId: string) {
  const { data, customer, members } = basket;
  // Computed even if a quote is found, because this is what refuses a coupon or coins that can't
  // be used any more. Its numbers serve only when there is no quote.
  const current = priceWhole(basket);
  // The fields named here are kept out of `prices`, which is spread into the order as a whole.
  const { hasDuplicateOrder, showSurchargeIcon, surcharges, fromLocation, fromName, fromAddress, toLocation, dishes, ...prices } =
    checkout.state.quotes.find(getPriceKey(data)) ?? current;
  const { totalPrice, dishTotalPrice, discountedTotalPrice, riderTipAmount } = prices;

  // Has to precede `addOrder`, so that an impossible payment leaves no order behind.
  requirePossiblePayment(userId, data.payment, prices.grandTotalPrice);
  // A group's bill is split from differences: with dishes for 100,000, a total of 115,000 and
  // 105,000 after discounts, the members share a fee of 15,000 and a discount of 10,000. The tip
  // is handed over separately.
  const placed = addOrder({
    ...prices,
    userId,
    toAddress: data.toAddress,
    dishes: dishes.map(toOrderedDish),
    memo: data.memo ?? '',
    payment: data.payment,
    ...(data.coupon && { coupon: data.coupon }),
    toName: customer?.name,
    toPhone: data.toPhone,
    toAddressDetail: data.toAddressDetail,
    toLocation: [data.toLocation[0] ?? 0, data.toLocation[1] ?? 0],
    ...(members && {
      groupUserDish: splitBill(members, {
        fee: totalPrice - dishTotalPrice,
        riderTip: riderTipAmount,
        discount: totalPrice - discountedTotalPrice,
      }).map((bill) => ({ ...bill, id: bill.userId, dishes: bill.dishes.map(toOrderedDish) })),
    }),
  });
  const [code] = data.coupon?.code ?? [];
  // Coupon and coins are spent after the order is added, because both are booked on that order.
  if (code) spendCoupon(code, userId, placed.id);
  if (data.pointAmount) spendCoins(placed, data.pointAmount);
  // Set before the record is made, so that the answer already carries what the app needs to open
  // the payment.
  placed.paymentParams = startPayment(toSale(placed));
  return toOrderRecord(placed);
}
