import { expect, test } from 'vitest';
import { changeAnswer } from '@/app/changeAnswer';
import { holdAnswer } from '@/app/holdAnswer';
import { food, parcel, type Sale } from '@/app/sales';
import { startApp } from '@/app/startApp';
import { CommonError } from '@/model/errors';
import { DeepLinkService } from '@/navigation/DeepLinkService';
import { fake as alerts } from '@/platform/messages/alert';
import { fake as walletApps } from '@/platform/vendors/walletApps';
import { expireRefreshTokenSuccess } from '@/store/account/actions';
import { updatePaymentMethod } from '@/store/app/actions';
import { selectPaymentOption } from '@/store/checkout/paymentOption';
import { getOngoingOrderList, getOrder } from '@/store/order/actions';
import {
  addDCCardLink,
  addICCardLink,
  cancelPaymentProcessing,
  deleteLinkedApp,
  deleteUserCard,
  getLinkAccountMomo,
  getLinkAccountViettelPay,
  getPaymentPromotions,
  getSavedPayments,
  requestPayment,
  updateDCCardSaveChecked,
  updateICCardSaveChecked,
  updateZalopayNapasSaveChecked,
} from '@/store/payment/actions';
import {
  selectAddablePaymentMethodSection,
  selectConvertToPaymentMethod,
  selectPaymentMethodType,
  selectPromotionsByMethod,
} from '@/store/payment/methods';
import { selectHasWalletFailed } from '@/store/payment/paymentManagementScreen';
import { app as settings } from '../../../service/app/app';
import { network } from '../../../service/desk';
import { findOrder } from '../../../service/order/order';
import { payment } from '../../../service/payment/payment';
import { getSaved, saveCard } from '../../../service/payment/savedPayments';
import { chooseOutcome, leaveWallet } from '../../../service/payment/wallets';
import { seedConfigs } from '../../../service/seed/configs';

async function openSaved(as = 'lan') {
  const app = await startApp({ as });
  app.dispatch(getSavedPayments.request());
  await app.next(getSavedPayments.success);
  return app;
}

const press = (position: number) => () => position;

test.each([
  ['lan', 'MOMO'],
  ['minh', 'CASH'],
] as const)('%s’s chosen wallet pays only while it is linked: %s', async (as, method) => {
  const app = await startApp({ as });
  await app.launch();
  app.dispatch(updatePaymentMethod({ paymentMethod: 'MOMO' }));
  network.state.failure = '500';
  app.dispatch(getSavedPayments.request());
  await app.next(getSavedPayments.failure);
  expect(selectPaymentMethodType(app.getState())).toBe('MOMO');
  expect(selectHasWalletFailed(app.getState())).toBe(true);

  network.state.failure = 'none';
  app.dispatch(getSavedPayments.request());
  await app.next(getSavedPayments.success);
  expect(selectPaymentMethodType(app.getState())).toBe(method);
  expect(selectHasWalletFailed(app.getState())).toBe(false);
  expect(selectConvertToPaymentMethod(app.getState()).includes('MOMO')).toBe(method === 'CASH');
});

test('what is saved is still known when it can’t be read again', async () => {
  const app = await openSaved();
  network.state.failure = '500';
  app.dispatch(getSavedPayments.request());
  await app.next(getSavedPayments.failure);
  expect(app.getState().payment.savedPayments).toMatchObject({ cards: { length: 2 }, linkedApps: { length: 1 } });
});

test.each([
  ['IC', updateICCardSaveChecked],
  ['DC', updateDCCardSaveChecked],
  ['ZALOPAY_NAPAS', updateZalopayNapasSaveChecked],
] as const)('%s: a new card is saved only where the customer wants cards of its kind saved', async (paymentMethod, turn) => {
  const app = await openSaved();
  app.dispatch(updatePaymentMethod({ paymentMethod }));
  expect(selectPaymentOption(app.getState()).payOption).toBeTruthy();
  app.dispatch(turn(false));
  expect(selectPaymentOption(app.getState()).payOption).toBeUndefined();
});

