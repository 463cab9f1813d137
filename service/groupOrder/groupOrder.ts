import { randomUUID } from 'node:crypto';
import type { FastifyRequest } from 'fastify';
import type { GroupCart } from '../../src/model/groupOrder/groupCart';
import { GroupCartStatus } from '../../src/model/groupOrder/groupCart';
import type { OrderDish } from '../../src/model/merchant/dish';
import { requireCaller, requireOwner } from '../account/account';
import { tellApps } from '../app/apps';
import { type Area, defineArea } from '../area';
import { inLanguage, translateFor } from '../language';
import { getMerchant } from '../merchant/merchant';
import { refuse } from '../refuse';
import * as carts from './groupCarts';

type GroupOrderState = {
  readonly carts: Map<string, carts.ServiceGroupCart>;
  /** The customer whom the desk's buttons play, for trying a group order alone. */
  friend: string;
  friendsMerchant: string;
};

type One = { Params: { userId: string; merchantId: string; cartId: string } };
type MemberChange = { readonly userId?: string; readonly dishes?: readonly OrderDish[]; readonly status?: 'CONFIRMED' };

/** Group carts. Their paths contain the host's id, also in requests of guests. */
export const groupOrder: Area<GroupOrderState> = defineArea({
  name: 'groupOrder',
  seed: () => ({ carts: new Map(), friend: 'thao', friendsMerchant: 'pho-hai-ba' }),

  routes(api) {
    api.get('/users/:userId/groupcarts', (request, reply) => {
      const cart = findOpenCart(requireOwner(request).id);
      return cart ? answer(request, cart) : reply.send('');
    });

    api.post<One>('/users/:userId/merchants/:merchantId/groupcarts', (request) =>
      answer(request, openCart(requireOwner(request).id, request.params.merchantId)),
    );

    api.get<One>(path, (request) => answer(request, findMembersCart(request).cart));

    api.patch<One & { Body: MemberChange }>(path, (request) => {
      const caller = requireCaller(request);
      const { userId, dishes, status } = request.body;
      if (userId !== caller.id) refuse(403, 'Everybody chooses for themselves.', 'FORBIDDEN');
      const cart = findCart(request);
      if (dishes || status) carts.choose(cart, caller.id, { dishes, status });
      else {
        if (!carts.isMember(cart, caller.id)) requireNoOther(caller.id);
        carts.join(cart, caller.id);
      }
      return answer(request, cart);
    });

    api.delete<One & { Body: { forceLeave?: boolean } | null }>(path, (request) => {
      const { cart, userId } = findMembersCart(request);
      carts.leave(cart, userId, request.body?.forceLeave === true);
      return answer(request, cart);
    });

    api.put<One & { Body: Partial<GroupCart> }>(path, (request) => {
      const { cart, userId } = findMembersCart(request);
      if (userId !== cart.hostId) refuse(403, 'Only the host changes the cart of all.', 'FORBIDDEN');
      const { groupUserDish, updatedCount = 0, link, status } = request.body;
      if (groupUserDish) carts.keepOnly(cart, groupUserDish, updatedCount);
      else if (status === GroupCartStatus.CREATED) carts.reopen(cart);
      if (typeof link === 'string') cart.link = link;
      return answer(request, cart);
    });
  },

  desk: {
    friends: [
      { kind: 'choice', field: 'friend', label: 'Friend', options: { thao: 'Thảo', khoa: 'Khoa', minh: 'Minh', jiwoo: 'Ji-woo' } },
      { kind: 'button', id: 'join', label: 'Join the latest group order', press: () => carts.join(getLatestGroup(), groupOrder.state.friend) },
      { kind: 'button', id: 'choose', label: 'Choose a dish', press: chooseForFriend },
      {
        kind: 'button',
        id: 'confirm',
        label: 'Confirm the dishes',
        press: () => carts.choose(getLatestGroup(), groupOrder.state.friend, { status: 'CONFIRMED' }),
      },
      {
        kind: 'button',
        id: 'leave',
        label: 'Leave',
        hint: 'A host deletes the group order that way',
        press: () => carts.leave(getLatestGroup(), groupOrder.state.friend, true),
      },
      {
        kind: 'button',
        id: 'checkOut',
        label: 'The host goes to the checkout',
        press: () => carts.startCheckout(getLatestGroup(), getLatestGroup().updatedCount),
      },
      { kind: 'button', id: 'goBack', label: 'The host comes back from it', press: () => carts.reopen(getLatestGroup()) },
      { kind: 'text', field: 'friendsMerchant', label: 'Shop where the friend invites' },
      { kind: 'button', id: 'invite', label: 'Invite to a group order', hint: 'The friend opens it and sends the link', press: inviteFromFriend },
    ],
  },
});

