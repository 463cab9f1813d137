/*
 * Keeps each customer's cards and linked wallets as one record in a map, and replaces that record
 * as a whole on a change. Removing works directly in the routes. Adding takes two steps: a
 * link-params route opens a wallet task and returns the way to it, and the record changes only
 * when the wallet calls the task's complete. Payments share the same store through getSaved and
 * saveCard, so a card saved while paying counts towards the same limit.
 */
import { randomUUID } from 'node:crypto';
import type { LinkedApp, SavedCard, SavedPayments } from '../../src/model/payment/method';
import type { ViettelPayLinkParams } from '../../src/model/payment/params';
import { requireOwner } from '../account/account';
import { getConfigs } from '../app/app';
import { type Area, defineArea } from '../area';
import { inLanguage, translateFor } from '../language';
import { refuse } from '../refuse';
import { seedSavedPayments } from '../seed/payments';
import { openWallet } from './wallets';

type One = { Params: { id: string } };

/** The customers' saved cards and linked wallets. */
export const savedPayments: Area<{ readonly saved: Map<string, SavedPayments> }> = defineArea({
  name: 'savedPayments',

  seed: () => ({ saved: new Map(seedSavedPayments()) }),

  routes(api) {
    api.get('/users/:userId/payments', (request) => getSaved(requireOwner(request).id));

    api.delete<One>('/users/:userId/cards/:id', (request) => {
      const { id: userId } = requireOwner(request);
      const { cards, linkedApps } = getSaved(userId);
      // The lookup in without runs before save, so an unknown id ends in a 404 with the record
      // untouched.
      return save(userId, { linkedApps, cards: without(cards, request.params.id) });
    });

    api.delete<One>('/users/:userId/apps/:id', (request) => {
      const { id: userId } = requireOwner(request);
      const { cards, linkedApps } = getSaved(userId);
      return save(userId, { cards, linkedApps: without(linkedApps, request.params.id) });
    });

    api.get<{ Querystring: { linkedAppName?: string } }>('/users/:userId/apps/link-params', (request) => {
      const { id: userId, phone = '' } = requireOwner(request);
      const { linkedAppName } = request.query;
      // Nothing is linked yet. The token only opens the task, and link runs once the customer
      // confirms in the wallet.
      if (linkedAppName === 'MOMO') return { deeplink: `momo://link?token=${askToLink(userId, phone, 'MOMO')}` };
      if (linkedAppName === 'VTP') return translateFor(request, makeViettelPayParams(phone, askToLink(userId, phone, 'VTP')));
      return refuse(422, `${linkedAppName} can’t be linked.`);
    });

    api.get<{ Querystring: { paymentMethod?: string } }>('/users/:userId/cards/link-params', (request) => {
      const { id: userId } = requireOwner(request);
      const { paymentMethod } = request.query;
      // refuse doesn't return, which also narrows paymentMethod to the two gateways that the calls
      // below accept.
      if (paymentMethod !== 'ONEPAY_CC' && paymentMethod !== 'ZALOPAY_NAPAS') refuse(422, `${paymentMethod} saves no cards.`);
      requireAddable(userId, paymentMethod);
      return { redirectUrl: `//wallets/wallets/${askForCard(userId, paymentMethod)}` };
    });
  },
});

/**
 * Shared by all customers without a record, so its lists must not be changed in place; writers
 * build new lists and pass them to save.
 */
const none: SavedPayments = { cards: [], linkedApps: [] };
export const getSaved = (userId: string) => savedPayments.state.saved.get(userId) ?? none;

/**
 * Replaces both lists, so callers must pass on the one they didn't change. The delete routes
 * answer with the returned record.
 */
function save(userId: string, saved: SavedPayments) {
  savedPayments.state.saved.set(userId, saved);
  return saved;
}

function without<Entry extends { readonly id: string }>(list: readonly Entry[], id: string) {
  return list.some((one) => one.id === id)
    ? list.filter((one) => one.id !== id)
    : refuse(404, inLanguage('Phương thức này đã được gỡ rồi.', 'This has been removed already.'));
}

/** Saves a new card, unless the limit is reached or it is saved already. */
export function saveCard(userId: string, card: Omit<SavedCard, 'id'>): SavedCard | undefined {
  const { cards, linkedApps } = getSaved(userId);
  // The same masked number and payType mean the same card. The gateway isn't compared, so a card
  // known from one gateway isn't added again by another.
  const known = cards.find(({ cardNo, payType }) => cardNo === card.cardNo && payType === card.payType);
  // A known card is returned even when the list is full; a new one then gives undefined.
  if (known || !hasRoom(userId)) return known;
  const kept = { ...card, id: randomUUID() };
  save(userId, { cards: [...cards, kept], linkedApps });
  return kept;
}

