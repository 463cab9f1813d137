import { expect, test } from 'vitest';
import { startApp } from '@/app/startApp';
import { fake as vendors } from '@/platform/vendors/callVendor';
import { logoutSuccess } from '@/store/account/actions';
import { contentCardViewed, getContentCards, setAdBannerCards } from '@/store/app/actions';
import { selectAdBannerItem } from '@/store/app/contentCard';
import { updateTopBanners } from '@/store/home/actions';

test('cards go to the inbox, to the top of home and to their screens, if they have all they need', async () => {
  const app = await startApp({ as: 'lan' });
  app.dispatch(getContentCards.request());
  const { payload: topBanners } = await app.next(updateTopBanners);
  await app.next(getContentCards.success);

  const { contentsCards, newInboxItemCount } = app.getState().contentCard;
  expect(contentsCards?.map(({ id }) => id)).toEqual(expect.arrayContaining(['welcome-coupon', 'pho-week-menu', 'new-terms']));
  expect(contentsCards?.map(({ id }) => id)).not.toContain('untitled');
  expect(contentsCards?.[0]).toMatchObject({
    id: 'welcome-coupon',
    subtypeImageUri: 'icon_inbox_promotion',
    actionButtonInfo: { actionType: 'COPY', actionCopyString: 'CHAOBAN', actionButtonString: 'Copy the code' },
  });
  expect(newInboxItemCount).toBe(contentsCards?.filter(({ viewed }) => !viewed).length);
  expect(topBanners).toMatchObject([{ id: 'pho-week', score: 0 }]);
  expect(selectAdBannerItem(app.getState(), 'home')).toMatchObject({ id: 'free-delivery', screen: 'Home', actionType: 'LINK' });

  app.dispatch(contentCardViewed('welcome-coupon'));
  expect(vendors.calls.at(-1)).toEqual({ vendor: 'braze', operation: 'logContentCardImpression', values: ['welcome-coupon'] });
  app.dispatch(getContentCards.request());
  await app.next(getContentCards.success);
  const later = app.getState().contentCard;
  expect(later.newInboxItemCount).toBe(newInboxItemCount - 1);
  expect(later.contentsCards?.[0]).toMatchObject({ id: 'welcome-coupon', viewed: true });
});

test('the inbox leaves with the customer; strangers see the banners of screens alone', async () => {
  const app = await startApp({ as: 'lan' });
  app.dispatch(getContentCards.request());
  await app.next(setAdBannerCards);
  app.dispatch(logoutSuccess());
  expect(app.getState().contentCard).toMatchObject({ contentsCards: null, newInboxItemCount: 0 });

  app.dispatch(getContentCards.request());
  const { payload: adBanners } = await app.next(setAdBannerCards);
  expect(adBanners).toHaveLength(1);
  expect(app.getState().contentCard.contentsCards).toEqual([]);
});
