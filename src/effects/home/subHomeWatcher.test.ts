import { expect, test } from 'vitest';
import { startApp } from '@/app/startApp.node';
import { updateAddress } from '@/store/app/actions';
import { getMoreSubHome, getSubHome, updateSubHomeSections } from '@/store/home/actions';
import { network } from '../../../service/desk';

async function openSubHome(section: string) {
  const app = await startApp();
  app.dispatch(updateAddress({ address: { lat: 10.7668822, lng: 106.7255514 }, eventType: 'search' }));
  const ask = (type = section) =>
    app.dispatch(getSubHome.request({ subHomeApiPath: `views?section=${type}`, subHomeApiMethod: 'GET', isFirst: false }));
  ask();
  await app.next(getSubHome.success);
  const getSections = () => app.getState().subHomeScreen.items;
  return { ...app, ask, getSections };
}

test('each service has a home of its own', async () => {
  const app = await openSubHome('ZRM');
  const titles = () => app.getSections().flatMap(({ header }) => header?.componentProps.title ?? []);
  expect(titles()).toEqual(expect.arrayContaining(['Greens', 'Marts near you']));
  app.ask('ZRK');
  expect(app.getSections()).toEqual([]);
  await app.next(getSubHome.success);
  expect(titles()).toEqual(expect.arrayContaining(['Rice kitchen', 'Kitchens near you']));
  app.ask('nothing');
  expect((await app.next(getSubHome.failure)).payload).toMatchObject({ status: 404 });
});

test('more places to eat follow, but never in the list of another service', async () => {
  const app = await openSubHome('Food');
  const count = app.getSections().length;
  app.dispatch(getMoreSubHome.request());
  await app.next(getMoreSubHome.success);
  expect(app.getSections()).toHaveLength(count + 10);

  network.state.delay = 500;
  app.dispatch(getMoreSubHome.request());
  app.ask('ZRM');
  expect((await app.next(getMoreSubHome.success)).payload).toBeNull();
  network.state.delay = 0;
  await app.skip(3000);
  const mart = app.getSections();
  app.dispatch(getMoreSubHome.request());
  expect((await app.next(getMoreSubHome.success)).payload).toBeNull();
  expect(app.getSections()).toEqual(mart);
});

test('a section that comes anew takes the place of the old one', async () => {
  const app = await openSubHome('ZRM');
  const [banners, ...others] = app.getSections();
  app.dispatch(updateSubHomeSections([{ ...banners, isHidden: true }, { globalId: 'unknown' }, { isHidden: true }]));
  expect(app.getSections()).toEqual([{ ...banners, isHidden: true }, ...others]);
});
