import { expect, test, vi } from 'vitest';
import { holdAnswer } from '@/app/holdAnswer';
import { startApp } from '@/app/startApp';
import { NavigationService } from '@/navigation/NavigationService';
import { fake as alerts } from '@/platform/messages/alert';
import {
  changePhone,
  confirmVerificationCode,
  deleteAccount,
  getMe,
  getMyStatus,
  refreshToken,
  requestOtp,
  setMe,
  setOtp,
  setPhoneNumber,
  startPhoneNumberChecking,
  updateInformationSharingSettings,
  updateUser,
  verifyEmail,
  verifyOtp,
} from '@/store/account/actions';
import { selectIsLoggedIn, selectOngoingOrderCount, selectUser } from '@/store/account/auth';
import { addUserAddress, deleteUserAddress } from '@/store/address/actions';
import { chooseSharing } from '@/store/profile/actions';
import { selectPhoneError } from '@/store/profile/editProfileScreen';
import { selectSharingChoices } from '@/store/profile/sharing';
import { account } from '../../../service/account/account';
import { network } from '../../../service/desk';
import { getOngoingOrders } from '../../../service/order/order';
import { outbox } from '../../../service/outside/outbox';

const findLan = () => account.state.users.get('lan');

async function startPhoneChange() {
  const app = await startApp({ as: 'lan' });
  app.dispatch(setPhoneNumber('0912345678'));
  app.dispatch(startPhoneNumberChecking('ChangePhone'));
  await app.next(requestOtp.success);
  const confirm = async () => {
    app.dispatch(setOtp(outbox.state.messages[0]?.code ?? ''));
    app.dispatch(confirmVerificationCode());
    await app.next(verifyOtp.success);
  };
  return { app, confirm };
}

test('a new phone number counts once the service has it', async () => {
  const { app, confirm } = await startPhoneChange();
  await confirm();
  await app.next(updateUser.success);
  expect((await app.next(changePhone.success)).payload).toBe('0912345678');
  expect(findLan()?.phone).toBe('+84912345678');
  expect(app.moves.at(-1)).toMatchObject({ type: 'NAVIGATE', payload: { name: 'EditProfile' } });
});

test('a new phone number that can’t be saved is not shown as saved', async () => {
  const { app, confirm } = await startPhoneChange();
  Object.assign(network.state, { failure: '500', failingPath: 'users/lan' });
  await confirm();
  await app.next(changePhone.failure);
  expect(selectUser(app.getState())?.phone).toBe('+84901234567');
});

test('a phone number that is taken meanwhile is explained once, under its row', async () => {
  const { app, confirm } = await startPhoneChange();
  Object.assign(account.state.users.get('minh') ?? {}, { phone: '+84912345678' });
  app.arriveAt('EditProfile');
  await confirm();
  await app.next(changePhone.failure);
  expect(selectPhoneError(app.getState())).toBe('This phone number is already in use.');
  expect(alerts.shown).toEqual([]);
});

test('saving a name leaves a phone number alone that waits for its code', async () => {
  const { app } = await startPhoneChange();
  app.dispatch(updateUser.request({ name: 'Lan Nguyễn' }));
  await app.next(updateUser.success);
  expect(findLan()).toMatchObject({ name: 'Lan Nguyễn', phone: '+84901234567' });
});

test('a form closes when it is saved, also below what a link has opened meanwhile', async () => {
  const app = await startApp({ as: 'lan' });
  const open = vi.spyOn(NavigationService, 'getOpenRoutes').mockReturnValue([{ name: 'EditProfile' }, { name: 'Email', key: 'form' }]);
  const remove = vi.spyOn(NavigationService, 'remove');
  const release = holdAnswer('/users/lan');
  app.dispatch(updateUser.request({ email: 'lan@example.com' }));
  await app.settle();
  open.mockReturnValue([{ name: 'EditProfile' }, { name: 'Email', key: 'form' }, { name: 'Merchant', key: 'shop' }]);
  expect(remove).not.toHaveBeenCalled();
  release();
  await app.next(updateUser.success);
  expect(remove.mock.calls).toEqual([['form']]);
  expect(app.moves).toEqual([]);
});

test('the service hears of the phone’s settings once, and what changes meanwhile stays', async () => {
  const app = await startApp({ as: 'lan' });
  network.state.delay = 1000;
  app.dispatch(getMe.request());
  await app.skip(1000);
  const user = selectUser(app.getState());
  expect(user).not.toBeNull();
  app.dispatch(updateUser.success({ ...user, id: 'lan', savedAddresses: [] }, {}));
  await app.skip(1000);
  await app.skip(1000);
  expect(selectUser(app.getState())).toMatchObject({ savedAddresses: [], settings: { language: 'en', advertisingId: 'advertising-1' } });
  expect(findLan()?.settings).toMatchObject({ language: 'en', appsFlyerId: 'phone-1' });
  expect(app.countRequests('/settings')).toBe(1);
});

test('what is saved while the customer’s record is being read stays', async () => {
  const app = await startApp({ as: 'lan' });
  await app.settle();
  const getAddresses = () => selectUser(app.getState())?.savedAddresses?.map(({ name }) => name);
  const address = { address: '12 Lê Lợi', lat: 10.77, lng: 106.7 };

  const release = holdAnswer('/users/lan');
  app.dispatch(getMe.request());
  await app.settle();
  app.dispatch(addUserAddress.request({ title: 'Gym', ...address }));
  await app.next(addUserAddress.success);
  release();
  await app.next(getMe.success);
  expect(getAddresses()).toEqual(['Home', 'Work', 'Gym']);

  // This time the record knows of the new address before its own answer comes.
  const releaseAddress = holdAnswer('/addresses');
  app.dispatch(addUserAddress.request({ title: 'School', ...address }));
  await app.settle();
  app.dispatch(getMe.request());
  await app.next(getMe.success);
  releaseAddress();
  await app.next(addUserAddress.success);
  expect(getAddresses()).toEqual(['Home', 'Work', 'Gym', 'School']);

  const releaseName = holdAnswer('/users/lan');
  app.dispatch(updateUser.request({ name: 'Lan Nguyễn' }));
  await app.settle();
  app.dispatch(deleteUserAddress.request('lan-work'));
  await app.next(deleteUserAddress.success);
  releaseName();
  await app.next(updateUser.success);
  expect(getAddresses()).toEqual(['Home', 'Gym', 'School']);
});

