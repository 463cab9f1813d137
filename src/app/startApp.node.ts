import type { NavigationAction, NavigationState } from '@react-navigation/routers';
import type { Action, Middleware } from '@reduxjs/toolkit';
import { onTestFinished, vi } from 'vitest';
import { connectDevice } from '@/app/connectDevice';
import { joinAllAreas } from '@/app/joinAllAreas';
import { restorePhone } from '@/app/restorePhone';
import { createStore } from '@/app/store';
import { setLanguage } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import type { RouteName } from '@/navigation/routes';
import { apiHostConfig } from '@/platform/apiHost';
import { build } from '@/platform/build';
import { getCredentialsSuccess } from '@/store/account/actions';
import { openSession } from '../../service/account/account';
import { getSleepingCount } from '../../service/clock';
import { network, resetService } from '../../service/desk';
import { createServer } from '../../service/server';

type Options = {
  /** The id of the customer who is signed in; a guest when left out. */
  readonly as?: string;
  /** The time on the phone and at the service when the test begins. */
  readonly at?: string;
};

type Type<Taken extends Action> = { readonly type: string; readonly match?: (action: Action) => action is Taken };

const realSetTimeout = globalThis.setTimeout;
const realFetch = globalThis.fetch;
const nextTurn = () => new Promise(setImmediate);

/** A failure is told with its reason, such as an address that the service doesn't have. */
const toLine = ({ type, ...action }: Action) =>
  type.endsWith('_FAILURE') && 'payload' in action ? `${type}: ${JSON.stringify(action.payload)}` : type;

/**
 * The whole app below its views, against the real local service: store, watchers and services.
 * Time stands still unless the test skips it, for the app and the service alike.
 */
export async function startApp({ as: userId, at = '2026-12-22T04:00:00Z' }: Options = {}) {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval', 'Date'], now: new Date(at) });
  resetService();
  restorePhone();

  const server = await createServer();
  build.apiUrl = await server.listen({ port: 0, host: '127.0.0.1' });
  apiHostConfig.host = build.apiUrl;
  let openRequests = 0;
  globalThis.fetch = async (...request) => {
    openRequests += 1;
    try {
      const answer = await realFetch(...request);
      const body = await answer.arrayBuffer();
      const headers = new Headers(answer.headers);
      headers.set('Date', new Date().toUTCString());
      return new Response(body.byteLength > 0 ? body : null, { status: answer.status, headers });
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

  /** Replaces the navigators: records what they were asked to do. The test decides which screen is open. */
  const moves: NavigationAction[] = [];
  let screen: { readonly key?: string; readonly name: string; readonly params?: object } = { name: 'Entry' };
  NavigationService.setTopLevelNavigator({
    isReady: () => true,
    canGoBack: () => false,
    dispatch: (move) => void moves.push(move),
    getRootState: () => ({ routes: [screen] }) as unknown as NavigationState,
    getCurrentRoute: () => screen,
  });
  function arriveAt(name: RouteName, params?: object) {
    screen = { key: name, name, params };
    NavigationService.onNavigationStateChange();
  }

  async function createWhole() {
    const created = await createStore([observer]);
    await joinAllAreas(created);
    return created;
  }

  await setLanguage('en');
  let store = await createWhole();

  onTestFinished(async () => {
    stop();
    // Timers and delayed answers that are still waiting end with their test.
    if (vi.isFakeTimers()) await vi.runOnlyPendingTimersAsync();
    globalThis.fetch = realFetch;
    vi.useRealTimers();
    await server.close();
  });

  /** Waits until every request has ended, except those that the service delays on purpose. */
  async function settle() {
    for (let quietTurns = 0; quietTurns < 5; ) {
      await nextTurn();
      quietTurns = openRequests > getSleepingCount() ? 0 : quietTurns + 1;
    }
  }

  /** Waits for the next action of this type after the last one that was awaited. */
  async function next<Taken extends Action>(type: Type<Taken>): Promise<Taken> {
    const deadline = new Promise<never>((_, reject) => {
      realSetTimeout(() => reject(new Error(`No ${type.type}. There were:\n${actions.map(toLine).join('\n')}`)), 20_000).unref();
    });
    // The time limit can run out after the action has come, which must not count as an unhandled error.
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

  /** Waits for open requests, then moves the clock. */
  async function skip(milliseconds: number) {
    await settle();
    await vi.advanceTimersByTimeAsync(milliseconds);
    await settle();
  }

  /** What the root view does once it is drawn: starts the launch and listens to the phone. */
  let disconnect = () => {};
  async function launch() {
    disconnect = connectDevice(store);
    await settle();
  }

  function stop() {
    disconnect();
    store.stop();
  }

  /** Closes the app as the phone would, and starts it again with the stored data. */
  async function restart() {
    await settle();
    stop();
    store = await createWhole();
  }

  /** How many requests went to addresses that end like this. */
  const countRequests = (end: string) => network.state.log.filter(({ path }) => path.endsWith(end)).length;

  const dispatch = (action: Action) => store.dispatch(action);
  if (userId) dispatch(getCredentialsSuccess(openSession(userId)));
  return { dispatch, getState: () => store.getState(), next, skip, settle, launch, restart, countRequests, actions, moves, arriveAt };
}
