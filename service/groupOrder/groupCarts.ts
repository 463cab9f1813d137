import { randomUUID } from 'node:crypto';
import { getTotalPrice } from '../../src/model/basket/basket';
import {
  type GroupCart,
  type GroupCartMember,
  GroupCartStatus,
  GroupOrderError,
  GroupOrderEventType,
  UserCartStatus,
} from '../../src/model/groupOrder/groupCart';
import type { OrderDish } from '../../src/model/merchant/dish';
import { account } from '../account/account';
import { getConfigs } from '../app/app';
import { sendPushTo } from '../app/phone';
import { inLanguage } from '../language';
import { getMerchant } from '../merchant/merchant';
import { requireWithinLimits, toLines } from '../order/orderLines';
import { refuse } from '../refuse';

const { CREATED, PROCESSING, COMPLETED, DELETED } = GroupCartStatus;
const { CONFIRMED, UNCONFIRMED } = UserCartStatus;

type ServiceMember = { readonly userId: string; status: UserCartStatus; dishes: readonly OrderDish[] };

/** The service's record of a group cart. Prices are calculated for each answer. */
export type ServiceGroupCart = {
  readonly id: string;
  readonly merchantId: string;
  readonly hostId: string;
  readonly createdAt: Date;
  status: GroupCartStatus;
  members: readonly ServiceMember[];
  link: string;
  updatedCount: number;
  updatedAt: Date;
  orderId?: string;
};

export const createCart = (merchantId: string, hostId: string): ServiceGroupCart => ({
  id: randomUUID(),
  merchantId: getMerchant(merchantId).id,
  hostId,
  createdAt: new Date(),
  status: CREATED,
  members: [{ userId: hostId, status: CONFIRMED, dishes: [] }],
  link: '',
  updatedCount: 0,
  updatedAt: new Date(),
});

export const isOpen = ({ status }: ServiceGroupCart) => status === CREATED || status === PROCESSING;
export const isMember = ({ members }: ServiceGroupCart, userId: string) => members.some((member) => member.userId === userId);
const getName = (userId: string) => account.state.users.get(userId)?.name ?? '';

/** A member with complete lines and prices. */
function describeMember({ merchantId, hostId }: ServiceGroupCart, { userId, status, dishes }: ServiceMember): GroupCartMember {
  const lines = toLines(merchantId, dishes);
  return { id: userId, userId, name: getName(userId), isHost: userId === hostId, status, dishes: lines, discountedPrice: getTotalPrice(lines) };
}

export function toGroupCart(cart: ServiceGroupCart): GroupCart {
  const { id, merchantId, hostId, members, createdAt, status, link, updatedCount, updatedAt, orderId } = cart;
  const merchant = getMerchant(merchantId);
  return {
    id,
    merchantId,
    userId: hostId,
    status,
    groupUserId: members.map(({ userId }) => userId),
    groupUserDish: members.map((member) => describeMember(cart, member)),
    merchantName: merchant.name,
    merchantAddress: merchant.address,
    merchantImage: merchant.thumbnailImageUrl ?? '',
    link,
    updatedCount,
    updatedAt: updatedAt.toISOString(),
    createdAt: createdAt.toISOString(),
    ...(orderId && { orderId }),
  };
}

/** Sends a push about an event to other members, not to the one who has caused it. */
function tell({ id, merchantId, hostId }: ServiceGroupCart, type: GroupOrderEventType, about: string, to: readonly string[]) {
  const uri = `zorbin://grouporder?merchantId=${merchantId}&hostUserId=${hostId}&groupCartId=${id}`;
  const news = { type, users: [getName(about)] };
  for (const userId of to) sendPushTo(userId, { uri, ab_uri: uri, extra: JSON.stringify(news), ...news });
}

const tellRemoved = (cart: ServiceGroupCart, members: readonly ServiceMember[]) => {
  for (const { userId } of members) tell(cart, GroupOrderEventType.HOST_REMOVE_GUEST, userId, [userId]);
};

/** Sends a push about the host's action to all guests. */
const tellOthers = (cart: ServiceGroupCart, type: GroupOrderEventType) => tell(cart, type, cart.hostId, getOthers(cart, cart.hostId));

const getOthers = ({ members }: ServiceGroupCart, userId: string) => members.map((member) => member.userId).filter((id) => id !== userId);

/** Each change of members, dishes or confirmations increases `updatedCount`. */
function changeMembers(cart: ServiceGroupCart, members: readonly ServiceMember[]) {
  cart.members = members;
  cart.updatedCount += 1;
  cart.updatedAt = new Date();
}

function changeStatus(cart: ServiceGroupCart, status: GroupCartStatus) {
  cart.status = status;
  cart.updatedAt = new Date();
}

const getLimits = () => getConfigs().order?.groupOrder;

function requireOpen(cart: ServiceGroupCart) {
  if (!isOpen(cart)) refuse(409, inLanguage('Đơn nhóm này đã kết thúc.', 'This group order is over.'));
}

export function join(cart: ServiceGroupCart, userId: string) {
  requireOpen(cart);
  if (isMember(cart, userId)) return;
  if (cart.status === PROCESSING)
    refuse(409, inLanguage('Trưởng nhóm đang thanh toán, bạn chưa vào nhóm được.', 'The host is checking out: nobody can join right now.'));
  if (cart.members.length >= (getLimits()?.limitUsers ?? 10)) refuse(409, inLanguage('Nhóm đã đủ người rồi.', 'This group is full.'));
  changeMembers(cart, [...cart.members, { userId, status: UNCONFIRMED, dishes: [] }]);
  tell(cart, GroupOrderEventType.GUEST_JOINED, userId, getOthers(cart, userId));
}

