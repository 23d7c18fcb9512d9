import type { Action, Reducer } from '@reduxjs/toolkit';
import { runSaga, stdChannel } from 'redux-saga';
import { getApi } from '#core/api';
import { API_CONFIG } from '#core/testing/startCore';
import type { RequestAction } from './actions';
import * as Store from './index';
import { rootReducer } from './rootReducer';
import { rootSaga } from './rootSaga';

type Creator = ((...args: unknown[]) => RequestAction<never>) & { type: string };

const reduce: Reducer = rootReducer;
const state = reduce(undefined, { type: 'start' });

const creators = Object.entries(Store).flatMap(([subject, facade]) =>
  'actions' in facade
    ? Object.entries<unknown>(facade.actions).map(([name, creator]) => ({
        name: `${subject}.${name}`,
        creator: creator as Creator,
      }))
    : [],
);

/** It calls back, or leaves something loading until a worker ends it. */
const isRequest = (creator: Creator) =>
  !!creator(() => {}).meta?.onComplete || startsLoading(creator.type);

function startsLoading(type: string) {
  try {
    return JSON.stringify(reduce(state, { type, payload: {} })).includes('"loading"');
  } catch {
    // The reducer needs a real payload.
    return false;
  }
}

/** The patterns of the actions that the workers wait for once they have started. */
function awaitedPatterns() {
  const patterns: unknown[] = [];
  const sagaMonitor = {
    effectTriggered: ({ effect }: { effect?: { payload?: { pattern?: unknown } } }) =>
      void patterns.push(effect?.payload?.pattern),
  };
  getApi(API_CONFIG);
  runSaga({ channel: stdChannel(), getState: () => state, sagaMonitor }, rootSaga);
  return patterns.flat();
}

const matches = (pattern: unknown, action: Action) =>
  typeof pattern === 'function' && !Object.hasOwn(pattern, 'toString')
    ? !!pattern(action)
    : String(pattern) === action.type;

it('has a worker that waits for each request of the facade', () => {
  const patterns = awaitedPatterns();
  const requests = creators.filter(({ creator }) => isRequest(creator));
  const forgotten = requests.filter(
    ({ creator }) => !patterns.some(pattern => matches(pattern, { type: creator.type })),
  );

  expect(requests.length).toBeGreaterThan(100);
  expect(forgotten.map(({ name }) => name)).toEqual([]);
});
