import { configureStore, type Middleware, Tuple } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { rootSaga } from '@/effects/rootSaga';
import { translate } from '@/i18n/translate';
import { getErrorMessage } from '@/model/errors';
import { alert } from '@/platform/alert';
import { connectApi } from '@/services/API';
import { rootReducer } from '@/store';
import { selectUserToken } from '@/store/account/auth';

/** Makes the store, hands the services what they need of it, and starts the watchers. */
export function createStore(observers: Middleware[] = []) {
  const sagas = createSagaMiddleware();
  const store = configureStore({
    reducer: rootReducer,
    middleware: () => new Tuple(...observers, sagas),
    devTools: false,
  });
  connectApi({
    getToken: () => selectUserToken(store.getState()),
    showError: (body) => void alert({ message: getErrorMessage(body) ?? translate('alert.message.error') }),
  });
  const watchers = sagas.run(rootSaga);
  return { ...store, stop: () => watchers.cancel() };
}
