import type { ReferenceId } from '../../src/model/account/session';
import { getCustomer, phone, sendPushTo } from '../app/phone';
import { type Area, defineArea } from '../area';
import { giveCoupon } from '../coupon/coupon';
import { refuse } from '../refuse';
import { createUser } from '../seed/users';
import { account } from './account';

type Invitation = { readonly friendId: string; readonly inviterId: string; isRewarded: boolean };

/** How many invited friends earn a coupon. */
const MOST_REWARDS = 3;
const WELCOME_COUPONS = 5;

/** Customers who have followed another customer's link, and the rewards for both. */
export const referral: Area<{ invitations: readonly Invitation[] }> = defineArea({
  name: 'referral',
  seed: () => ({ invitations: [] }),
  routes: () => undefined,
  desk: {
    friends: [
      { kind: 'button', id: 'invite', label: 'A friend signs up by the customer’s invitation', press: inviteFriend },
      {
        kind: 'button',
        id: 'order',
        label: 'An invited friend gets their first order',
        hint: 'The customer who has invited them gets a coupon',
        press: orderAsFriend,
      },
    ],
  },
});

/** Stores who has invited a new customer, who gets the programme's coupons. On a phone that had an account before, nothing happens. */
export function welcomeFriend(friendId: string, inviterId: string, references: readonly ReferenceId[] = []) {
  const inviter = account.state.users.get(inviterId);
  const isKnown = [...phone.state.references.values()].flat().some((known) => references.some(({ value }) => value === known.value));
  if (!inviter || inviter.isDeleted || isKnown) return;
  referral.state.invitations = [...referral.state.invitations, { friendId, inviterId, isRewarded: false }];
  for (let given = 0; given < WELCOME_COUPONS; given += 1) giveCoupon(friendId, 'BANMOI25');
}

/** After an invited friend's first order, the customer who has invited them gets a coupon. */
export function rewardInviter(friendId: string) {
  const { invitations } = referral.state;
  const invitation = invitations.find((one) => one.friendId === friendId && !one.isRewarded);
  if (!invitation) return;
  invitation.isRewarded = true;
  const { inviterId } = invitation;
  if (invitations.filter((one) => one.inviterId === inviterId && one.isRewarded).length > MOST_REWARDS) return;
  giveCoupon(inviterId, 'MOIBAN50');
  sendPushTo(inviterId, { uri: 'zorbin://couponbox', ab_uri: 'zorbin://couponbox' });
}

function inviteFriend() {
  const number = referral.state.invitations.length + 1;
  const friend = createUser({ id: `friend-${number}`, name: 'Bạn mới', phone: `+8493${String(number).padStart(7, '0')}`, password: 'banmoi123' });
  account.state.users.set(friend.id, friend);
  welcomeFriend(friend.id, getCustomer());
}

function orderAsFriend() {
  const waiting = referral.state.invitations.find(({ isRewarded }) => !isRewarded);
  rewardInviter(waiting?.friendId ?? refuse(409, 'No invited friend waits for a first order.'));
}
