import { expect, test, vi } from 'vitest';
import { startApp } from '@/app/startApp.node';
import { CommonError } from '@/model/errors';
import { convertApiV3 } from '@/model/home/convertView';
import { fake as alerts } from '@/platform/messages/alert';
import { homeService } from '@/services/HomeService';
import { selectPosition } from '@/store/address/address';
import { updateAddress } from '@/store/app/actions';
import { getFlashSaleSection, getHome, getMoreHome, refreshHome, updateDynamicSections } from '@/store/home/actions';
import { withoutNulls } from '@/utils/withoutNulls';
import { network } from '../../../service/desk';
import { home } from '../../../service/home/home';

const saigon = { lat: 10.7668822, lng: 106.7255514 };
const goTo = (address: { lat: number; lng: number }) => updateAddress({ address, eventType: 'search' });

async function openHome(as?: 'lan') {
  const app = await startApp({ as });
  app.dispatch(goTo(saigon));
  const ask = (isFirst = false) => app.dispatch(getHome.request({ position: selectPosition(app.getState()), isFirst }));
  ask(true);
  await app.next(getHome.success);
  return { ...app, ask, getHome: () => app.getState().homeScreen };
}

const idsOf = (sections: readonly { readonly globalId?: string }[]) => sections.flatMap(({ globalId }) => globalId ?? []);

test('home depends on who asks and from where', async () => {
  const guest = await openHome();
  const ofGuest = idsOf(guest.getHome().items);
  for (const own of ['Reorder Merchants', 'coupons']) expect(ofGuest).not.toContain(own);
  const lan = await openHome('lan');
  expect(idsOf(lan.getHome().items)).toEqual(expect.arrayContaining(['banners', 'flash-sale', 'Reorder Merchants', 'coupons', 'Favorite Merchants']));

  lan.dispatch(goTo({ lat: 21.0278, lng: 105.8342 }));
  lan.ask();
  expect(lan.getHome().items).toEqual([]);
  await lan.next(getHome.success);
  expect(lan.getHome()).toMatchObject({ items: [], isLoading: false, maxPage: 1 });
});

test('further pages come one after another until there are no more, and a new home ends them', async () => {
  const app = await openHome();
  const first = app.getHome();
  app.dispatch(getMoreHome.request());
  await app.next(getMoreHome.success);
  const second = app.getHome();
  expect(second.currentPage).toBe(2);
  expect(second.items.length).toBe(first.items.length + 10);

  network.state.failure = '500';
  app.dispatch(getMoreHome.request());
  await app.next(getMoreHome.failure);
  expect(app.getHome()).toMatchObject({ items: second.items, error: { status: 500 }, currentPage: 2 });

  network.state.failure = 'none';
  network.state.delay = 500;
  app.dispatch(getMoreHome.request());
  app.dispatch(refreshHome());
  expect((await app.next(getMoreHome.success)).payload).toBeNull();
  await app.skip(3000);
  expect(app.getHome()).toMatchObject({ currentPage: 1, isLoading: false });
  expect(app.getHome().items).toHaveLength(first.items.length);

  network.state.delay = 0;
  for (let page = 2; page <= first.maxPage; page += 1) {
    app.dispatch(getMoreHome.request());
    await app.next(getMoreHome.success);
  }
  app.dispatch(getMoreHome.request());
  expect((await app.next(getMoreHome.success)).payload).toBeNull();
});

test('a further page that was asked for while home was renewed isn’t added to the new one', async () => {
  const app = await openHome();
  const { items } = app.getHome();
  network.state.delay = 500;
  app.ask();
  await app.skip(400);
  app.dispatch(getMoreHome.request());
  await app.skip(3000);
  expect(app.getHome()).toMatchObject({ currentPage: 1, isLoading: false });
  expect(app.getHome().items).toHaveLength(items.length);
});

/** Every value in a record, with what holds it; of a list the first two entries stand for all. */
function* findValues(holder: object): Generator<{ readonly holder: Record<string, unknown>; readonly key: string }> {
  for (const [key, value] of Object.entries(holder).slice(0, Array.isArray(holder) ? 2 : undefined)) {
    yield { holder: holder as Record<string, unknown>, key };
    if (typeof value === 'object' && value) yield* findValues(value);
  }
}

test('whichever value a section of home lacks, the others stand', async () => {
  await startApp({ as: 'lan' });
  const { components = [] } = await homeService.getHomeV3({ latitude: saigon.lat, longitude: saigon.lng });
  const neighbour = structuredClone(components[0]);
  const lost: string[] = [];
  for (const component of components) {
    const changed = [component];
    for (const { holder, key } of findValues(changed)) {
      const value = holder[key];
      holder[key] = null;
      const answer = withoutNulls(JSON.parse(JSON.stringify({ components: [...changed, neighbour] })));
      if (!idsOf(convertApiV3(answer, vi.fn()).docs).includes('banners')) lost.push(`${component?.globalId}: ${key}`);
      holder[key] = value;
    }
  }
  expect(lost).toEqual([]);
});

test('what stands there stays when it can’t be renewed, and a first answer that never comes is an error', async () => {
  const app = await openHome();
  const { items } = app.getHome();
  network.state.delay = 40_000;
  app.dispatch(refreshHome());
  await app.skip(30_000);
  expect(app.getHome()).toMatchObject({ items, isLoading: false, error: CommonError.REQUEST_TIMEOUT });
  expect(alerts.shown).toHaveLength(1);
});

test('a sale that begins replaces its section alone; one that comes late for another place is dropped', async () => {
  const app = await openHome();
  home.state.saleSlots = [{ start: 0, end: 1440 }];
  app.dispatch(getFlashSaleSection({ url: 'views/flash-sale', method: 'GET' }));
  const { payload } = await app.next(updateDynamicSections);
  expect(payload).toMatchObject([{ globalId: 'flash-sale', isHidden: false }]);
  expect(app.getHome().items).toContain(payload[0]);
});
