import { configureStore, type Middleware, type StoreEnhancer } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { getApi } from '#core/api';
import type { APIConfig } from '#core/api/config';
import { persist, restoring, type PersistConfig } from './persist';
import { resumable, resumed } from './resume';
import { rootReducer } from './rootReducer';
import { rootSaga } from './rootSaga';
import type { DeviceServices } from './saga';

export interface StoreOptions extends DeviceServices {
  APIConfig: APIConfig;
  /** Without it nothing is restored, written or removed. */
  config?: PersistConfig;
  otherMiddlewares?: Middleware[];
  enhancers?: StoreEnhancer[];
  currentLocale?: string;
}

export function initStore(options: StoreOptions) {
  const { APIConfig, config, otherMiddlewares = [], enhancers = [], currentLocale } = options;
  getApi(APIConfig);

  const { removeCookies, reportBug } = options;
  const workers = createSagaMiddleware({ context: { removeCookies, reportBug } });
  const store = configureStore({
    reducer: resumable(restoring(rootReducer)),
    preloadedState: { locale: { currentLocale } },
    middleware: standard =>
      standard({ serializableCheck: false, immutableCheck: { warnAfter: 150 } }).concat(
        workers,
        ...otherMiddlewares,
      ),
    enhancers: standard => standard().concat(enhancers),
    devTools: false,
  });
  const persistor = persist(store, config);
  const task = workers.run(rootSaga);

  return {
    persistor,
    store,
    /** To be called when the app returns to the foreground. */
    resume: () => void store.dispatch(resumed()),
    /** Ends all workers and their timers. */
    stop: () => task.cancel(),
  };
}
