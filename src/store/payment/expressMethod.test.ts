import { expect, test } from 'vitest';
import { startApp } from '@/app/startApp';
import type { PaymentMethodTypes } from '@/model/payment/method';
import { updatePaymentMethod } from '@/store/app/actions';
import { getSavedPayments } from '@/store/payment/actions';
import { selectExpressPaymentCard, selectExpressPaymentMethod, selectOtherExpressMethods } from '@/store/payment/expressMethod';
import { selectUserCards } from '@/store/payment/payment';
import { app as settings } from '../../../service/app/app';
import { seedConfigs } from '../../../service/seed/configs';

/** Lan has an international card, a domestic one and a MoMo wallet. */
const cases: readonly {
  readonly chosen: string;
  readonly inactive?: readonly string[];
  readonly method: PaymentMethodTypes;
  readonly card?: string;
}[] = [
  { chosen: 'CASH_BY_RECIPIENT', method: 'CASH_BY_RECIPIENT' },
  { chosen: 'ZALO', method: 'ZALO' },
  { chosen: 'ZALO', inactive: ['ZALO'], method: 'SAVED', card: 'lan-visa' },
  { chosen: 'MOMO', inactive: ['MOMO'], method: 'SAVED', card: 'lan-visa' },
  { chosen: 'APPOTA', method: 'SAVED', card: 'lan-visa' },
  { chosen: 'APPOTA', inactive: ['ONEPAY_CC'], method: 'MOMO' },
  { chosen: 'APPOTA', inactive: ['ONEPAY_CC', 'MOMO'], method: 'CASH' },
  { chosen: 'lan-napas', method: 'SAVED', card: 'lan-napas' },
  { chosen: 'lan-napas', inactive: ['CARD'], method: 'SAVED', card: 'lan-visa' },
];

async function choose(chosen: string, inactive: readonly string[] = []) {
  const app = await startApp({ as: 'lan' });
  const { express } = seedConfigs();
  const method = express?.payment?.method?.map((entry) => (entry.name && inactive.includes(entry.name) ? { ...entry, isActive: false } : entry));
  settings.state.configs = { express: { ...express, payment: { method } } };
  await app.launch();
  app.dispatch(getSavedPayments.request());
  await app.next(getSavedPayments.success);
  const paymentCard = selectUserCards(app.getState()).find(({ id }) => id === chosen);
  app.dispatch(updatePaymentMethod({ paymentMethod: paymentCard ? 'SAVED' : (chosen as PaymentMethodTypes), paymentCard }));
  return app.getState();
}

test.each(cases)(
  '$chosen was chosen, and parcels don’t accept $inactive: they are paid by $method $card',
  async ({ chosen, inactive, method, card }) => {
    const state = await choose(chosen, inactive);
    expect(selectExpressPaymentMethod(state)).toBe(method);
    expect(selectExpressPaymentCard(state)?.id).toBe(card);
  },
);

test('who pays later has no choice to make', async () => {
  const app = await startApp({ as: 'duc' });
  app.dispatch(updatePaymentMethod({ paymentMethod: 'ZALO' }));
  expect(selectExpressPaymentMethod(app.getState())).toBe('POSTPAID');
});

test('a linked wallet stands among the saved ways to pay, and only there', async () => {
  const methods = selectOtherExpressMethods(await choose('CASH'));
  expect(methods).toContain('ZALO');
  expect(methods).not.toContain('MOMO');
});
