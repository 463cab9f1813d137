import { configureStore, type Middleware, Tuple } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { connectOutside } from '@/app/connectOutside';
import { loadState, persistStore } from '@/effects/persistence';
import { rootSaga } from '@/effects/rootSaga';
import { connectNavigation } from '@/navigation/connection';
import { setApiHost } from '@/platform/apiHost';
import { connectApi } from '@/services/API';
import { rootReducer } from '@/store';
import { selectUserToken } from '@/store/account/auth';
import { selectAbTestForXhrHeader } from '@/store/app/remoteConfigs';

/** Makes the store out of what the last run has left, hands the services what they need of it, and starts the watchers. */
export async function createStore(observers: Middleware[] = []) {
  const [preloadedState] = await Promise.all([loadState(), setApiHost()]);
  const sagas = createSagaMiddleware();
  const store = configureStore({
    reducer: rootReducer,
    preloadedState,
    middleware: () => new Tuple(...observers, sagas),
    devTools: false,
  });
  connectApi({ getToken: () => selectUserToken(store.getState()), getVariants: () => selectAbTestForXhrHeader(store.getState()) });
  connectNavigation(store);
  const disconnect = connectOutside(store);
  const stopPersisting = persistStore(store);
  const watchers = sagas.run(rootSaga);

  return {
    ...store,
    stop() {
      disconnect();
      stopPersisting();
      watchers.cancel();
    },
  };
}
