/*
 * Runs the app against the fake service with a clock that the tests move on, and checks how a
 * rider is followed. Some tests open tracking sessions, others poll for the rider's location, and
 * the last three check the plain functions that read answers and turn the rider. Orders and
 * parcels are first brought to the wanted state, then actions are dispatched and the store,
 * request counts, alerts and screen moves are compared. Dispatching comes before waiting for the
 * resulting action, and time passes only through skips.
 */
import { expect, test } from 'vitest';
import { startApp } from '@/app/startApp.node';
import { CommonError } from '@/model/errors';
import { makeSessionData, readFeedMessage, TookanJobType, turnTo } from '@/model/order/tracking';
import { fake as alerts } from '@/platform/messages/alert';
import { changeNetworkState } from '@/store/app/actions';
import { getOrder } from '@/store/order/actions';
import { selectOrderTrackingScreen } from '@/store/order/orderTrackingScreen';
import {
  bookingPolling,
  getTrackingSession,
  locatingFailed,
  orderPolling,
  refreshOrderTracking,
  resetOrderTracking,
} from '@/store/order/trackingActions';
import { network } from '../../../service/desk';
import { addBooking } from '../../../service/express/express';
import { takeStep } from '../../../service/express/expressSteps';
import { addOrder, findOrder } from '../../../service/order/order';
import { getNextTime } from '../../../service/order/orderSteps';
import { getReport } from '../../../service/order/tracking';
import { sketchBooking } from '../../../service/seed/bookings';
import { type Kind, kinds, sketchOrder } from '../../../service/seed/orders';

type App = Awaited<ReturnType<typeof startApp>>;

/** An order that has come so far, as the app reads it. */
async function order(app: App, status: string, kind: Kind = 'cooked later') {
  const { id } = addOrder(sketchOrder('lan', kinds[kind]));
  // Each round moves the clock to the order's next step. The status must be one that this kind of
  // order passes through, or the loop has no end.
  while (findOrder(id)?.status !== status) await goOn(app, id);
  app.dispatch(getOrder.request({ orderId: id }));
  return (await app.next(getOrder.success)).payload;
}

/** One that its rider has just picked up. */
function sendParcel() {
  const parcel = addBooking(sketchBooking('lan'));
  // Steps are taken directly on the booking, so unlike an order the parcel gets here without the
  // app's clock moving.
  while (parcel.status !== 'PICKED') takeStep(parcel);
  return parcel.id;
}

/**
 * Skips just the time left: a step due 5 seconds from now gives a skip of 5000. An unknown id
 * fails the test at once.
 */
const goOn = (app: App, id: string) => app.skip((getNextTime(findOrder(id) ?? expect.fail()) ?? 0) - Date.now());

test('the rider of another customer’s order can’t be followed', async () => {
  const app = await startApp({ as: 'lan' });
  const [own, other] = [await order(app, 'PICKED'), await order(app, 'PICKED')];
  // The request keeps the id of the first order but carries the job of the second, so the pair
  // doesn't match. The refusal has to come through as a failure, neither retried nor hidden by
  // loading the order again.
  app.dispatch(getTrackingSession.request({ ...own, deliveryJobId: other.deliveryJobId }));
  expect((await app.next(getTrackingSession.failure)).payload).toMatchObject({ status: 403 });
});

test('a rider is followed to the merchant, then to the door, and the map hears the end', async () => {
  const app = await startApp({ as: 'lan' });
  const held = await order(app, 'ASSIGNED');
  app.dispatch(getTrackingSession.request(held));
  const toMerchant = (await app.next(getTrackingSession.success)).payload;
  expect(toMerchant.jobType).toBe(TookanJobType.PICK_UP);
  const first = readFeedMessage(JSON.stringify([getReport(toMerchant.sessionId).message]));
  // Two reports of one session, three seconds apart, must differ, which shows that the rider
  // moves.
  await app.skip(3000);
  expect(readFeedMessage(JSON.stringify([getReport(toMerchant.sessionId).message]))).not.toEqual(first);

  await goOn(app, held.id);
  expect(getReport(toMerchant.sessionId)).toEqual({ message: { resp_obj: [{ job_status: 2, job_type: 0 }] }, isLast: true });
  // The map still knows the order as it was.
  app.dispatch(getTrackingSession.request(held));
  // The held order still reads ASSIGNED, so its pickup job is asked for first. The saga itself has
  // to find out that this job is over and come back with the delivery job.
  const toDoor = (await app.next(getTrackingSession.success)).payload;
  expect(toDoor.jobType).toBe(TookanJobType.DELIVERY);

  await goOn(app, held.id);
  expect(getReport(toDoor.sessionId)).toEqual({ message: { resp_obj: [{ job_status: 2, job_type: 1 }] }, isLast: true });
  // The held copy would still pass as under way. Only the reload that a refresh makes shows the
  // delivery, and the refusal then ends the retries.
  app.dispatch(refreshOrderTracking.request(held));
  expect((await app.next(refreshOrderTracking.failure)).payload).toMatchObject({ code: 'DELIVERED' });
});