test('a choice of what may be shared changes that choice alone', async () => {
  const app = await startApp({ as: 'lan' });
  app.dispatch(updateInformationSharingSettings.request({ 'pho-hai-ba': false }));
  await app.next(setMe);
  await app.settle();
  const expected = { 'pho-hai-ba': { value: false, en: 'Phở Hai Bà' }, 'com-tam-co-ut': { value: false } };
  expect(findLan()?.settings?.infoSharing).toMatchObject(expected);
  expect(selectUser(app.getState())?.settings?.infoSharing).toMatchObject(expected);
});

test('switches that turn while others are being saved are saved as well', async () => {
  const app = await startApp({ as: 'lan' });
  await app.settle();
  const choose = (purpose: string, value: boolean) => {
    app.dispatch(chooseSharing({ [purpose]: value }));
    app.dispatch(updateInformationSharingSettings.request(selectSharingChoices(app.getState())));
  };
  network.state.delay = 1000;
  choose('pho-hai-ba', false);
  choose('com-tam-co-ut', true);
  for (let second = 0; second < 3; second += 1) await app.skip(1000);
  expect(findLan()?.settings?.infoSharing).toMatchObject({ 'pho-hai-ba': { value: false }, 'com-tam-co-ut': { value: true } });
  expect(selectSharingChoices(app.getState())).toEqual({});

  Object.assign(network.state, { delay: 0, isOffline: true });
  choose('pho-hai-ba', true);
  await app.next(updateInformationSharingSettings.failure);
  // The switch shows again what is stored.
  expect(selectSharingChoices(app.getState())).toEqual({});
});

test('a switch isn’t turned back by the phone’s settings, which are saved at the same time', async () => {
  const app = await startApp({ as: 'lan' });
  await app.settle();
  const choose = (purpose: string, value: boolean) => {
    app.dispatch(chooseSharing({ [purpose]: value }));
    app.dispatch(updateInformationSharingSettings.request(selectSharingChoices(app.getState())));
  };
  const releaseFirst = holdAnswer('/settings');
  choose('pho-hai-ba', false);
  choose('com-tam-co-ut', true);
  await app.settle();
  const releaseSecond = holdAnswer('/settings');
  releaseFirst();
  await app.settle();
  releaseSecond();
  await app.settle();
  expect(findLan()?.settings).toMatchObject({ language: 'en', infoSharing: { 'pho-hai-ba': { value: false }, 'com-tam-co-ut': { value: true } } });
});

test.each(['', '<html>Welcome to our hotel</html>', '{"id":"minh"}'])('%j in place of the customer’s record signs nobody out', async (answer) => {
  const app = await startApp({ as: 'lan' });
  await app.settle();
  const user = selectUser(app.getState());
  globalThis.fetch = async () => new Response(answer);
  app.dispatch(getMe.request());
  await app.next(getMe.failure);
  expect(alerts.shown).toEqual([]);
  app.dispatch(updateUser.request({ name: 'Lan Nguyễn' }));
  await app.next(updateUser.failure);
  expect(alerts.shown).toEqual([{ message: 'Uh-oh! Something went wrong!' }]);
  app.dispatch(refreshToken());
  await app.settle();
  expect(selectIsLoggedIn(app.getState())).toBe(true);
  expect(selectUser(app.getState())).toBe(user);
});

test('the form that a sender of parcels wants is kept', async () => {
  const app = await startApp({ as: 'lan' });
  app.dispatch(updateUser.request({ formRequestType: 'BUSINESS' }));
  const { payload } = await app.next(updateUser.success);
  expect(payload.supportedServices?.express).toMatchObject({ enabled: true, formRequestType: 'BUSINESS' });
  expect(app.moves).toEqual([]);
});

test('what waits for a customer is counted', async () => {
  const app = await startApp({ as: 'thao' });
  app.dispatch(getMyStatus());
  await app.settle();
  expect(selectOngoingOrderCount(app.getState())).toBe(getOngoingOrders('thao').length);
});

test('a mail to confirm an address goes out twice in a minute at most', async () => {
  const app = await startApp({ as: 'minh' });
  for (const expected of ['We’ve sent you email!', 'We’ve sent you email!', undefined]) {
    app.dispatch(verifyEmail.request());
    await app.settle();
    expect(alerts.shown.at(-1)?.title).toBe(expected);
  }
  expect(alerts.shown.at(-1)?.message).toBe('Please wait for a moment!');
  expect(outbox.state.messages).toHaveLength(2);
});

test('a deleted account is left at once', async () => {
  const app = await startApp({ as: 'lan' });
  app.dispatch(deleteAccount.request());
  await app.next(deleteAccount.success);
  expect(selectIsLoggedIn(app.getState())).toBe(false);
  // The farewell stands over a page that shows nothing of the customer.
  expect(JSON.stringify(app.moves.at(-1))).toMatch(/"MyPage".*"MyPage".*"DeleteAccountCompleteScreen"/);
  expect(JSON.stringify(app.moves.at(-1))).not.toContain('EditProfile');
  expect(account.state.sessions.size).toBe(0);
});
