import { type Action, combineReducers, configureStore, type Middleware, Tuple } from '@reduxjs/toolkit';
import createSagaMiddleware, { stdChannel } from 'redux-saga';
import { connectVendors } from '@/app/connectVendors';
import { openPersistence } from '@/effects/persistence';
import { rootSaga } from '@/effects/rootSaga';
import { connectNavigation } from '@/navigation/connection';
import { setApiHost } from '@/platform/apiHost';
import { connectApi } from '@/services/API';
import { firstReducers, firstStored, type RootState } from '@/store';
import { selectUserToken } from '@/store/account/auth';
import { selectAbTestForXhrHeader } from '@/store/app/remoteConfigs';

type Reduce = (state: RootState | undefined, action: Action) => RootState;

/** Makes the store out of what the last run has left, hands the services what they need of it, and starts the watchers. */
export async function createStore(observers: Middleware[] = []) {
  const [persistence] = await Promise.all([openPersistence(), setApiHost()]);
  const sagas = createSagaMiddleware();
  const later = createLaterPart();
  const store = configureStore({
    reducer: combineReducers(firstReducers) as unknown as Reduce,
    preloadedState: persistence.restore(firstStored) as RootState,
    middleware: () => new Tuple(...observers, sagas, ...later.middleware),
    devTools: false,
  });
  connectApi({ getToken: () => selectUserToken(store.getState()), getVariants: () => selectAbTestForXhrHeader(store.getState()) });
  connectNavigation(store);
  const disconnect = connectVendors(store);
  const stopPersisting = persistence.follow(store);
  const watchers = sagas.run(rootSaga);

  let joining: Promise<void> | undefined;

  return {
    ...store,
    /** Brings the slices and watchers that the first screen doesn't need. Whoever needs them waits for it. */
    joinLater() {
      joining ??= later.join(store.replaceReducer, persistence.restore).catch((error) => {
        joining = undefined;
        throw error;
      });
      return joining;
    },
    stop() {
      disconnect();
      stopPersisting();
      watchers.cancel();
      later.stop();
    },
  };
}

type Store = { readonly replaceReducer: (reducer: Reduce) => void };
type Persistence = Awaited<ReturnType<typeof openPersistence>>;

/** The part of the store that comes after the first screen. It is told what has happened before, so that nothing is missed. */
function createLaterPart() {
  const channel = stdChannel<Action>();
  const missed: Action[] = [];
  let isJoined = false;
  let stop = () => {};
  const remember: Middleware = () => (next) => (action) => {
    if (!isJoined) missed.push(action as Action);
    return next(action);
  };
  const sagas = createSagaMiddleware({ channel: { ...channel, put: (action: Action) => isJoined && channel.put(action) } });

  async function join(replaceReducer: Store['replaceReducer'], restore: Persistence['restore']) {
    const [{ laterReducers, laterStored }, { laterSaga }] = await Promise.all([import('@/store/later'), import('@/effects/laterSaga')]);
    const reduceLater = combineReducers(laterReducers);
    const reduceAll = combineReducers({ ...firstReducers, ...laterReducers }) as unknown as Reduce;
    let arriving: object | undefined = missed.reduce(reduceLater, restore(laterStored) as ReturnType<typeof reduceLater>);
    replaceReducer((state, action) => {
      const whole = arriving ? ({ ...state, ...arriving } as RootState) : state;
      arriving = undefined;
      return reduceAll(whole, action);
    });
    // They start one after another, and hear of everything together.
    await new Promise<void>((resolve) => {
      const watchers = sagas.run(laterSaga, resolve);
      stop = () => watchers.cancel();
    });
    isJoined = true;
    for (const action of missed.splice(0)) channel.put(action);
  }

  return { middleware: [remember, sagas], join, stop: () => stop() };
}
