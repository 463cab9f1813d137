import type { FastifyRequest } from 'fastify';
import { findCustomerOn } from '../account/account';
import { readPhone, tellApps } from '../app/apps';
import { getCustomer } from '../app/phone';
import { type Area, defineArea } from '../area';
import { translateFor } from '../language';
import { getOrdersOf } from '../order/order';
import { refuse } from '../refuse';
import { couponMessage, merchantMessage, rainMessage, storyMessage, termsMessage, writeReceipt } from '../seed/inboxMessages';
import { type CardContent, card, seedCards } from '../seed/marketing';

type Subject = 'order' | 'coupon' | 'merchant' | 'page' | 'story' | 'nothing';

type MarketingState = {
  cards: readonly ReturnType<typeof card>[];
  /** Which cards each customer has opened. */
  readonly seenIds: Map<string, Set<string>>;
  subject: Subject;
};

/** Plays the marketing service: the messages in each customer's inbox, and banners. */
export const marketing: Area<MarketingState> = defineArea({
  name: 'marketing',
  seed: () => ({ cards: seedCards(), seenIds: new Map(), subject: 'order' }),

  routes(api) {
    api.post('/vendors/content-cards', (request) => {
      const customer = findCustomer(request);
      const seenIds = marketing.state.seenIds.get(customer);
      const now = Date.now() / 1000;
      const cards = [...marketing.state.cards, ...findReceipts(customer)].filter(({ created }) => created <= now);
      return translateFor(
        request,
        cards.map((one) => (seenIds?.has(one.id) ? { ...one, viewed: true } : one)),
      );
    });
  },

  desk: {
    messages: [
      {
        kind: 'choice',
        field: 'subject',
        label: 'A message in the inbox',
        hint: 'What its button leads to',
        options: {
          order: 'The customer’s latest order',
          coupon: 'A coupon’s code to copy',
          merchant: 'A merchant',
          page: 'A web page',
          story: 'No button: it is a web page itself',
          nothing: 'No button',
        },
      },
      { kind: 'button', id: 'sendToInbox', label: 'Send it to the inbox', press: () => sendCard(write(marketing.state.subject)) },
      {
        kind: 'button',
        id: 'openFromPush',
        label: 'Press on its push',
        hint: 'Opens the newest message, if notifications are allowed',
        press: openFromPush,
      },
      { kind: 'json', field: 'cards', label: 'Cards in the inbox, banners' },
    ],
  },

  onDeskChange(field) {
    if (field === 'cards') tellApps('contentCards', null);
  },
});

const findCustomer = (request: FastifyRequest) => findCustomerOn(readPhone(request)) ?? '';

/** Remembers which cards the customer on this phone has opened. */
export function markSeen(request: FastifyRequest, cardIds: readonly string[]) {
  const customer = findCustomer(request);
  const { seenIds } = marketing.state;
  seenIds.set(customer, new Set([...(seenIds.get(customer) ?? []), ...cardIds]));
}

const HOUR = 60 * 60 * 1000;

/** A receipt for each of the customer's last two completed orders. */
const findReceipts = (customer: string) =>
  getOrdersOf(customer)
    .filter(({ status, userId }) => status === 'COMPLETED' && userId === customer)
    .slice(0, 2)
    .map((order) => card(`receipt-${order.id}`, (Date.now() - Date.parse(order.completedAt ?? order.createdAt ?? '')) / HOUR, writeReceipt(order)));

function write(subject: Subject) {
  if (subject === 'coupon') return couponMessage;
  if (subject === 'merchant') return merchantMessage;
  if (subject === 'page') return termsMessage;
  if (subject === 'story') return storyMessage;
  if (subject === 'nothing') return rainMessage;
  const [latest = refuse(409, 'This customer has no order yet.')] = getOrdersOf(getCustomer());
  return writeReceipt(latest);
}

export function sendCard(own: CardContent) {
  const { cards } = marketing.state;
  marketing.state.cards = [card(`sent-${cards.length}`, 0, own), ...cards];
  tellApps('contentCards', null);
}

function openFromPush() {
  const now = Date.now() / 1000;
  const newest =
    marketing.state.cards.find(({ created, extras }) => created <= now && extras.type === 'INBOX') ?? refuse(409, 'There is no message.');
  const uri = `zorbin://inboxitem?inboxItemId=${newest.id}`;
  tellApps('push', { data: { uri, ab_uri: uri }, userInteraction: true });
}
