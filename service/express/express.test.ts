/*
 * Checks parcels from their price to their end, first by calling `priceParcel` directly, then by
 * sending requests through `ask` as a named customer. `wait` moves the time on, and the next
 * request that reads a booking lets it catch up, so a look has to follow its wait. Wallets,
 * coupons, the busy hour and the list of bookings are reached directly in the service. Bookings
 * are counted against a number taken beforehand, because the service starts with seeded ones.
 */
import { expect, test } from 'vitest';
import type { ExpressBookingRequest } from '../../src/model/express/bookingRequest';
import { getCouponWorth } from '../coupon/coupon';
import { changeBalance, getBalance } from '../payment/wallets';
import { serveTests } from '../serveTests';
import { express, setBookingPaid } from './express';
import { expressCheckout } from './expressCheckout';
import { type ParcelTerms, priceParcel } from './expressPricing';

const near: ParcelTerms = { distance: 1900 };
/**
 * Amount and add-on go together, because a booking with an amount but without EXPRESS_COD is
 * refused.
 */
const cod = (codAmount: number) => ({ codAmount, selectedSurcharges: ['EXPRESS_COD'] }) as const;

// Each row changes `near`, which costs 16,000. Against that, 1,200,000 to collect adds 12,000 and
// 777,777 adds 7,778, a hundredth in whole đồng, while 499,000 adds 5,000. In the last row the
// coupon of 90,000 takes off no more than the 16,000 for delivery, so the 5,000 for collecting is
// still to be paid.
test.each<[string, Partial<ParcelTerms>, number]>([
  ['up to the first kilometres', {}, 16_000],
  ['for each further kilometre that has begun', { distance: 4100 }, 29_500],
  ['heavier', { packageWeight: 'UNDER_15' }, 26_000],
  ['too heavy for the cheapest type', { packageWeight: 'UNDER_30' }, 60_000],
  ['at once', { serviceType: 'INSTANT' }, 24_000],
  ['at a busy hour', { isBusyHour: true }, 24_000],
  ['with little money to collect', cod(499_000), 21_000],
  ['with a share of more money', cod(1_200_000), 28_000],
  ['with a share that isn’t whole', cod(777_777), 23_778],
  ['with add-ons', { selectedSurcharges: ['EXPRESS_FRAGILE', 'DOOR_TO_DOOR', 'EXPRESS_INSURANCE'] }, 39_000],
  ['with a coupon for more than the delivery', { ...cod(500_000), getCouponAmount: () => 90_000 }, 5000],
])('a parcel %s', (_, changes, total) => {
  expect(priceParcel({ ...near, ...changes }).grandTotalPrice).toBe(total);
});

const { ask, wait } = serveTests();

const parcel: Omit<ExpressBookingRequest, 'userId'> = {
  payment: { method: 'CASH' },
  sender: { name: 'Minh', phone: '0907654321', address: '167 Bắc Nam', location: [106.7255514, 10.7668822] },
  recipient: { name: 'Chị Hạnh', phone: '0912345001', address: 'Bitexco', location: [106.7044, 10.7716] },
  serviceType: 'FAST',
  packageType: 'FOOD',
  packageWeight: 'UNDER_5',
};

/**
 * `changes` come last, so a test can replace anything, even the `userId` in the body while the
 * caller stays the same.
 */
const book = (userId: string, changes: object = {}) => ask(userId, 'POST', '/bookings', { userId, ...parcel, ...changes });

test('the service sets the price, whatever its sender sends along', async () => {
  const { body } = await book('minh', { grandTotalPrice: -5_000_000, status: 'DELIVERED' });
  expect(body).toMatchObject({ grandTotalPrice: 20_500, status: 'READY' });
});

test('a booking that the browser sends again is made once, also with a new token, and a refused one can be tried again', async () => {
  const { length } = express.state.bookings;
  const send = (changes?: object) => ask('minh', 'POST', '/bookings', { userId: 'minh', ...parcel, ...changes }, 'one-press');
  // The refused request goes first and carries the same 'one-press' as the others, which shows
  // that a 400 doesn't use it up.
  expect((await send({ packageType: '' })).status).toBe(400);
  const [first, repeated] = [await send(), await send()];
  expect(repeated.body).toEqual(first.body);
  expect(express.state.bookings).toHaveLength(length + 1);
});

test('a parcel lives through its steps, and its rider is on the map only while there is one', async () => {
  const { body: made } = await book('minh');
  // Reading is what moves the booking on. Without a rider the second request is refused, and its
  // body has no latitude, so `latitude` is undefined.
  const look = async () => {
    const { body: booking } = await ask('minh', 'GET', `/bookings/${made.id}`);
    const { body: place } = await ask('minh', 'GET', `/shipment/tracking/orders/${made.id}/rider-location`);
    return { status: booking.status, rider: booking.rider?.name, latitude: place.latitude };
  };
  const seen = [await look()];
  // The looks fall at 0, 15, 30, 45, 120 and 195 seconds, which meets ASSIGNED and PICKED twice
  // each.
  for (const seconds of [15, 15, 15, 75, 75]) {
    wait(seconds);
    seen.push(await look());
  }
  expect(seen.map(({ status }) => status)).toEqual(['READY', 'ASSIGNED', 'ASSIGNED', 'PICKED', 'PICKED', 'DELIVERED']);
  expect(seen.map(({ latitude }) => latitude !== undefined)).toEqual([false, true, true, true, true, false]);
  // Six looks give five different values: four places, so the rider has moved between them, and
  // the undefined that the first and the last look share.
  expect(new Set(seen.map(({ latitude }) => latitude)).size).toBe(5);
});

