import type { MemberBill } from '@/model/groupOrder/groupCart';
import type { DishLine, DishOptionItem, DishOptionRecord } from '@/model/merchant/dish';
import type { DeliveryType, IMerchantType } from '@/model/merchant/merchant';
import type { OrderPrices } from '@/model/order/prices';
import type { OrderStatusTypes } from '@/model/order/status';
import type { Payment } from '@/model/payment/method';
import type { PaymentParams } from '@/model/payment/params';

/** A dish as it was ordered: names and prices are those of that day. */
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
  /** The number that customer service goes by. */
  readonly csId?: string;
  /** Who has placed it: the host of a group order. */
  readonly userId: string;
  readonly status: OrderStatusTypes;
  readonly deliveryType: DeliveryType;
  readonly dishes: readonly OrderedDish[];
  readonly memo?: string;
  readonly payment?: Payment;
  /** For its provider, where it is still to be paid. */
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

  /** The customer may still cancel it. */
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
  /** When a customer who picks it up can come. */
  readonly readyToPickupAt?: string;
  readonly canceledAt?: string;
  readonly cancelDetail?: { readonly title?: string; readonly message?: string };
  /** Markdown. */
  readonly refundDetail?: string;

  readonly rider?: Rider;
  readonly riderId?: string;
  /** The courier vendor's jobs: to the merchant, and on to the customer. */
  readonly pickupJobId?: string;
  readonly deliveryJobId?: string;
  readonly thirdPartyTrackingInfo?: { readonly trackingLink?: string };
  /** Whom the customer calls about this order. */
  readonly agent?: { readonly phone?: string };
  readonly chat?: { readonly started?: boolean; readonly channelId?: string };

  readonly orderReview?: { readonly canReviewRider?: boolean; readonly canReviewMerchant?: boolean };
  readonly pointsEarned?: number;
  readonly groupCartId?: string;
  readonly groupUserDish?: readonly MemberBill[];

  /** When the app has read it, in milliseconds since 1970. */
  readonly lastUpdated?: number;
};

type Line = { readonly uniqueId: string; readonly quantity: number };
const nameLines = (lines: readonly Line[]) => lines.map(({ uniqueId, quantity }) => `${uniqueId} ${quantity}`).join();

/** Whether just these lines of a basket were ordered. */
export const isMadeOf = ({ dishes }: Order, lines: readonly Line[]) => lines.length > 0 && nameLines(dishes) === nameLines(lines);

type Lines = readonly { readonly uniqueId: string }[];
/** Each line of a basket is ordered once: two requests that share one ask for the same order. */
export const sharesLine = (one: Lines, other: Lines) => one.some(({ uniqueId }) => other.some((line) => line.uniqueId === uniqueId));

/** The order that was made of these lines, perhaps before some were changed, unless it has come to nothing. */
export const findOrderOf = <Made extends Pick<Order, 'dishes' | 'status'>>(orders: readonly Made[], lines: Lines) =>
  orders.find(({ dishes, status }) => status !== 'CANCELED' && status !== 'DELETED' && sharesLine(dishes, lines));

/** Where an order came from, as the merchant's page takes it along for analytics. */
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

/** What is needed to order the same once more. */
export const getReorderParams = <Extra extends object = object>(order: Order, extra?: Extra) => ({
  ...getMerchantScreenNaviParams(order, extra),
  dishes: order.dishes,
  deliveryType: order.deliveryType,
  price: order.discountedTotalPrice,
  groupCartId: order.groupCartId,
});
export type ReorderParams = ReturnType<typeof getReorderParams>;