/**
 * With a limit of 3, two saved cards leave room and three don't. A configured 0 is kept by ?? and
 * allows no new cards.
 */
const hasRoom = (userId: string) => getSaved(userId).cards.length < (getConfigs().payment?.storedCardLimit ?? 3);

/** Refuses adding a card without a payment if the settings don't allow it. */
function requireAddable(userId: string, paymentMethod: 'ONEPAY_CC' | 'ZALOPAY_NAPAS') {
  const { linkCardManual, method = [] } = getConfigs().payment ?? {};
  const isAllowed = linkCardManual?.enable || linkCardManual?.userWhitelist.includes(userId);
  // Two conditions must hold: adding is enabled for everyone or for this customer, and the method
  // itself is addable. Missing settings therefore refuse.
  if (!isAllowed || !method.find(({ name }) => name === paymentMethod)?.isAddable)
    refuse(400, inLanguage('Hiện chưa thêm được thẻ loại này.', 'Cards like this can’t be added right now.'), 'ADD_CARD_DISABLE');
  // Tells the customer before any card is entered. saveCard checks again on completion, as the
  // list can fill up in between.
  if (!hasRoom(userId)) refuse(400, inLanguage('Bạn đã lưu đủ thẻ rồi.', 'You have saved as many cards as possible.'), 'ADD_CARD_DISABLE');
}

/**
 * The amount of 0 makes chooseOutcome treat this as adding a card: it moves no money and calls
 * complete only for "paid".
 */
const askForCard = (userId: string, paymentMethod: 'ONEPAY_CC' | 'ZALOPAY_NAPAS') =>
  openWallet(paymentMethod, {
    id: 'card',
    userId,
    title: '',
    amount: 0,
    // True for a card that was saved already too; false only if there was no room for a new one.
    complete: ({ lastDigits }) => saveCard(userId, { cardNo: mask(lastDigits), ...kindsOfCards[paymentMethod] }) !== undefined,
    fail: () => undefined,
  });

export const mask = (lastDigits = '0000') => `**** **** **** ${lastDigits}`;

/** The kind of cards for each gateway. "CARD" accepts both. */
export const kindsOfCards = {
  ONEPAY_CC: { payType: 'IC', gateway: 'ONEPAY' },
  ZALOPAY_NAPAS: { payType: 'DC', gateway: 'ZALOPAY' },
} as const;

/**
 * The phone number is fixed when the link is requested and becomes the account name on completion.
 */
const askToLink = (userId: string, phone: string, method: 'MOMO' | 'VTP') =>
  openWallet(method, {
    id: 'link',
    userId,
    title: '',
    amount: 0,
    complete: () => link(userId, method, phone),
    fail: () => undefined,
    ...(method === 'MOMO' && {
      // Replaces MoMo's usual payment report, which would name an order. Only a successful link
      // carries a callbackToken.
      createReport: (isPaid: boolean) => ({ kind: 'link', data: `zorbin://bindmomo${isPaid ? `?callbackToken=${randomUUID()}` : ''}` }),
    }),
  });

/**
 * The register page finds the open task by order_id, so this must be the token. It keeps these
 * parameters as callbacks, from which the wallet's report takes pageSuccess or pageError.
 */
const makeViettelPayParams = (phone: string, token: string): ViettelPayLinkParams => ({
  merchant_msisdn: '84900000000',
  sender_msisdn: phone.replace('+', ''),
  merchant_code: 'ZORBIN',
  order_id: token,
  version: '2.0',
  type: 'REGISTER',
  daily_amount_limit: '5000000',
  trans_amount_limit: '2000000',
  pageSuccess: '/pages/walletLinked?error_code=00',
  pageError: '/pages/walletLinked?error_code=W04',
  pageResult: '/pages/walletLinked',
});

function link(userId: string, name: LinkedApp['name'], phone: string) {
  const { cards, linkedApps } = getSaved(userId);
  // "+84900001234" becomes "090 *** 1234". A number in another form doesn't match and is kept as
  // it is.
  const account = phone.replace(/^\+84(\d\d)\d*(\d{4})$/, '0$1 *** $2');
  // One entry per wallet name: linking again keeps the old id and account, yet still counts as
  // success.
  if (!linkedApps.some((app) => app.name === name)) save(userId, { cards, linkedApps: [...linkedApps, { id: randomUUID(), name, account }] });
  return true;
}