test('what was paid for a parcel that comes to nothing comes back, and so does its coupon', async () => {
  changeBalance('lan', 'MOMO', 100_000);
  const balance = getBalance('lan', 'MOMO');
  const useCoupon = () => getCouponWorth('GUIHANG10', { userId: 'lan', method: 'CASH', subtotal: 30_000 });
  const { body: made } = await book('lan', { payment: { method: 'MOMO', linkedAppId: 'lan-momo' }, coupon: { code: ['GUIHANG10'] } });
  expect(getBalance('lan', 'MOMO')).toBe(balance - made.grandTotalPrice);
  expect(useCoupon).toThrow();
  const cancel = () => ask('lan', 'POST', `/bookings/${made.id}/self-cancel`, { reason: 'UCR_CHANGED_MIND' });
  await cancel();
  // The second cancellation has to answer CANCELED as well, without paying back again, which the
  // balance below would show.
  expect((await cancel()).body.status).toBe('CANCELED');
  expect(getBalance('lan', 'MOMO')).toBe(balance);
  expect(useCoupon).not.toThrow();
});

test('a payment can be given up only until the money is there, and is waited for ten minutes', async () => {
  const giveUp = (id: string) => ask('minh', 'POST', `/bookings/${id}/self-cancel`, { reason: 'Cancel Payment' });
  const placed = [await book('minh', { payment: { method: 'ZALO' } }), await book('minh', { payment: { method: 'ZALO' } })];
  const [paid, unpaid] = placed.map(({ body }) => body.id);
  // From here the same request meets one booking that has left PROCESSING, which answers 409, and
  // one still in it, which is removed.
  setBookingPaid(paid);
  expect([(await giveUp(paid)).status, (await giveUp(unpaid)).body.status]).toEqual([409, 'DELETED']);

  const { body: forgotten } = await book('minh', { payment: { method: 'ZALO' } });
  // One second more than the 600 that a booking waits for its money. The request that follows does
  // the deletion.
  wait(601);
  expect((await ask('minh', 'GET', `/bookings/${forgotten.id}`)).body.status).toBe('DELETED');
});

test('a sender whom no rider can reach gets the parcel nowhere', async () => {
  const { body: made } = await book('khoa');
  wait(60);
  expect((await ask('khoa', 'GET', `/bookings/${made.id}`)).body).toMatchObject({ status: 'FAILED', failedReason: 'RCR_NO_CONTACT' });
});

test.each<[string, string, object, RegExp]>([
  ['of a blocked customer', 'duc', {}, /can’t send parcels for now/],
  ['paid later by a customer who may not', 'minh', { payment: { method: 'POSTPAID' } }, /can’t be paid like this/],
  ['too heavy for its type', 'minh', { packageWeight: 'UNDER_30' }, /delivery type/],
  ['with too much money to collect', 'minh', { codAmount: 2_000_001 }, /riders can collect/],
  ['that is something else, without a word of what', 'minh', { packageType: 'OTHERS' }, /what the parcel is/],
  ['with money that nobody was told to collect', 'minh', { codAmount: 500_000 }, /riders can collect/],
  ['with half a đồng to collect', 'minh', cod(500_000.5), /riders can collect/],
  ['of a kind that nobody offers', 'minh', { packageType: 'SHELLS' }, /what the parcel is/],
  ['with an add-on that nobody offers', 'minh', { selectedSurcharges: ['BALLOONS'] }, /add-on/],
  ['to no place', 'minh', { recipient: { ...parcel.recipient, location: [1067, 10] } }, /both addresses/],
  ['to a record', 'minh', { recipient: { ...parcel.recipient, name: { first: 'Hạnh' } } }, /has to be a text/],
  ['with a note without end', 'minh', { sender: { ...parcel.sender, notes: 'a'.repeat(1000) } }, /up to 255/],
  ['for a number that isn’t one', 'minh', { recipient: { ...parcel.recipient, phone: '12' } }, /phone numbers/],
  ['beside three others', 'thao', {}, /3 parcels at a time/],
  ['of another customer', 'lan', { userId: 'minh' }, /another customer/],
])('a parcel %s is refused', async (_, userId, changes, words) => {
  const count = express.state.bookings.length;
  const { status, body } = await book(userId, changes);
  expect(status).toBeGreaterThanOrEqual(400);
  // The words tell the refusals apart, since several of them share one status.
  expect(JSON.stringify(body)).toMatch(words);
  expect(express.state.bookings).toHaveLength(count);
});

test('the price that its sender was told holds for ten minutes, whatever is priced on another phone', async () => {
  const estimate = (changes: object = {}) => ask('minh', 'POST', '/bookings/estimate', { userId: 'minh', ...parcel, ...changes });
  const { body: told } = await estimate();
  expressCheckout.state.isBusyHour = true;
  // Another weight has its own key, so this estimate leaves the first quote in place.
  await estimate({ packageWeight: 'UNDER_15' });
  expect((await book('minh')).body.grandTotalPrice).toBe(told.grandTotalPrice);
  wait(601);
  // The quote has lapsed after 601 seconds, so the busy hour counts: 8,000 more, the same step as
  // from 16,000 to 24,000 in the price table.
  expect((await book('minh')).body.grandTotalPrice).toBe(told.grandTotalPrice + 8000);
});