test('what was asked for a map that is closed reaches no other one', async () => {
  const app = await startApp({ as: 'lan' });
  const held = await order(app, 'PICKED');
  app.dispatch(getTrackingSession.request(held));
  // The reset follows in the same turn, while the request is still open, so a session that arrives
  // later must not land in the state.
  app.dispatch(resetOrderTracking());
  await app.settle();
  expect(selectOrderTrackingScreen(app.getState())).toMatchObject({ isLoading: true, sessionData: null });
});

test('a rider who must be asked for is asked every 15 seconds, until the map is closed', async () => {
  const app = await startApp({ as: 'lan' });
  const { id } = await order(app, 'PICKED', 'parent firm’s couriers');
  const count = () => app.countRequests('/rider-location');
  app.dispatch(orderPolling.start(id));
  await app.skip(16_000);
  // One request at the start and one after 15 seconds.
  expect(count()).toBe(2);
  // The first refresh is served at once, although the last poll was only a second ago.
  app.dispatch(orderPolling.refresh(id));
  await app.settle();
  expect(count()).toBe(3);
  // This one waits for its time, and ends with the map.
  app.dispatch(orderPolling.refresh(id));
  app.dispatch(orderPolling.stop());
  app.dispatch(orderPolling.reset());
  // Long enough for two more polls and for the waiting refresh, had any of them outlived the stop.
  await app.skip(40_000);
  expect(count()).toBe(3);
  expect(selectOrderTrackingScreen(app.getState()).data).toBeNull();
});

test('a refresh too soon after another waits, and the end of the way closes the map', async () => {
  const app = await startApp({ as: 'lan' });
  const { id } = await order(app, 'PICKED', 'parent firm’s couriers');
  app.arriveAt('OrderTracking');
  app.dispatch(orderPolling.start(id));
  for (const pause of [3000, 3000]) {
    app.dispatch(orderPolling.refresh(id));
    await app.skip(pause);
  }
  // The start and the first refresh make two requests. The second refresh, sent after 3 seconds,
  // is still waiting at 6.
  expect(app.countRequests('/rider-location')).toBe(2);
  await app.skip(4000);
  // At 10 seconds the waiting refresh has gone out. The regular poll isn't due before 15, so the
  // third request can't be that one.
  expect(app.countRequests('/rider-location')).toBe(3);

  await app.skip(60_000);
  expect(alerts.shown.at(-1)?.message).toBe('Your order is finished');
  expect(app.moves).toMatchObject([{ type: 'POP', source: 'OrderTracking' }]);
  const asked = app.countRequests('/rider-location');
  // Four polling intervals pass without a request once the rider has arrived.
  await app.skip(60_000);
  expect(app.countRequests('/rider-location')).toBe(asked);
});

// Orders and parcels have their own actions and screens but must behave alike, so one scenario
// runs for both.
test.each([
  {
    name: 'an order',
    map: 'OrderTracking',
    polling: orderPolling,
    send: async (app: App) => (await order(app, 'PICKED', 'parent firm’s couriers')).id,
  },
  { name: 'a parcel', map: 'ExpressBookingTrackingScreen', polling: bookingPolling, send: async () => sendParcel() },
] as const)('lost lines and faults lose no rider of $name: only its arrival ends the way', async ({ map, polling, send }) => {
  const app = await startApp({ as: 'lan' });
  app.arriveAt(map);
  const id = await send(app);
  const getMap = () => selectOrderTrackingScreen(app.getState());
  Object.assign(network.state, { failure: '500', failingPath: 'rider-location' });
  app.dispatch(polling.start(id));
  await app.settle();
  // A fault ends the loading state and is kept as an error, while polling goes on and finds the
  // rider 15 seconds later.
  expect(getMap()).toMatchObject({ isLoading: false, data: null, locateError: { status: 500 } });
  network.state.failure = 'none';
  await app.skip(15_000);
  const { data } = getMap();
  expect(data).not.toBeNull();

  network.state.isOffline = true;
  await app.skip(15_000);
  // A poll that fails in the background stays silent. Only the refresh that follows may alert, and
  // the last known place stays on the map.
  expect(alerts.shown).toEqual([]);
  app.dispatch(polling.refresh(id));
  await app.settle();
  expect(alerts.shown).toHaveLength(1);
  expect(getMap()).toMatchObject({ isRefresh: false, data });

  network.state.isOffline = false;
  await app.skip(180_000);
  // The first alert belongs to the failed refresh, so it is left out here.
  expect(alerts.shown.slice(1)).toMatchObject([{ message: 'Your order is finished' }]);
  expect(app.moves).toMatchObject([{ type: 'POP', source: map }]);
});

