import type { ReferenceId } from '../src/model/account/session';
import type { PushData } from '../src/model/app/push';
import { account, getPhones, openSession, requireOwner } from './account';
import { isRunning, tellApps } from './apps';
import { type Area, defineArea } from './area';
import { refuse } from './refuse';
import { customers } from './seed/users';

type PhoneState = {
  customer: string;
  link: string;
  push: object;
  /** By which each customer's phone is recognised. */
  readonly references: Map<string, readonly ReferenceId[]>;
};

/** The customer's phone, and what happens to it from outside. */
export const phone: Area<PhoneState> = defineArea({
  name: 'phone',

  seed: () => ({
    customer: 'lan',
    link: 'zorbin://merchants/pho-hai-ba',
    push: { uri: 'zorbin://merchants/com-tam-co-ut', ab_uri: 'zorbin://merchants/com-tam-co-ut' },
    references: new Map(),
  }),

  routes(api) {
    api.post<{ Body: { referenceIds?: readonly ReferenceId[] } }>('/users/:userId/userInfo', (request) => {
      const { id } = requireOwner(request);
      const { referenceIds } = request.body;
      if (!referenceIds?.every(({ type, value }) => type && value)) refuse(422, 'Each reference needs a type and a value.');
      phone.state.references.set(id, referenceIds);
      return { result: 'success' };
    });
  },

  desk: {
    start: [
      { kind: 'choice', field: 'customer', label: 'Customer', options: customers },
      { kind: 'button', id: 'signIn', label: 'Sign in', press: () => tellApps('session', openSession(phone.state.customer)) },
      { kind: 'text', field: 'link', label: 'Link into the app', hint: 'Also zorbin://address, zorbin://favoritemerchant' },
      { kind: 'button', id: 'openLink', label: 'Follow the link', press: () => tellApps('link', phone.state.link) },
    ],
    messages: [
      { kind: 'json', field: 'push', label: 'Push message' },
      { kind: 'button', id: 'sendPush', label: 'Send the push', press: () => sendPush(false) },
      { kind: 'button', id: 'openPush', label: 'Press on the push', press: () => sendPush(true) },
    ],
  },
});

/** Who is signed in on a phone that runs the app, else the one chosen on the desk. */
export const getCustomer = () => [...account.state.sessions].findLast((session) => isRunning(session.phone))?.userId ?? phone.state.customer;

const sendPush = (userInteraction: boolean) => tellApps('push', { data: phone.state.push, userInteraction });

/** News for one customer, wherever that one is signed in. */
export const sendPushTo = (userId: string, data: PushData) => tellApps('push', { data, userInteraction: false }, getPhones(userId));