test('deleting is asked first, and a way to pay that is gone isn’t chosen any more', async () => {
  const app = await openSaved();
  const { cards = [], linkedApps = [] } = app.getState().payment.savedPayments ?? {};
  const [visa] = cards;
  const [momo] = linkedApps;
  if (!visa || !momo) throw new Error('Lan has saved nothing');
  app.dispatch(updatePaymentMethod({ paymentMethod: 'SAVED', paymentCard: visa }));

  alerts.press = press(0);
  app.dispatch(deleteUserCard.request(visa));
  await app.next(deleteUserCard.failure);
  expect(getSaved('lan').cards).toHaveLength(2);
  expect(app.getState().paymentManagementScreen.isLoading).toBe(false);

  alerts.press = press(1);
  app.dispatch(deleteUserCard.request(visa));
  await app.next(deleteUserCard.success);
  expect(getSaved('lan').cards).toHaveLength(1);
  expect(selectPaymentMethodType(app.getState())).toBe('CASH');

  app.dispatch(updatePaymentMethod({ paymentMethod: 'MOMO' }));
  app.dispatch(deleteLinkedApp.request(momo));
  await app.next(deleteLinkedApp.success);
  expect(app.getState().appScreen.paymentMethod).toBe('CASH');
  expect(app.getState().payment.savedPayments).toMatchObject({ cards: { length: 1 }, linkedApps: [] });
});

test('a chosen card stays chosen when the service doesn’t say which are saved', async () => {
  const app = await openSaved();
  const [visa, other] = app.getState().payment.savedPayments?.cards ?? [];
  if (!visa || !other) throw new Error('Lan has saved too little');
  app.dispatch(updatePaymentMethod({ paymentMethod: 'SAVED', paymentCard: visa }));
  changeAnswer('/payments', () => ({}));
  app.dispatch(getSavedPayments.request());
  expect((await app.next(getSavedPayments.failure)).payload).toBe(CommonError.UNREADABLE_ANSWER);

  alerts.press = press(1);
  changeAnswer(`/${other.id}`, () => ({}));
  app.dispatch(deleteUserCard.request(other));
  await app.next(deleteUserCard.success);
  expect([selectPaymentMethodType(app.getState()), app.getState().payment.savedPayments?.cards]).toEqual(['SAVED', [visa]]);
});

test('a deletion that fails says why, and leaves the card', async () => {
  const app = await openSaved();
  const [visa] = app.getState().payment.savedPayments?.cards ?? [];
  if (!visa) throw new Error('Lan has saved no card');
  network.state.failure = '500';
  app.dispatch(deleteUserCard.request(visa));
  await app.next(deleteUserCard.failure);
  expect(alerts.shown).toHaveLength(2);
  expect(app.getState().payment.savedPayments?.cards).toHaveLength(2);
});

test('no card or wallet of a customer is left for the next one', async () => {
  const app = await openSaved();
  app.dispatch(expireRefreshTokenSuccess());
  expect(app.getState().payment).toMatchObject({ savedPayments: null, linkAccountInfo: null, inProgress: null, inProgressExpress: null });
});

test('a wallet that is linked in MoMo is there a little later', async () => {
  const app = await openSaved('minh');
  expect(selectAddablePaymentMethodSection(app.getState())[1]?.data[0]).toMatchObject({ isEnabled: true });
  app.dispatch(getLinkAccountMomo.request());
  await app.settle();
  const token = walletApps.pages.at(-1)?.split('/').at(-1) ?? '';
  chooseOutcome(token, 'paid');
  for (const { data } of leaveWallet(token)) DeepLinkService.openURL(String(data));
  await app.skip(2500);
  await app.next(getSavedPayments.success);
  expect(selectAddablePaymentMethodSection(app.getState())[1]?.data[0]).toMatchObject({ isEnabled: false, cardName: '090 *** 4321' });
});

test.each([
  ['MoMo', getLinkAccountMomo],
  ['ViettelPay', getLinkAccountViettelPay],
  ['the page for a new card', addICCardLink],
])('%s doesn’t open when the customer has gone back before', async (_, question) => {
  const app = await openSaved('minh');
  app.arriveAt('MomoLink');
  app.dispatch(question.request());
  app.arriveAt('Payment');
  await app.settle();
  expect([app.moves, walletApps.pages, alerts.shown]).toEqual([[], [], []]);
});

test('no card can be added beyond the limit', async () => {
  const app = await startApp({ as: 'minh' });
  for (const end of ['1111', '2222', '3333']) saveCard('minh', { cardNo: `**** ${end}`, payType: 'IC', gateway: 'ONEPAY' });
  await app.launch();
  app.dispatch(getSavedPayments.request());
  await app.next(getSavedPayments.success);
  const [cards] = selectAddablePaymentMethodSection(app.getState());
  expect(cards).toMatchObject({ reachLimit: true, data: [{ isEnabled: false }, { isEnabled: false, isVisible: true }] });
});

test('what methods give is kept by method', async () => {
  const app = await startApp();
  payment.state.promotions = ['one', 'two'].map((text) => ({ method: 'MOMO', content: { $vi: text, $en: text } }));
  app.dispatch(getPaymentPromotions.request());
  await app.next(getPaymentPromotions.success);
  expect(selectPromotionsByMethod(app.getState())).toEqual({ MOMO: ['one', 'two'] });
});

