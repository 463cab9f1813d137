import { beforeAll, expect, test } from 'vitest';
import { setLanguage } from '@/i18n/translate';
import { toDialable } from '@/utils/phoneNumber';
import { getOrderStatusDisplayType, isKxDelayed, orderRefreshInterval } from './displayStatus';
import type { Order } from './order';
import { getDateText, getOrderProgressStep } from './progress';
import { getEtaText, getOrderStatusText, needShowEtaText } from './statusTexts';

beforeAll(() => setLanguage('en'));

const rider = { fleetId: 'rider-hung', name: 'Hùng' };
const create = (fields: Partial<Order>) => ({ deliveryType: 'DELIVERY', status: 'READY', payment: { method: 'CASH' }, ...fields }) as Order;

test.each<[Partial<Order>, string]>([
  [{ status: 'PROCESSING' }, 'SEARCH_RIDER'],
  [{ status: 'PROCESSING', payment: undefined }, 'PAYMENT_PROCESS'],
  [{ status: 'PROCESSING', payment: { method: 'POSTPAID' }, deliveryType: 'SELF_PICKUP' }, 'PAYMENT_PROCESS'],
  [{ status: 'ASSIGNED', rider: {} }, 'RE_SEARCH_RIDER'],
  [{ status: 'ASSIGNED', rider }, 'PREPARE_FOOD'],
  [{ deliveryType: 'TOOKAN', merchantType: 'KVS' }, 'SEARCH_RIDER'],
  [{ deliveryType: '3P_AHM', status: 'PICKED' }, 'PREPARE_FOOD'],
  [{ deliveryType: 'SELF_PICKUP', status: 'PICKED' }, 'DELIVERED'],
  [{ status: 'READY_TO_PICK' }, 'UNKNOWN'],
  [{ deliveryType: 'DELAYED_DELIVERY', cookingTime: 0 }, 'PREPARE_FOOD'],
  [{ deliveryType: 'DELAYED_DELIVERY', pickupJobId: '', deliveryJobId: '77' }, 'SEARCH_RIDER'],
  [{ deliveryType: 'DELAYED_DELIVERY', status: 'ACCEPTED' }, 'RE_SEARCH_RIDER'],
  [{ status: 'DELETED' }, 'PAYMENT_CANCELED'],
])('%j is shown as %s', (fields, shown) => expect(getOrderStatusDisplayType(create(fields))).toBe(shown));

test('a payment is watched closest, then the search for a rider', () => {
  const shown = ['PAYMENT_PROCESS', 'SEARCH_RIDER', 'RE_SEARCH_RIDER', 'DELIVERING'] as const;
  expect(shown.map(orderRefreshInterval)).toEqual([3000, 5000, 5000, 10_000]);
});

test('an order of the parent firm’s couriers counts as under way some seconds after it was placed', () => {
  const order = create({ deliveryType: '1P_OWNFLEET_KX', createdAt: '2026-12-22T04:00:00Z' });
  const at = (seconds: number) => Date.parse('2026-12-22T04:00:00Z') + seconds * 1000;
  expect([at(29), at(30)].map((now) => isKxDelayed(order, 30, now))).toEqual([false, true]);
  expect(isKxDelayed(order, 0, at(99))).toBe(false);
  expect(isKxDelayed({ ...order, createdAt: undefined }, 30, at(99))).toBe(false);
  expect(isKxDelayed({ ...order, status: 'ACCEPTED' }, 30, at(99))).toBe(false);
});

test('the steps of an order know their times', () => {
  const delayed = create({ deliveryType: 'DELAYED_DELIVERY', status: 'ACCEPTED' });
  expect([delayed, { ...delayed, cookingTime: 20 }].map(getOrderProgressStep)).toEqual(['READY', 'PREPARING']);
  const order = create({ deliveredAt: '2026-12-22T04:10:00', completedAt: '2026-12-22T04:15:00' });
  expect(getDateText(order, 'ARRIVED')).toBe('04:15');
  expect(getDateText(order, 'PREPARING')).toBe(' ');
});

test.each<[Partial<Order>, string | null]>([
  [{ deliveryType: 'DELAYED_DELIVERY', cookingTime: 20 }, 'Delivery within 20-35 mins'],
  [{ deliveryType: 'DELAYED_DELIVERY', cookingTime: 20, status: 'ACCEPTED' }, null],
  [{ deliveryType: '3P_AHM', cookingTime: 25, status: 'ASSIGNED' }, 'Estimated delivery time\n25 mins'],
  [{ deliveryType: '3P_AHM', cookingTime: 25, status: 'ASSIGNED', merchantType: 'KVS' }, 'Estimated delivery time\n Next day'],
  [{ deliveryType: '3P_OWNFLEET', status: 'ASSIGNED' }, null],
  [{ cookingTime: 25 }, null],
])('%j promises %j', (fields, promise) => {
  const order = create(fields);
  expect(needShowEtaText(order) ? getEtaText(order) : null).toBe(promise);
});

test('each way of delivery has its own words', () => {
  const say = (fields: Partial<Order>) => Object.values(getOrderStatusText(create(fields), getOrderStatusDisplayType(create(fields))));
  expect(say({ deliveryType: '1P_OWNFLEET_KX', status: 'ACCEPTED' })).toEqual([
    'Looking for a rider',
    '',
    'Your order is being prepared at the store',
  ]);
  expect(say({ deliveryType: '1P_OWNFLEET_KX', status: 'ACCEPTED', rider })[0]).toBe('Rider is picking up order');
  expect(say({ deliveryType: 'SELF_PICKUP', status: 'ASSIGNED', readyToPickupAt: '2026-12-22T18:05:00' })[1]).toBe(
    'Your order will be ready\nat 18:05',
  );
  expect(say({ deliveryType: 'SELF_PICKUP', status: 'ASSIGNED' })[1]).toBe('We’re preparing your order');
});

test('only numbers are dialled', () => {
  expect(['+84 (28) 3810-0000', '1900 0000', '*#06#', '#', undefined].map(toDialable)).toEqual(['+842838100000', '19000000', '06', '', '']);
});
