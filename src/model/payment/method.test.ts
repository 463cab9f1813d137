import { expect, test } from 'vitest';
import { getPaymentType, type PaymentTypes, paymentToPaymentMethodTypes, substrCardNumber } from '@/model/payment/method';
import { makeVnpwLink } from './vnpwLink';

const card = { id: '1', cardNo: '**** 4321', payType: 'IC' } as const;

test.each([
  ['SAVED', { ...card, gateway: 'ONEPAY' }, 'ONEPAY_CC'],
  ['SAVED', { ...card, gateway: 'ZALOPAY' }, 'CARD'],
  ['DC', undefined, 'CARD'],
  ['POSTPAID', undefined, undefined],
  ['MOMO', undefined, 'MOMO'],
] as const)('%s with %j is %s to the service', (method, saved, type) => {
  expect(getPaymentType(method, saved)).toBe(type);
});

test.each([
  [{ method: 'CARD', transaction: { payType: 'DC' } }, 'DC'],
  [{ method: 'CARD' }, undefined],
  [{ method: 'DEFAULT' as PaymentTypes }, 'CASH'],
  [{ method: 'COWRIES' as PaymentTypes }, null],
  [{ method: 'ZALO' }, 'ZALO'],
] as const)('what the service calls %j was chosen as %s', (payment, method) => {
  expect(paymentToPaymentMethodTypes(payment)).toBe(method);
});

test('a card is known by its last digits', () => {
  expect([substrCardNumber('**** **** 4321'), substrCardNumber('12'), substrCardNumber()]).toEqual(['4321', '12', '']);
});

test('the VNPAY wallet learns how to give the customer back, on each phone in its own way', () => {
  const given = { content: 'content', callback: 'zorbin://vnpw?orderId=order-1' };
  const callback = encodeURIComponent(given.callback);
  expect(makeVnpwLink({ ...given, isForIOS: false })).toBe(`f5smartaccount://view?data=content&newcallbackurl=${callback}`);
  expect(makeVnpwLink({ ...given, isForIOS: true })).toBe(`f5smartaccount://content?callbackurl=${callback}`);
});
