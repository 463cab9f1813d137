import type { BasketLine } from '@/model/basket/basket';

export const GroupCartStatus = {
  /** Open: all members choose and confirm their dishes. */
  CREATED: 'CREATED',
  /** The host is checking out, so guests can't change anything. */
  PROCESSING: 'PROCESSING',
  DELETED: 'DELETED',
  /** Ordered: `orderId` names the order. */
  COMPLETED: 'COMPLETED',
} as const;
export type GroupCartStatus = (typeof GroupCartStatus)[keyof typeof GroupCartStatus];

/** Only the dishes of confirmed members are ordered. */
export const UserCartStatus = { UNCONFIRMED: 'UNCONFIRMED', CONFIRMED: 'CONFIRMED' } as const;
export type UserCartStatus = (typeof UserCartStatus)[keyof typeof UserCartStatus];

export type GroupCartMember = {
  readonly id?: string;
  readonly userId: string;
  readonly name: string;
  readonly isHost: boolean;
  readonly status: UserCartStatus;
  readonly dishes: readonly BasketLine[];
  /** The price of the member's dishes, after their discounts. */
  readonly discountedPrice: number;
};

/** A member's share of the order. `discountedPrice` is the final amount. Amounts in đồng. */
export type MemberBill = GroupCartMember & {
  /** The dishes before any discount. */
  readonly originalPrice: number;
  readonly totalFee: number;
  readonly riderTipAmount: number;
  /** What coupons take off. */
  readonly discountedAmount: number;
};

/** The cart that a host shares at one merchant. The service owns it. */
export type GroupCart = {
  readonly id: string;
  readonly merchantId: string;
  /** The host. */
  readonly userId: string;
  readonly status: GroupCartStatus;
  readonly groupUserId: readonly string[];
  readonly groupUserDish: readonly GroupCartMember[];
  readonly merchantName: string;
  readonly merchantAddress: string;
  readonly merchantImage: string;
  /** The short invitation link, once there is one. */
  readonly link?: string;
  /** Grows with each change of members, dishes and confirmations: the service accepts an order only for the newest cart. */
  readonly updatedCount: number;
  readonly updatedAt: string;
  readonly createdAt: string;
  readonly orderId?: string;
};

/** The reasons for which the service refuses changes, in `errors[0].code`. */
export const GroupOrderError = {
  /** The cart has changed since the host loaded it. */
  GROUP_CART_OUTDATED: 'GROUP_CART_OUTDATED',
  /** The cart doesn't exist any more, or the customer isn't a member. */
  GROUP_CART_NOT_FOUND: 'GROUP_CART_NOT_FOUND',
} as const;

/** The changes of a group cart that pushes report. */
export const GroupOrderEventType = {
  GUEST_JOINED: 'onUserJoinGroupCart',
  GUEST_CONFIRM: 'onUserConfirmGroupCart',
  GUEST_UPDATE: 'onUserUpdateGroupCart',
  GUEST_LEAVE: 'onUserLeaveGroupCart',
  HOST_REMOVE_GUEST: 'onHostRemoveGuestFromGroupCart',
  HOST_DELETE: 'onHostDeleteGroupCart',
  HOST_SUBMIT: 'onHostSubmitGroupCart',
} as const;
export type GroupOrderEventType = (typeof GroupOrderEventType)[keyof typeof GroupOrderEventType];

/** Identifies a cart by its merchant and host. */
export type CartOfHost = { readonly merchantId: string; readonly userId: string; readonly cartId: string };
export const getCartOfHost = ({ id: cartId, merchantId, userId }: GroupCart): CartOfHost => ({ cartId, merchantId, userId });

export const findMember = (cart: GroupCart | null, userId?: string) => cart?.groupUserDish.find((member) => member.userId === userId);

export const areAllConfirmed = ({ groupUserDish }: GroupCart) => groupUserDish.every(({ status }) => status === UserCartStatus.CONFIRMED);

/** Puts the customer first in the list of members. */
export const ownFirst = <Member extends GroupCartMember>(members: readonly Member[], userId?: string) =>
  [...members].sort((one, other) => Number(other.userId === userId) - Number(one.userId === userId));

/** The cart without one of its members, or one of that member's dishes, in the form that the host sends. */
export function removeFromCart(
  { createdAt, updatedAt, ...cart }: GroupCart,
  { userId, dish }: { readonly userId: string; readonly dish?: BasketLine },
) {
  const isOther = (member: { readonly userId: string }) => member.userId !== userId;
  if (!dish) return { ...cart, groupUserId: cart.groupUserId.filter((id) => id !== userId), groupUserDish: cart.groupUserDish.filter(isOther) };
  const remaining = (lines: readonly BasketLine[]) => lines.filter(({ uniqueId }) => uniqueId !== dish.uniqueId);
  return { ...cart, groupUserDish: cart.groupUserDish.map((member) => (isOther(member) ? member : { ...member, dishes: remaining(member.dishes) })) };
}
