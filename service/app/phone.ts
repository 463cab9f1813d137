import type { ReferenceId } from '../../src/model/account/session';
import { account, getPhones, openSession, requireOwner } from '../account/account';
import { type Area, defineArea } from '../area';
import { refuse } from '../refuse';
import { customers } from '../seed/users';
import { isRunning, tellApps } from './apps';

type PhoneState = {
  customer: string;
  link: string;
  push: object;
  /** The ids by which each customer's phone is recognised. */
  readonly references: Map<string, readonly ReferenceId[]>;
};

/** The customer's phone, and events from outside. */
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

/** The customer who is signed in on a running app, or else the one chosen at the desk. */
export const getCustomer = () => [...account.state.sessions].findLast((session) => isRunning(session.phone))?.userId ?? phone.state.customer;

const sendPush = (userInteraction: boolean) => tellApps('push', { data: phone.state.push, userInteraction });

/** Sends a push to a customer, on all phones where they are signed in. */
export const sendPushTo = (userId: string, data: object) => tellApps('push', { data, userInteraction: false }, getPhones(userId));
