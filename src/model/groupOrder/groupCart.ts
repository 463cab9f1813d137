import type { BasketLine } from '@/model/basket/basket';

export const GroupCartStatus = {
  /** Open: everybody chooses and confirms. */
  CREATED: 'CREATED',
  /** The host is checking out: guests may change nothing. */
  PROCESSING: 'PROCESSING',
  DELETED: 'DELETED',
  /** Ordered: `orderId` names the order. */
  COMPLETED: 'COMPLETED',
} as const;
export type GroupCartStatus = (typeof GroupCartStatus)[keyof typeof GroupCartStatus];

/** Only what confirmed members have chosen is ordered. */
export const UserCartStatus = { UNCONFIRMED: 'UNCONFIRMED', CONFIRMED: 'CONFIRMED' } as const;
export type UserCartStatus = (typeof UserCartStatus)[keyof typeof UserCartStatus];

/** One customer in a group cart. */
export type GroupCartMember = {
  readonly id?: string;
  readonly userId: string;
  readonly name: string;
  readonly isHost: boolean;
  readonly status: UserCartStatus;
  readonly dishes: readonly BasketLine[];
  /** What the member's dishes cost, after the dishes' own discounts. */
  readonly discountedPrice: number;
};

/** What one member of a group pays of the order that was placed. `discountedPrice` is the whole. Amounts in đồng. */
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
  /** Grows with each change of members, dishes and confirmations: an order is taken only for the cart as it stands. */
  readonly updatedCount: number;
  readonly updatedAt: string;
  readonly createdAt: string;
  readonly orderId?: string;
};

/** What the service refuses by, in `errors[0].code`. */
export const GroupOrderError = {
  /** The cart has changed since the host read it. */
  GROUP_CART_OUTDATED: 'GROUP_CART_OUTDATED',
  /** Nobody has it any more, or not this customer. */
  GROUP_CART_NOT_FOUND: 'GROUP_CART_NOT_FOUND',
} as const;

/** What a push tells of a group cart. */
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

/** A cart by the host under whose id it stands. */
export type CartOfHost = { readonly merchantId: string; readonly userId: string; readonly cartId: string };
export const getCartOfHost = ({ id: cartId, merchantId, userId }: GroupCart): CartOfHost => ({ cartId, merchantId, userId });

export const findMember = (cart: GroupCart | null, userId?: string) => cart?.groupUserDish.find((member) => member.userId === userId);

export const isEverybodyConfirmed = ({ groupUserDish }: GroupCart) => groupUserDish.every(({ status }) => status === UserCartStatus.CONFIRMED);

/** For display: everybody looks for themselves first. */
export const ownFirst = <Member extends GroupCartMember>(members: readonly Member[], userId?: string) =>
  members.toSorted((one, other) => Number(other.userId === userId) - Number(one.userId === userId));

/** The cart without one of its members, or without one dish of that member, in the form in which a host sends it. */
export function removeFromCart(
  { createdAt, updatedAt, ...cart }: GroupCart,
  { userId, dish }: { readonly userId: string; readonly dish?: BasketLine },
) {
  const isOther = (member: { readonly userId: string }) => member.userId !== userId;
  if (!dish) return { ...cart, groupUserId: cart.groupUserId.filter((id) => id !== userId), groupUserDish: cart.groupUserDish.filter(isOther) };
  const remaining = (lines: readonly BasketLine[]) => lines.filter(({ uniqueId }) => uniqueId !== dish.uniqueId);
  return { ...cart, groupUserDish: cart.groupUserDish.map((member) => (isOther(member) ? member : { ...member, dishes: remaining(member.dishes) })) };
}
