import type { App } from '@/app/openCheckout';
import { startApp } from '@/app/startApp';
import { refreshDynamicConfigs, setRemoteConfigs, updatePaymentMethod } from '@/store/app/actions';
import {
  getOngoingBookings,
  populateSenderInformation,
  updateExpressPackageType,
  updateExpressPackageWeight,
  updateFromAddress,
  updateRecipientInformation,
  updateToAddress,
} from '@/store/express/actions';
import { express } from '../../service/express/express';

export const home = { title: 'Nhà', feature: '167 Bắc Nam', address: 'Phường An Lợi Đông', lat: 10.7668822, lng: 106.7255514, remark: 'Tầng 7' };
export const tower = { feature: 'Bitexco', address: 'Bitexco, Quận 1', lat: 10.7716, lng: 106.7044 };
type Address = typeof tower;

/** The form, as it stands when its first price has come. */
export async function openForm({ as = 'minh', to = tower }: { readonly as?: string; readonly to?: Address } = {}) {
  const app = await startApp({ as });
  app.dispatch(refreshDynamicConfigs());
  await app.next(setRemoteConfigs);
  app.dispatch(getOngoingBookings.request());
  app.dispatch(updatePaymentMethod({ paymentMethod: 'CASH' }));
  return await startParcel(app, to);
}

export async function startParcel(app: App, to: Address = tower) {
  app.dispatch(updateFromAddress(home));
  app.dispatch(updateToAddress(to));
  app.dispatch(populateSenderInformation());
  await app.settle();
  return app;
}

export async function fillForm(app: App, phone = '0912345001') {
  app.dispatch(updateRecipientInformation({ name: 'Chị Hạnh', phone }));
  app.dispatch(updateExpressPackageType({ id: 'FOOD', message: 'Food' }));
  app.dispatch(updateExpressPackageWeight({ id: 'UNDER_5', message: 'Under 5 kg' }));
  await app.settle();
  return app;
}

/** What the service holds of Minh from the start. */
export const PAST = 45;
export const getMade = () => express.state.bookings.filter(({ userId }) => userId === 'minh').slice(PAST);
