import { expect, test } from 'vitest';
import { startApp } from '@/app/startApp';
import { generateReferralLink } from '@/platform/vendors/attribution';
import { fake as vendorEvents } from '@/platform/vendors/vendorEvents';
import {
  confirmVerificationCode,
  editEmail,
  editName,
  editPassword,
  setOtp,
  setPhoneNumber,
  signup,
  startPhoneNumberChecking,
} from '@/store/account/actions';
import { referral } from '../../../service/account/referral';
import { network } from '../../../service/desk';
import { outbox } from '../../../service/outside/outbox';

/** A friend has followed Lan's link, starts the app for the first time, and has filled in everything. */
async function startAsFriend(trouble: Partial<typeof network.state>) {
  const app = await startApp();
  const link = await generateReferralLink({ channel: 'referral', userParams: { referralUserId: 'lan' } });
  await fetch(link, { redirect: 'manual' });
  Object.assign(network.state, trouble);
  await app.launch();
  app.arriveAt('PhoneNumber');
  app.dispatch(setPhoneNumber('0912345678'));
  app.dispatch(startPhoneNumberChecking('Login'));
  await app.settle();
  app.dispatch(setOtp(outbox.state.messages[0]?.code ?? ''));
  app.dispatch(confirmVerificationCode());
  await app.settle();
  app.dispatch(editName('Hoàng Gia Bảo'));
  app.dispatch(editPassword('caolau99'));
  app.dispatch(editEmail('bao@example.com'));
  return app;
}

const openedInvitations = ({ moves }: Awaited<ReturnType<typeof startApp>>) =>
  moves.filter(({ payload }) => (payload as { name?: string } | undefined)?.name === 'Referral');

test.each([
  ['comes at once', {}],
  ['comes late', { delay: 8000, failingPath: 'vendors/attribution' }],
  ['is lost at first', { isOffline: true, failingPath: 'vendors/attribution' }],
  ['is lost with all other values at first', { isOffline: true, failingPath: 'vendors/' }],
])('a friend signs up by an invitation, of which the news %s', async (_, trouble) => {
  const app = await startAsFriend(trouble);
  network.state.isOffline = false;
  app.dispatch(signup.request());
  await app.skip(20_000);
  await app.next(signup.success);
  await app.skip(500);
  expect(referral.state.invitations).toMatchObject([{ inviterId: 'lan' }]);
  expect(openedInvitations(app)).toEqual([]);
});

test('a sign-up goes on when nothing is heard of an invitation', async () => {
  const app = await startAsFriend({ delay: 100_000, failingPath: 'vendors/attribution' });
  app.dispatch(signup.request());
  await app.skip(10_000);
  await app.next(signup.success);
  await app.skip(100_000);
  expect(openedInvitations(app)).toEqual([]);
});

test('a customer who follows an invitation hears that it is for new ones', async () => {
  const app = await startApp({ as: 'lan' });
  await app.launch();
  vendorEvents.tell('attributionLink', { isDeferred: false, data: { referralUserId: 'minh' } });
  await app.skip(500);
  expect(openedInvitations(app)).toMatchObject([{ payload: { params: { referralUserId: 'minh' } } }]);
});