const path = '/users/:userId/merchants/:merchantId/groupcarts/:cartId';

const answer = (request: FastifyRequest, cart: carts.ServiceGroupCart) => translateFor(request, carts.toGroupCart(cart));

function findCart({ params }: FastifyRequest<One>) {
  const cart = groupOrder.state.carts.get(params.cartId);
  return cart && cart.hostId === params.userId && cart.merchantId === params.merchantId ? cart : carts.refuseUnknown();
}

/** The cart in the path, for its members only. */
function findMembersCart(request: FastifyRequest<One>) {
  const { id: userId } = requireCaller(request);
  const cart = findCart(request);
  return carts.isMember(cart, userId) ? { cart, userId } : carts.refuseUnknown();
}

/** The group order that a customer has joined. */
const findOpenCart = (userId: string) => [...groupOrder.state.carts.values()].find((cart) => carts.isOpen(cart) && carts.isMember(cart, userId));

function requireNoOther(userId: string) {
  if (findOpenCart(userId)) refuse(409, inLanguage('Bạn đang ở trong một đơn nhóm khác.', 'You are in another group order already.'));
}

/** Returns an open cart of the same host and merchant, because the request may be repeated after a lost answer. */
function openCart(hostId: string, merchantId: string) {
  const held = findOpenCart(hostId);
  if (held?.hostId === hostId && held.merchantId === merchantId) return held;
  requireNoOther(hostId);
  const cart = carts.createCart(merchantId, hostId);
  groupOrder.state.carts.set(cart.id, cart);
  return cart;
}

/** For the host's checkout: the cart at the version that the host knows. From now on it is locked. */
export function lockGroupCart({
  cartId,
  updatedCount,
  ...whose
}: Pick<carts.ServiceGroupCart, 'hostId' | 'merchantId' | 'updatedCount'> & { readonly cartId: string }) {
  const cart = groupOrder.state.carts.get(cartId);
  if (cart?.hostId !== whose.hostId || cart.merchantId !== whose.merchantId) return carts.refuseUnknown();
  carts.startCheckout(cart, updatedCount);
  return carts.toGroupCart(cart);
}

/** The group's order is placed. Orders from the seed data have no cart. */
export function completeGroupCart(cartId: string, orderId: string) {
  const cart = groupOrder.state.carts.get(cartId);
  if (cart) carts.complete(cart, orderId);
}

/** Whether the group's members, dishes or checkout have changed since this time. In milliseconds. */
export const hasGroupChanged = (cartId: string, since: number) => (groupOrder.state.carts.get(cartId)?.updatedAt.getTime() ?? since) > since;

export const getLatestGroup = () =>
  [...groupOrder.state.carts.values()].findLast(carts.isOpen) ?? refuse(404, 'Open a group order first: the merchant’s page has a button for it.');

function chooseForFriend() {
  const cart = getLatestGroup();
  const { friend } = groupOrder.state;
  const { dishes = [] } = cart.members.find(({ userId }) => userId === friend) ?? {};
  const simple = getMerchant(cart.merchantId).dishes.filter(
    ({ isAvailable, isSoldOut, isAdult, options = [] }) => isAvailable && !isSoldOut && !isAdult && !options.some(({ required }) => required),
  );
  const dish = simple[dishes.length % simple.length] ?? refuse(422, 'There is nothing here that can be had without a choice.');
  const line = { dishId: dish.id, uniqueId: randomUUID(), quantity: 1, memo: '', options: [] };
  carts.choose(cart, friend, { dishes: [...dishes, line] });
}

function inviteFromFriend() {
  const { friend, friendsMerchant } = groupOrder.state;
  const { id, merchantId } = openCart(friend, friendsMerchant);
  tellApps('link', `zorbin://grouporder?merchantId=${merchantId}&hostUserId=${friend}&groupCartId=${id}&isShared=true`);
}
