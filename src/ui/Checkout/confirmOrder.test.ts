import { expect, test } from 'vitest';
import { startApp } from '@/app/startApp';
import type { ValidatedOrder } from '@/model/checkout/validatedOrder';
import { fake as alerts } from '@/platform/messages/alert';
import { fake as dialogs } from '@/platform/messages/dialog';
import { setIsUpdatedUserAddressNearby } from '@/store/address/actions';
import { setLocationPermission, updateAddress } from '@/store/app/actions';
import { setValidatedOrder } from '@/store/checkout/actions';
import { setDeliveryType } from '@/store/merchant/actions';
import { confirmOrder } from './confirmOrder';

const merchantId = 'lo-banh-co-mai';
const street = '167 Bắc Nam, An Lợi Đông';
const pickup = 'Collect your order in min at';
const again = 'Do you want to order more?';

test.each([
  { name: 'an address close by', asked: [], isPlaced: true },
  { name: 'an address far away', isFar: true, asked: [`Sunrise, ${street}`], isPlaced: true },
  { name: 'an address without a place', feature: '', asked: [street], isPlaced: true },
  { name: 'fetching it, however far', isFar: true, isPickup: true, asked: [pickup], isPlaced: true },
  { name: 'one more order', isFar: true, hasDuplicateOrder: true, asked: [`Sunrise, ${street}`, again], isPlaced: true },
  { name: 'no further order after all', hasDuplicateOrder: true, declines: again, asked: [again], isPlaced: false },
  { name: 'the wrong address', isFar: true, hasDuplicateOrder: true, declines: street, asked: [`Sunrise, ${street}`], isPlaced: false },
])('before the order: $name', async ({ isFar, feature = 'Sunrise', isPickup, hasDuplicateOrder = false, declines = '-', asked, isPlaced }) => {
  const app = await startApp();
  app.dispatch(updateAddress({ address: { address: street, feature, lat: 10.7668822, lng: 106.7255514 }, eventType: 'search' }));
  await app.settle();
  app.dispatch(setLocationPermission('granted'));
  app.dispatch(setIsUpdatedUserAddressNearby(isFar ? 'Far' : 'Near'));
  if (isPickup) app.dispatch(setDeliveryType({ merchantId, deliveryType: 'SELF_PICKUP' }));
  app.dispatch(setValidatedOrder({ dishes: [], hasDuplicateOrder, fromName: 'Lò Bánh Cô Mai' } as Partial<ValidatedOrder> as ValidatedOrder));

  const questions: (string | undefined)[] = [];
  dialogs.answer = ({ title = '' }) => {
    questions.push(title);
    return title.includes(declines) ? 'cancel' : 'confirm';
  };
  alerts.press = ({ title }) => {
    questions.push(title);
    return title === declines ? 1 : 0;
  };
  expect(await confirmOrder(app.getState, merchantId)).toBe(isPlaced);
  expect(questions).toEqual(asked);
});

test('an address that changes during its question is asked about again', async () => {
  const app = await startApp();
  const moveTo = (feature: string) =>
    app.dispatch(updateAddress({ address: { address: street, feature, lat: 10.7668822, lng: 106.7255514 }, eventType: 'last' }));
  moveTo('Sunrise');
  const questions: (string | undefined)[] = [];
  dialogs.answer = ({ title }) => {
    questions.push(title);
    moveTo('Sunset');
    return 'confirm';
  };
  expect(await confirmOrder(app.getState, merchantId)).toBe(true);
  expect(questions).toEqual([`Sunrise, ${street}`, `Sunset, ${street}`]);
});
