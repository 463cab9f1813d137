import { express, findBooking } from '../../service/express/express';
import type { ServiceBooking } from '../../service/express/expressRecord';
import { findOrder, order } from '../../service/order/order';
import type { ServiceOrder } from '../../service/order/orderRecord';

/** What the screen has shown when the customer pressed "Order" or "Book", or what was made. */
export type Purchase = {
  /** The id of each line, and how many of its dish; for a parcel its note. */
  readonly lines: Readonly<Record<string, number>>;
  readonly total: number;
  readonly address?: string;
  readonly payment?: string;
};

export const countLines = (lines: readonly { readonly uniqueId: string; readonly quantity: number }[]) =>
  Object.fromEntries(lines.map(({ uniqueId, quantity }) => [uniqueId, quantity]));

const describeOrder = ({ dishes, toAddress, grandTotalPrice, payment, loyaltyDiscounts, ...one }: ServiceOrder) => ({
  ...one,
  dishes,
  coins: loyaltyDiscounts?.pointAmount ?? 0,
  purchase: { lines: countLines(dishes), total: grandTotalPrice, address: toAddress, payment: payment?.method } satisfies Purchase,
});

const describeParcel = ({ recipient, grandTotalPrice = 0, payment, ...one }: ServiceBooking) => ({
  ...one,
  dishes: [],
  merchantId: '',
  canceledAt: undefined,
  coins: 0,
  purchase: {
    lines: { [`${recipient?.notes}`]: 1 },
    total: grandTotalPrice,
    address: recipient?.address,
    payment: payment?.method,
  } satisfies Purchase,
});

/** An order or a parcel, as the service has it now. */
export function findMade(id: string) {
  const placed = findOrder(id);
  const booked = placed ? undefined : findBooking(id);
  return placed ? describeOrder(placed) : booked && describeParcel(booked);
}
export type Made = NonNullable<ReturnType<typeof findMade>>;

export const listMade = (userId: string) =>
  [...order.state.orders, ...express.state.bookings].filter((one) => one.userId === userId).flatMap(({ id }) => findMade(id) ?? []);

/** It came to nothing. */
export const isOver = ({ status }: Pick<Made, 'status'>) => status === 'CANCELED' || status === 'FAILED' || status === 'DELETED';
/** The customer gets what was ordered. */
export const isStanding = (made: Pick<Made, 'status'>) => !isOver(made) && made.status !== 'PROCESSING';
