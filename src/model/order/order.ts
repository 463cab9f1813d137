import type { MemberBill } from '@/model/groupOrder/groupCart';
import type { DishLine, DishOptionItem, DishOptionRecord } from '@/model/merchant/dish';
import type { DeliveryType, IMerchantType } from '@/model/merchant/merchant';
import type { OrderPrices } from '@/model/order/prices';
import type { OrderStatusTypes } from '@/model/order/status';
import type { Payment } from '@/model/payment/method';
import { isGone, type PaymentParams } from '@/model/payment/params';

/** An ordered dish, with the name and price of that day. */
export type OrderedDish = Omit<DishLine, 'name' | 'options'> & {
  readonly dishId: string;
  readonly name: string;
  readonly options?: readonly OrderedOption[];
};
type OrderedOption = Omit<DishOptionRecord, 'items'> & {
  readonly optionId: string;
  readonly items: readonly (DishOptionItem & { readonly itemId: string })[];
};

export type Rider = {
  readonly fleetId?: string;
  readonly name?: string;
  readonly phone?: string;
  readonly imageUrl?: string;
  /** The number plate. */
  readonly license?: string;
};

/** Longitude, then latitude. */
type Location = readonly [longitude: number, latitude: number];

/** An order as the service keeps it. Times are ISO dates. */
export type Order = OrderPrices & {
  readonly id: string;
  /** The number that customer service uses. */
  readonly csId?: string;
  /** The customer who has placed the order: for a group order, the host. */
  readonly userId: string;
  readonly status: OrderStatusTypes;
  readonly deliveryType: DeliveryType;
  readonly dishes: readonly OrderedDish[];
  readonly memo?: string;
  readonly payment?: Payment;
  /** For the payment provider, while the order is unpaid. */
  readonly paymentParams?: PaymentParams;
  readonly coupon?: { readonly code?: readonly string[] };

  readonly merchantId: string;
  readonly merchantType?: IMerchantType;
  readonly fromName: string;
  readonly fromPhone?: string;
  readonly fromAddress: string;
  readonly fromImageUrl?: string;
  readonly fromLocation?: Location;
  readonly city?: string;
  readonly district?: string;
  readonly cuisine?: string;
  readonly category?: string;
  readonly isPartner?: boolean;
  readonly allowCashlessTransaction?: boolean;

  readonly toName?: string;
  readonly toPhone?: string;
  readonly toAddress?: string;
  readonly toAddressDetail?: string;
  readonly toLocation?: Location;

  readonly canUserCancel?: boolean;
  /** Minutes that the merchant takes. */
  readonly cookingTime?: number;
  readonly createdAt?: string;
  readonly confirmedAt?: string;
  readonly acceptedAt?: string;
  readonly assignedAt?: string;
  readonly pickedAt?: string;
  readonly deliveredAt?: string;
  readonly completedAt?: string;
  /** From when the customer can pick it up. */
  readonly readyToPickupAt?: string;
  readonly canceledAt?: string;
  readonly cancelDetail?: { readonly title?: string; readonly message?: string };
  /** Markdown. */
  readonly refundDetail?: string;

  readonly rider?: Rider;
  readonly riderId?: string;
  /** The courier vendor's jobs: the way to the merchant, and the way to the customer. */
  readonly pickupJobId?: string;
  readonly deliveryJobId?: string;
  readonly thirdPartyTrackingInfo?: { readonly trackingLink?: string };
  /** The phone number for questions about this order. */
  readonly agent?: { readonly phone?: string };
  readonly chat?: { readonly started?: boolean; readonly channelId?: string };

  readonly orderReview?: { readonly canReviewRider?: boolean; readonly canReviewMerchant?: boolean };
  readonly pointsEarned?: number;
  readonly groupCartId?: string;
  readonly groupUserDish?: readonly MemberBill[];

  /** When the app has loaded it, in milliseconds since 1970. */
  readonly lastUpdated?: number;
};

/** The parts of an order or a parcel that concern its rider. */
export type Ride = Pick<Order, 'id' | 'chat'> & { readonly status: string; readonly rider?: Rider | null };

type Lines = readonly { readonly uniqueId: string }[];
/** Whether two requests are for the same order. Each line of a basket is ordered only once, so one common line is enough. */
export const sharesLine = (one: Lines, other: Lines) => one.some(({ uniqueId }) => other.some((line) => line.uniqueId === uniqueId));

/** Whether the food had arrived by this time. What another version of the app orders again after that has lines with the same ids. */
export const hasCome = ({ deliveredAt, completedAt }: Pick<Order, 'deliveredAt' | 'completedAt'>, time: number) =>
  Date.parse(deliveredAt ?? completedAt ?? '') < time;

/** How long after an order a press can still be a repeated one, in milliseconds. */
const LONGEST_REPEATING = 2 * 60 * 60_000;

/**
 * The order that a press at this time, or an earlier one, has made of this basket, even if lines were changed since. Cancelled orders
 * don't count, nor do older ones and those that have come: a basket can come back after its order, and then the customer wants the same dishes again.
 */
export const findOrderOf = <Made extends Pick<Order, 'merchantId' | 'dishes' | 'status' | 'createdAt' | 'deliveredAt' | 'completedAt'>>(
  orders: readonly Made[],
  basket: { readonly merchantId: string; readonly dishes: Lines },
  pressedAt: number,
) =>
  orders.find(
    (order) =>
      order.merchantId === basket.merchantId &&
      !isGone(order) &&
      !hasCome(order, pressedAt) &&
      pressedAt - Date.parse(order.createdAt ?? '') < LONGEST_REPEATING &&
      sharesLine(order.dishes, basket.dishes),
  );

/** The parameters for the merchant's page, which tell analytics that the customer came from an order. */
export const getMerchantScreenNaviParams = <Extra extends object = object>(order: Order, extra?: Extra) => ({
  ...extra,
  city: order.city,
  cuisine: order.cuisine,
  district: order.district,
  category: order.category,
  merchantId: order.merchantId,
  name: order.fromName,
  ispartner: order.isPartner,
  allowcashlesstransaction: order.allowCashlessTransaction,
});

/** The data for ordering the same again. */
export const getReorderParams = <Extra extends object = object>(order: Order, extra?: Extra) => ({
  ...getMerchantScreenNaviParams(order, extra),
  dishes: order.dishes,
  deliveryType: order.deliveryType,
  price: order.discountedTotalPrice,
  groupCartId: order.groupCartId,
});
export type ReorderParams = ReturnType<typeof getReorderParams>;
