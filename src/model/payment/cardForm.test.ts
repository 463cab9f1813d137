import { expect, test } from 'vitest';
import { getCardFields, makeCardPage } from '@/model/payment/cardForm';

const payment = {
  params: { merId: 'ZORBIN', amount: 71_100 },
  method: 'IC',
  savesCard: true,
  user: { id: 'lan', name: 'Lan' },
  goods: '',
  resultPage: 'https://site.example/app/paymentResult.html?lang=vi',
  ipAddress: '0.0.0.0',
} as const;
const withToken = (payOption: 'PAY_WITH_TOKEN' | 'PURCHASE_OTP') => ({ ...payment, params: { payOption, payToken: 'card-1' } });

test.each([
  ['a new card to be saved', payment, { payOption: 'PAY_AND_CREATE_TOKEN', payToken: '', payType: 'IC' }],
  ['a new domestic one', { ...payment, method: 'DC' as const }, { payOption: 'PAY_WITH_RETURNED_TOKEN', payToken: '', payType: 'DC' }],
  ['one that isn’t', { ...payment, savesCard: false }, { payOption: '', payToken: '', payType: 'IC' }],
  ['a saved card', { ...withToken('PAY_WITH_TOKEN'), method: 'SAVED' as const }, { payOption: 'PAY_WITH_TOKEN', payToken: 'card-1', payType: 'IC' }],
  ['a saved domestic one', withToken('PURCHASE_OTP'), { payOption: 'PURCHASE_OTP', payToken: 'card-1', payType: 'DC' }],
])('the gateway learns what to do with %s', (_, circumstances, fields) => {
  expect(getCardFields(circumstances)).toMatchObject(fields);
});

test('the gateway speaks English or Vietnamese', () => {
  expect(['en', 'vi', 'fr', undefined].map((language) => getCardFields({ ...payment, language }).userLanguage)).toEqual(['EN', 'VN', 'VN', 'VN']);
});

test('no name writes into the page where a card is entered', () => {
  const goods = `"><script>steal('it')</script>`;
  const page = makeCardPage('https://pg.example', getCardFields({ ...payment, goods }));
  expect(page).not.toContain('<script>steal');
  expect(page).toContain('name="goodsNm" value="&#34;&#62;&#60;script&#62;');
});
