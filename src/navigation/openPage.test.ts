import { expect, test } from 'vitest';
import { startApp } from '@/app/startApp';
import { openPage } from '@/navigation/openPage';
import { handleHomeLanding } from '@/store/home/actions';

test('the page of an event opens in the app, and a link of the app’s own leads where it says', async () => {
  const app = await startApp({ as: 'lan' });
  await app.launch();
  app.dispatch(handleHomeLanding());
  await app.skip(1000);
  const open = async (address: string) => {
    const before = app.moves.length;
    openPage(address);
    await app.settle();
    return app.moves.slice(before).map(({ payload }) => payload);
  };
  expect(await open('https://zorbin.example/lunch')).toMatchObject([{ name: 'WebView', params: { uri: 'https://zorbin.example/lunch' } }]);
  expect(await open('zorbin://couponbox')).toMatchObject([{ name: 'CouponBox' }]);
  for (const unsafe of ['javascript:alert(1)', 'data:text/html,hi']) expect(await open(unsafe)).toEqual([]);
});
