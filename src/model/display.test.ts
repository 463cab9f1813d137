import { beforeAll, expect, test } from 'vitest';
import { setLanguage } from '@/i18n/translate';
import { getMessagePreviewTime } from '@/model/chat/conversation';
import { getPaidText, getPaymentMethodByData, getPaymentMethodByType } from '@/model/payment/display';
import { getPriceText, makeDishDiscountValueText } from '@/model/price';

beforeAll(() => setLanguage('en'));

test('payment methods are shown by name, cash by who pays it', () => {
  expect(getPaymentMethodByType('CASH', true)).toEqual({ icon: 'Cash', title: 'Cash by sender', method: 'CASH' });
  expect(getPaymentMethodByType('CASH')?.title).toBe('Cash');
  expect(getPaymentMethodByType('SAVED')).toEqual({ icon: 'Card', title: '', method: 'IC' });
  expect(getPaymentMethodByData({ method: 'CARD', transaction: { payType: 'DC' } })?.title).toBe('NAPAS Card');
  expect(getPaymentMethodByData(null)?.method).toBe('CASH');
});

test('a price of 0 is one, and one that isn’t known leaves nothing behind', () => {
  expect([getPriceText(0), getPriceText()]).toEqual(['0đ', '']);
  const momo = { method: 'MOMO' } as const;
  expect([getPaidText(85_000, momo), getPaidText(undefined, momo)]).toEqual(['85.000đ (MoMo E-Wallet)', 'MoMo E-Wallet']);
});

test('discounts fit on a label', () => {
  expect(makeDishDiscountValueText('PERCENT', 100)).toBe('Free');
  expect(makeDishDiscountValueText('AMOUNT', 20000)).toBe('-20K');
  expect(makeDishDiscountValueText('PERCENT', 0)).toBe('');
});

test('a message of today has its time, an older one its days', () => {
  const now = new Date(2026, 11, 22, 0, 30);
  expect(getMessagePreviewTime(new Date(2026, 11, 22, 0, 5), now)).toBe('00:05');
  expect(getMessagePreviewTime(new Date(2026, 11, 21, 23, 55), now)).toBe('1 day ago');
  expect(getMessagePreviewTime(new Date(2026, 11, 19, 9, 0), now)).toBe('3 days ago');
  expect(getMessagePreviewTime('soon', now)).toBe('');
});
