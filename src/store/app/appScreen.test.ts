/*
 * Runs actions through the reducer and checks the two moments at which part of the state is given
 * up: the end of a session and a restart of the app. Both tests begin with one state in which
 * several fields differ from their initial values, so a field wrongly kept or lost shows in the
 * comparison.
 */
import { expect, test } from 'vitest';
import { PermissionStatus } from '@/model/app/permission';
import { PaymentMethodTypes, type SavedCard } from '@/model/payment/method';
import { logoutFailure } from '@/store/account/actions';
import { handleOpenUrl, setHiddenOnBoarding, setLocationPermission, setRemoteConfigs, updatePaymentMethod } from '@/store/app/actions';
import { appScreenReducer, fromPersist, initialState, toPersist } from '@/store/app/appScreen';

const card: SavedCard = { id: 'card-1', cardNo: '****1111', payType: 'IC', gateway: 'ONEPAY' };

const used = [
  setRemoteConfigs({ city: 'hcm' }),
  setHiddenOnBoarding(true),
  setLocationPermission(PermissionStatus.AUTHORIZED),
  handleOpenUrl({ url: 'zorbin://inbox', isInitialized: true }),
  updatePaymentMethod({ paymentMethod: PaymentMethodTypes.SAVED, paymentCard: card }),
].reduce(appScreenReducer, initialState);

test('a customer who leaves takes the payment method along, and nothing that belongs to the phone', () => {
  expect(appScreenReducer(used, logoutFailure())).toEqual({ ...used, paymentMethod: 'CASH', paymentCard: null });
});

test('a restart keeps settings, onboarding and payment; links and permissions are asked anew', () => {
  // The trip through JSON turns the record into plain data, as it would come back from storage.
  const restarted = fromPersist(JSON.parse(JSON.stringify(toPersist(used))));
  expect(restarted).toEqual({ ...initialState, configs: { city: 'hcm' }, hiddenOnboarding: true, paymentMethod: 'SAVED', paymentCard: card });
  // Empty records count as absent, so `{}` for the card becomes null again.
  expect(fromPersist({ configs: {}, paymentCard: {} as SavedCard, remoteConfigs: {} })).toEqual(initialState);
});