test('a session is asked for again until there is one, or the map is closed', async () => {
  const app = await startApp({ as: 'lan' });
  const held = await order(app, 'PICKED');
  app.dispatch(changeNetworkState(false));
  app.dispatch(getTrackingSession.request(held));
  expect((await app.next(locatingFailed)).payload).toBe(CommonError.NETWORK_FAILED);
  app.dispatch(changeNetworkState(true));
  // One interval later the retry succeeds without a new request action, and the earlier error is
  // cleared.
  await app.skip(15_000);
  expect(selectOrderTrackingScreen(app.getState())).toMatchObject({ locateError: null, sessionData: { jobType: TookanJobType.DELIVERY } });

  app.dispatch(changeNetworkState(false));
  app.dispatch(refreshOrderTracking.request(held));
  await app.next(locatingFailed);
  // The saga is now in the pause between two tries, and closing the map has to end that pause too.
  // Otherwise the 30 seconds below would bring another request.
  app.dispatch(resetOrderTracking());
  app.dispatch(changeNetworkState(true));
  const asked = app.countRequests('/tracking-session');
  await app.skip(30_000);
  expect(app.countRequests('/tracking-session')).toBe(asked);
});

test('a session needs a rider on the map', () => {
  const answer = (job: object | undefined) => ({ data: { session_id: 'a', jobs_data: { jobs: job ? [job] : [] } } });
  // Numbers sent as text are converted: '10.77' becomes 10.77 and '1' becomes 1.
  expect(makeSessionData(answer({ fleet_latitude: '10.77', fleet_longitude: 106.7, job_type: '1' }))).toEqual({
    sessionId: 'a',
    riderLocation: { latitude: 10.77, longitude: 106.7 },
    jobType: 1,
  });
  expect(makeSessionData(answer({ fleet_latitude: '', job_type: 1 }))).toBeUndefined();
  // A latitude ends at 90, so 1077 counts as no place and there is no session.
  expect(makeSessionData(answer({ fleet_latitude: '1077', fleet_longitude: 106.7, job_type: 1 }))).toBeUndefined();
  expect(makeSessionData(answer(undefined))).toBeUndefined();
});

test('messages of the feed: places, ends, and what can’t be read', () => {
  expect(readFeedMessage('[{"location":[{"lat":10.5,"lng":106.5,"bearing":45}]}]')).toMatchObject({ kind: 'position', heading: 45 });
  // A job message without a type gets -1.
  expect(readFeedMessage('[{"resp_obj":[{"job_status":2}]}]')).toEqual({ kind: 'job', status: 2, type: -1 });
  expect(['', 'NaN', '[{}]'].map(readFeedMessage)).toEqual([undefined, undefined, undefined]);
  // The feed is stricter than the session answer: a coordinate sent as text throws, and so does
  // one out of range, such as longitude 1065 or latitude -91.
  for (const place of ['{"lat":"10.5","lng":106.5}', '{"lat":10.5,"lng":1065}', '{"lat":-91,"lng":106.5}'])
    expect(() => readFeedMessage(`[{"location":[${place}]}]`)).toThrow('Invalid message');
});

test('a rider turns the short way', () => {
  // The result may leave 0 to 360 so that the turn stays short: from 350 to 10 is 20 degrees
  // forward, giving 370, not 340 back. An exact half turn goes backwards, from 90 to -90.
  expect([turnTo(350, 10), turnTo(370, 350), turnTo(90, 270), turnTo(-10, 180)]).toEqual([370, 350, -90, -180]);
});
