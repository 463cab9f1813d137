import { expect, test } from 'vitest';
import { startApp } from '@/app/startApp';
import type { ReviewRequestMessage } from '@/model/review/reviewRequest';
import { fake as crashReports } from '@/platform/vendors/crashReports';
import { getMe } from '@/store/account/actions';
import { handleUserStateMessage } from '@/store/app/actions';
import { showReview } from '@/store/review/actions';

test('a watcher that fails is reported and starts again, while the others go on', async () => {
  const app = await startApp({ as: 'lan' });
  app.arriveAt('Home');
  app.dispatch(handleUserStateMessage(null as never));
  expect(crashReports.exceptions).toHaveLength(1);
  app.dispatch(getMe.request());
  await app.next(getMe.success);

  await app.skip(1000);
  app.arriveAt('Inbox');
  app.arriveAt('Home');
  app.dispatch(handleUserStateMessage([{ type: 'REVIEW_REQUEST_RIDER' } as ReviewRequestMessage]));
  await app.next(showReview);
});