type Choice = { readonly dishes?: readonly OrderDish[]; readonly status?: UserCartStatus };

/** Changes or confirms a member's dishes. A guest can't change confirmed dishes, or any dishes during the checkout. */
export function choose(cart: ServiceGroupCart, userId: string, { dishes, status }: Choice) {
  requireOpen(cart);
  const member = cart.members.find((one) => one.userId === userId) ?? refuseUnknown();
  if (userId !== cart.hostId && (cart.status !== CREATED || member.status === CONFIRMED))
    refuse(409, inLanguage('Bạn không đổi món được nữa, hãy nhờ trưởng nhóm nhé.', 'Your items can’t be changed any more. Please ask the host.'));
  if (dishes) requireWithinLimits(cart.merchantId, toLines(cart.merchantId, dishes));
  const changed = { ...member, ...(dishes && { dishes }), ...(status === CONFIRMED && { status }) };
  changeMembers(
    cart,
    cart.members.map((one) => (one === member ? changed : one)),
  );
  tell(cart, status ? GroupOrderEventType.GUEST_CONFIRM : GroupOrderEventType.GUEST_UPDATE, userId, getOthers(cart, userId));
}

/** Deletes the cart if the host leaves, or removes a guest. During a checkout guests can leave only after a while, with `isForced`. */
export function leave(cart: ServiceGroupCart, userId: string, isForced: boolean) {
  if (!isOpen(cart)) return;
  const others = getOthers(cart, userId);
  if (userId === cart.hostId) {
    changeStatus(cart, DELETED);
    tell(cart, GroupOrderEventType.HOST_DELETE, userId, others);
    return;
  }
  const waited = Date.now() - cart.updatedAt.getTime();
  if (cart.status === PROCESSING && !(isForced && waited >= (getLimits()?.timeToLeaveGroup ?? 15) * 60_000))
    refuse(409, inLanguage('Trưởng nhóm đang thanh toán, bạn chờ một chút nhé.', 'The host is checking out. Please wait a moment.'));
  changeMembers(
    cart,
    cart.members.filter((member) => member.userId !== userId),
  );
  tell(cart, GroupOrderEventType.GUEST_LEAVE, userId, others);
}

type KeptMember = { readonly userId: string; readonly dishes?: readonly { readonly uniqueId?: string }[] };

/** Removes guests or dishes for the host: everything that isn't in `kept`. Nothing can be added this way. */
export function keepOnly(cart: ServiceGroupCart, kept: readonly KeptMember[], updatedCount: number) {
  requireOpen(cart);
  requireCurrent(cart, updatedCount);
  const keptById = new Map(kept.map(({ userId, dishes = [] }) => [userId, new Set(dishes.map(({ uniqueId }) => uniqueId))]));
  const isKept = ({ userId }: ServiceMember) => userId === cart.hostId || keptById.has(userId);
  const gone = cart.members.filter((member) => !isKept(member));
  changeMembers(
    cart,
    cart.members
      .filter(isKept)
      .map((member) => ({ ...member, dishes: member.dishes.filter(({ uniqueId }) => keptById.get(member.userId)?.has(uniqueId)) })),
  );
  tellRemoved(cart, gone);
  tellOthers(cart, GroupOrderEventType.GUEST_UPDATE);
}

function requireCurrent({ updatedCount }: ServiceGroupCart, known: number) {
  if (known !== updatedCount)
    refuse(
      409,
      inLanguage('Đơn nhóm vừa có thay đổi, bạn xem lại nhé.', 'The group order has changed. Please review it.'),
      GroupOrderError.GROUP_CART_OUTDATED,
    );
}

export function reopen(cart: ServiceGroupCart) {
  requireOpen(cart);
  if (cart.status === CREATED) return;
  changeStatus(cart, CREATED);
  tellOthers(cart, GroupOrderEventType.GUEST_UPDATE);
}

/** Begins when the host asks for the first price; from then on guests can't change anything. */
export function startCheckout(cart: ServiceGroupCart, updatedCount: number) {
  requireOpen(cart);
  requireCurrent(cart, updatedCount);
  if (cart.status === PROCESSING) return;
  changeStatus(cart, PROCESSING);
  tellOthers(cart, GroupOrderEventType.GUEST_UPDATE);
}

/** The order is placed. Guests who haven't confirmed aren't part of it. */
export function complete(cart: ServiceGroupCart, orderId: string) {
  if (!isOpen(cart)) return;
  const late = cart.members.filter(({ status }) => status === UNCONFIRMED);
  cart.members = cart.members.filter(({ status }) => status === CONFIRMED);
  cart.orderId = orderId;
  changeStatus(cart, COMPLETED);
  tellRemoved(cart, late);
  tellOthers(cart, GroupOrderEventType.HOST_SUBMIT);
}

/** The same answer for customers without access, so that they don't learn that the cart exists. */
export const refuseUnknown = () =>
  refuse(404, inLanguage('Không tìm thấy đơn nhóm này.', 'This group order can’t be found.'), GroupOrderError.GROUP_CART_NOT_FOUND);
