import { combineReducers, configureStore, type Middleware, type Reducer, type ReducersMapObject, Tuple } from '@reduxjs/toolkit';
import { call, take } from 'typed-redux-saga';
import { type Area, areas } from '@/app/areas';
import * as home from '@/app/areas/home';
import { connectVendors } from '@/app/connectVendors';
import { createWatchers } from '@/app/watchers';
import { openPersistence } from '@/effects/persistence';
import { connectNavigation } from '@/navigation/connection';
import { setApiHost } from '@/platform/apiHost';
import { connectApi } from '@/services/API';
import type { AreaName, RootState } from '@/store';
import { selectUserToken } from '@/store/account/auth';
import { selectAbTestForXhrHeader } from '@/store/app/remoteConfigs';
import { showReview, showReviewFromOrderHistory } from '@/store/review/actions';

const combine = (reducers: ReducersMapObject) => combineReducers(reducers) as unknown as Reducer<RootState>;

/** Creates the store from the stored data, connects the services to it, and starts the watchers. */
export async function createStore(observers: Middleware[] = []) {
  const [persistence] = await Promise.all([openPersistence(), setApiHost()]);
  const watchers = createWatchers(Object.keys(areas).length);
  const store = configureStore({
    reducer: combine(home.reducers),
    preloadedState: persistence.restore(home.stored) as RootState,
    middleware: () => new Tuple(...observers, watchers.middleware),
    devTools: false,
  });
  connectApi({ getToken: () => selectUserToken(store.getState()), getVariants: () => selectAbTestForXhrHeader(store.getState()) });
  connectNavigation(store);
  const disconnect = connectVendors(store);
  const stopPersisting = persistence.follow(store);
  watchers.run(home.watchers);

  let reducers: ReducersMapObject = home.reducers;
  const arrivals = new Map<AreaName, Promise<void>>();

  async function bring(name: AreaName) {
    const area: Area = await areas[name]();
    const restored = persistence.restore(area.stored ?? {}) as RootState | undefined;
    let arriving: object | undefined = watchers.getPast().reduce(combine(area.reducers), restored);
    reducers = { ...reducers, ...area.reducers };
    const reduce = combine(reducers);
    store.replaceReducer((state, action) => {
      const whole = arriving ? ({ ...state, ...arriving } as RootState) : state;
      arriving = undefined;
      return reduce(whole, action);
    });
    await watchers.join(area.watchers);
  }

  function join(name: AreaName) {
    const arrival = arrivals.get(name) ?? bring(name);
    arrivals.set(name, arrival);
    arrival.catch(() => arrivals.delete(name));
    return arrival;
  }

  /** Ratings open by themselves, so their area comes at once: later they would disturb what the customer has begun. */
  watchers.run([
    function* bringRatings() {
      yield* take([showReview.type, showReviewFromOrderHistory.type]);
      yield* call(() => join('review'));
    },
  ]);

  return {
    ...store,
    /** Loads the slices and watchers of an area, once. Its screens wait for that. */
    join,
    stop() {
      disconnect();
      stopPersisting();
      watchers.stop();
    },
  };
}
