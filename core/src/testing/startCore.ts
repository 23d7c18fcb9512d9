import type { Action, Middleware } from '@reduxjs/toolkit';
import { createStandIn, inProcess, type StandInOptions } from '@zenta/stand-in';
import { settings } from '#core/settings';
import type { CompletionResult, OnComplete, RequestAction } from '#core/store/actions';
import { initStore } from '#core/store/initStore';
import { persistConfig } from '#core/store/persistConfig';
import type { RootState } from '#core/store/state';
import { memoryStorage } from './memoryStorage';

export const API_CONFIG = {
  baseURLs: { data: '/data/api', search: '/search/api', sales: '/sales/api', card: '/card/api' },
  credentials: {
    main: { username: settings.API_USER_NAME, password: settings.API_PASSWORD },
    card: { username: settings.CARD_API_USER_NAME, password: settings.CARD_API_PASSWORD },
  },
};

type Options = StandInOptions & { now?: string; locale?: string; otherMiddlewares?: Middleware[] };

let stopWorkers: (() => void) | undefined;
const bugs: Error[] = [];

afterEach(() => {
  stopWorkers?.();
  jest.useRealTimers();

  // A bug in a worker fails the test, even one that expected its request to fail.
  const [bug] = bugs.splice(0);
  if (bug) throw bug;
});

/** Flushes all pending work that does not wait for a timer. */
const settle = () => new Promise<void>(resolve => setImmediate(resolve));

/** The real store against the stand-in, in one process, with fake timers. */
export function startCore({
  now = '2026-05-04T08:00:00+02:00',
  locale = 'fr-FR',
  otherMiddlewares,
  ...options
}: Options = {}) {
  jest.useFakeTimers({
    now: new Date(now),
    doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'],
  });
  const standIn = createStandIn({ latencyMs: 0, ...options });
  const device = inProcess(standIn);
  const storage = memoryStorage();
  const removeCookies = jest.fn(async () => device.clearCookies());
  globalThis.fetch = device;

  function launch(config?: ReturnType<typeof persistConfig>) {
    stopWorkers?.();
    const launched = initStore({
      APIConfig: API_CONFIG,
      config,
      currentLocale: locale,
      otherMiddlewares,
      removeCookies,
      reportBug: bug => bugs.push(bug),
    });
    stopWorkers = launched.stop;
    return launched;
  }
  const config = persistConfig(storage, { save: value => value, restore: value => value });
  let app = launch(config);

  return {
    standIn,
    /** The device's connection, with its cookies. */
    device,
    removeCookies,
    storage,
    settle,
    dispatch: (action: Action) => void app.store.dispatch(action),
    select: <Value>(selector: (state: RootState) => Value) => selector(app.store.getState()),

    /** Dispatches as a screen does, and returns the result passed to its callback. */
    request: <Args extends unknown[], Data>(
      creator: (...args: [...Args, onComplete?: OnComplete<Data>]) => RequestAction<Data>,
      ...args: NoInfer<Args>
    ) =>
      new Promise<CompletionResult<Data>>(resolve => app.store.dispatch(creator(...args, resolve))),

    async pass(ms: number) {
      await settle();
      await jest.advanceTimersByTimeAsync(ms);
      await settle();
    },

    /** A cold start on the same device. */
    async restart() {
      await app.persistor.flush();
      device.clearSessionCookies();
      app = launch(config);
      await app.persistor.restored;
    },
  };
}
