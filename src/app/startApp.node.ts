import type { NavigationAction } from '@react-navigation/routers';
import type { Action, Middleware } from '@reduxjs/toolkit';
import { onTestFinished, vi } from 'vitest';
import { connectDevice } from '@/app/connectDevice';
import { createStore } from '@/app/store';
import { setLanguage } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import type { RouteName } from '@/navigation/routes';
import { fake as alerts } from '@/platform/alert';
import { apiHostConfig } from '@/platform/apiHost';
import { fake as appState } from '@/platform/appState';
import { fake as backButton } from '@/platform/backButton';
import { build } from '@/platform/build';
import { fake as dialogs } from '@/platform/dialog';
import { fake as links } from '@/platform/links';
import { fake as locale } from '@/platform/locale';
import { fake as location } from '@/platform/location';
import { fake as pageStorage } from '@/platform/pageStorage';
import { fake as permissions } from '@/platform/permissions';
import { fake as pushes } from '@/platform/push';
import { fake as runStorage } from '@/platform/runStorage';
import { fake as secureStore } from '@/platform/secureStore';
import { fake as shares } from '@/platform/share';
import { fake as sounds } from '@/platform/sound';
import { fake as splash } from '@/platform/splash';
import { fake as statusBar } from '@/platform/statusBar';
import { fake as storage } from '@/platform/storage';
import { fake as toasts } from '@/platform/toast';
import { fake as updates } from '@/platform/updates';
import { fake as vendors } from '@/platform/vendors/callVendor';
import { fake as crashReports } from '@/platform/vendors/crashReports';
import { fake as walletApps } from '@/platform/vendors/walletApps';
import { getCredentialsSuccess } from '@/store/account/actions';
import { openSession } from '../../service/account';
import { getSleepingCount } from '../../service/clock';
import { network, resetService } from '../../service/desk';
import { createServer } from '../../service/server';

type Options = {
  /** The id of the customer who is signed in; nobody when left out. */
  readonly as?: string;
  /** The time on the phone and at the service when the test begins. */
  readonly at?: string;
};

type Type<Taken extends Action> = { readonly type: string; readonly match?: (action: Action) => action is Taken };

function copy(value: unknown) {
  if (Array.isArray(value)) return [...value];
  if (value instanceof Map) return new Map(value);
  return typeof value === 'object' && value !== null ? { ...value } : value;
}
const copyFields = (record: object) => Object.fromEntries(Object.entries(record).map(([name, value]) => [name, copy(value)]));

/** What tests steer and see of the phone. Each test finds it as it was at first. */
const fakes = [
  alerts,
  appState,
  backButton,
  crashReports,
  dialogs,
  links,
  locale,
  location,
  pageStorage,
  permissions,
  pushes,
  runStorage,
  secureStore,
  shares,
  sounds,
  splash,
  statusBar,
  storage,
  toasts,
  updates,
  vendors,
  walletApps,
].map((fake) => ({ fake, start: copyFields(fake) }));

const realSetTimeout = globalThis.setTimeout;
const realFetch = globalThis.fetch;
const nextTurn = () => new Promise(setImmediate);

/**
 * The whole app below its views, against the real local service: store, watchers and services.
 * Time stands still unless the test skips it, for the app and the service alike.
 */
export async function startApp({ as: userId, at = '2026-12-22T04:00:00Z' }: Options = {}) {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval', 'Date'], now: new Date(at) });
  resetService();
  for (const { fake, start } of fakes) Object.assign(fake, copyFields(start));

  const server = await createServer();
  build.apiUrl = await server.listen({ port: 0, host: '127.0.0.1' });
  apiHostConfig.host = build.apiUrl;
  let openRequests = 0;
  // An earlier test may have ended before the answers that it had held back.
  const heldBackBefore = getSleepingCount();
  globalThis.fetch = async (...request) => {
    openRequests += 1;
    try {
      const answer = await realFetch(...request);
      const body = await answer.arrayBuffer();
      return new Response(body.byteLength > 0 ? body : null, answer);
    } finally {
      openRequests -= 1;
    }
  };

  const actions: Action[] = [];
  let seen = 0;
  let wake = () => {};
  const observer: Middleware = () => (next) => (action) => {
    actions.push(action as Action);
    const result = next(action);
    wake();
    return result;
  };

  /** Stands for the navigators: remembers what it was asked to do, and stands where the test says. */
  const moves: NavigationAction[] = [];
  let screen = { name: 'Entry' };
  NavigationService.setTopLevelNavigator({
    isReady: () => true,
    canGoBack: () => false,
    dispatch: (move) => void moves.push(move),
    getRootState: () => undefined,
    getCurrentRoute: () => screen,
  });
  function arriveAt(name: RouteName) {
    screen = { name };
    NavigationService.onNavigationStateChange();
  }

  async function createWhole() {
    const created = await createStore([observer]);
    await created.joinLater();
    return created;
  }

  await setLanguage('en');
  let store = await createWhole();

  onTestFinished(async () => {
    stop();
    globalThis.fetch = realFetch;
    vi.useRealTimers();
    await server.close();
  });

  /** Waits until every request has ended, but for those that the service holds back on purpose. */
  async function settle() {
    for (let quietTurns = 0; quietTurns < 5; ) {
      await nextTurn();
      quietTurns = openRequests > getSleepingCount() - heldBackBefore ? 0 : quietTurns + 1;
    }
  }

  /** The next action of this type since the last one awaited. */
  async function next<Taken extends Action>(type: Type<Taken>): Promise<Taken> {
    const deadline = new Promise<never>((_, reject) => {
      realSetTimeout(() => reject(new Error(`No ${type.type}. There were:\n${actions.map((action) => action.type).join('\n')}`)), 4000).unref();
    });
    // It may end when nobody waits any more.
    deadline.catch(() => undefined);
    while (true) {
      for (; seen < actions.length; seen += 1) {
        const action = actions[seen];
        if (action?.type !== type.type) continue;
        seen += 1;
        return action as Taken;
      }
      await Promise.race([deadline, new Promise<void>((resolve) => (wake = resolve))]);
    }
  }

  /** Lets open requests end, then moves the clock. */
  async function skip(milliseconds: number) {
    await settle();
    await vi.advanceTimersByTimeAsync(milliseconds);
    await settle();
  }

  /** What the root view does when it stands: the launch begins, and the phone speaks to the app. */
  let disconnect = () => {};
  async function launch() {
    disconnect = connectDevice(store);
    await settle();
  }

  function stop() {
    disconnect();
    store.stop();
  }

  /** Ends the app as the phone would, and starts it again on what it has left there. */
  async function restart() {
    await settle();
    stop();
    store = await createWhole();
  }

  /** How many requests went to addresses with this end. */
  const countRequests = (end: string) => network.state.log.filter(({ path }) => path.endsWith(end)).length;

  const dispatch = (action: Action) => store.dispatch(action);
  if (userId) dispatch(getCredentialsSuccess(openSession(userId)));
  return { dispatch, getState: () => store.getState(), next, skip, settle, launch, restart, countRequests, actions, moves, arriveAt };
}
