import { expect, test } from 'vitest';
import { startApp } from '@/app/startApp';
import { fake as vendors } from '@/platform/vendors/callVendor';
import { logoutSuccess } from '@/store/account/actions';
import { contentCardViewed, getContentCards, setAdBannerCards } from '@/store/app/actions';
import { updateTopBanners } from '@/store/home/actions';

test('cards go to the inbox, to the top of home and to their screens, if they have all they need', async () => {
  const app = await startApp({ as: 'lan' });
  app.dispatch(getContentCards());
  const { payload: topBanners } = await app.next(updateTopBanners);
  await app.next(setAdBannerCards);

  const { contentsCards, newInboxItemCount, adBannerCards } = app.getState().contentCard;
  expect(contentsCards.map(({ id }) => id)).toEqual(['welcome-coupon', 'new-terms']);
  expect(contentsCards[0]).toMatchObject({
    subtypeImageUri: 'icon_inbox_promotion',
    actionButtonInfo: { actionType: 'COPY', actionCopyString: 'CHAOBAN', actionButtonString: 'Copy the code' },
  });
  expect(newInboxItemCount).toBe(2);
  expect(topBanners).toMatchObject([{ id: 'pho-week', score: 0 }]);
  expect(adBannerCards).toMatchObject([{ id: 'free-delivery', screen: 'Home', actionType: 'LINK' }]);

  app.dispatch(contentCardViewed('welcome-coupon'));
  expect(vendors.calls.at(-1)).toEqual({ vendor: 'braze', operation: 'logContentCardImpression', values: ['welcome-coupon'] });
});

test('the inbox leaves with the customer; strangers see the banners of screens alone', async () => {
  const app = await startApp({ as: 'lan' });
  app.dispatch(getContentCards());
  await app.next(setAdBannerCards);
  app.dispatch(logoutSuccess());
  expect(app.getState().contentCard).toMatchObject({ contentsCards: [], newInboxItemCount: 0 });

  app.dispatch(getContentCards());
  const { payload: adBanners } = await app.next(setAdBannerCards);
  expect(adBanners).toHaveLength(1);
  expect(app.getState().contentCard.contentsCards).toEqual([]);
});
