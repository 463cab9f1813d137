import { beforeAll, expect, test } from 'vitest';
import { setLanguage } from '@/i18n/translate';
import { getMessagePreviewTime } from '@/model/chat/conversation';
import { getPaymentMethodByData, getPaymentMethodByType } from '@/model/payment/display';
import { makeDishDiscountValueText } from '@/model/price';

beforeAll(() => setLanguage('en'));

test('payment methods are shown by name, cash by who pays it', () => {
  expect(getPaymentMethodByType('CASH', true)).toEqual({ icon: 'Cash', title: 'Cash by sender', method: 'CASH' });
  expect(getPaymentMethodByType('CASH')?.title).toBe('Cash');
  expect(getPaymentMethodByType('SAVED')).toEqual({ icon: 'Card', title: '', method: 'IC' });
  expect(getPaymentMethodByData({ method: 'CARD', transaction: { payType: 'DC' } })?.title).toBe('NAPAS Card');
  expect(getPaymentMethodByData(null)?.method).toBe('CASH');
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
});