test('the choice to save new cards survives a restart; what was saved doesn’t', async () => {
  const app = await openSaved();
  app.dispatch(updateDCCardSaveChecked(false));
  await app.skip(3000);
  await app.restart();
  expect(app.getState().payment).toMatchObject({ icCardSaveChecked: true, dcCardSaveChecked: false, savedPayments: null });
});

test.each([
  ...(['CASH', 'VTP', 'MOMO'] as const).map((method) => ({ method, sale: food as Sale })),
  ...(['CASH', 'CASH_BY_RECIPIENT', 'POSTPAID', 'VTP', 'MOMO'] as const).map((method) => ({ method, sale: parcel as Sale })),
])('$method needs no further step for $sale.name', async ({ method, sale }) => {
  const app = await startApp({ as: 'minh' });
  const { pay } = await sale.place(method);
  app.dispatch(pay);
  await app.next(sale.done);
});

test.each([
  { method: 'POSTPAID', sale: food as Sale },
  { method: 'APPOTA', sale: parcel as Sale },
] as const)('$method can’t pay for $sale.name: the checkout is free again, and the customer hears it once', async ({ method, sale }) => {
  const app = await startApp({ as: 'minh' });
  const { placed, pay } = await sale.place(method);
  app.dispatch(pay);
  await app.next(sale.givenUp);
  await app.settle();
  expect(sale.getStatus(placed.id)).toBe('PROCESSING');
  expect(alerts.shown).toHaveLength(1);
});

test('a payment of which MoMo says nothing is given up', async () => {
  const app = await startApp({ as: 'minh' });
  payment.state.momoAsksFrom = 0;
  const { placed } = await food.place('MOMO');
  app.dispatch(requestPayment.request({ ...placed, paymentParams: undefined }));
  await app.next(food.givenUp);
  expect(food.getStatus(placed.id)).toBe('DELETED');
  expect(alerts.shown).toHaveLength(1);
});

test('an order that waits for its money can be given up, when the customer is sure', async () => {
  const app = await startApp({ as: 'minh' });
  const { placed } = await food.place('ZALO');
  alerts.press = press(0);
  app.dispatch(cancelPaymentProcessing.request(placed.id));
  await app.next(cancelPaymentProcessing.failure);
  expect(findOrder(placed.id)?.status).toBe('PROCESSING');
  expect(app.getState().payment.isCancelPaymentProcessing).toBe(false);

  alerts.press = press(1);
  const release = holdAnswer(placed.id);
  app.dispatch(cancelPaymentProcessing.request(placed.id));
  await app.settle();
  // The order's screen reads it every few seconds.
  app.dispatch(getOrder.request({ orderId: placed.id }));
  await app.next(getOrder.success);
  expect(app.getState().payment.isCancelPaymentProcessing).toBe(true);
  release();
  await app.skip(200);
  await app.next(getOngoingOrderList.request);
  expect(findOrder(placed.id)).toMatchObject({ status: 'CANCELED', cancelReason: 'CANCEL_PROCESSING_PAYMENT' });
});

test('a card that can’t be added any more ends the waiting, says so, and is offered no longer', async () => {
  const app = await openSaved();
  await app.launch();
  settings.state.configs = { payment: { ...seedConfigs().payment, linkCardManual: { enable: false, userWhitelist: [] } } };
  expect(selectAddablePaymentMethodSection(app.getState())[0]?.data[0]).toMatchObject({ isEnabled: true });
  app.dispatch(addICCardLink.request());
  await app.next(addICCardLink.failure);
  expect(app.getState().payment.isLoading).toBe(false);
  expect(alerts.shown).toHaveLength(1);
  expect(selectAddablePaymentMethodSection(app.getState())[0]?.data[0]).toMatchObject({ isEnabled: false });
});

test.each([
  ['ONEPAY_CC', addICCardLink, { payType: 'IC', gateway: 'ONEPAY' }],
  ['ZALOPAY_NAPAS', addDCCardLink, { payType: 'DC', gateway: 'ZALOPAY' }],
] as const)('%s: a card is saved on its page, without a payment', async (paymentMethod, question, kind) => {
  const app = await openSaved();
  app.dispatch(question.request());
  const { payload: page } = await app.next(question.success);
  expect(page.paymentMethod).toBe(paymentMethod);
  expect(app.moves.at(-1)?.payload).toMatchObject({ name: 'AddPaymentWebview' });
  const pay = await fetch(page.redirectUrl.replace('wallets.', ''), {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ outcome: 'paid', lastDigits: '2468' }),
  });
  expect(pay.ok).toBe(true);
  expect(getSaved('lan').cards.at(-1)).toMatchObject({ cardNo: '**** **** **** 2468', ...kind });
});
