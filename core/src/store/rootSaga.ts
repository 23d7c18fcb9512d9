import { fork } from 'redux-saga/effects';
import { watchPublicToken } from './APIAuth/workers';
import { guarded } from './saga';

/** Where two watchers take the same action, their workers start in this order. */
export function* rootSaga() {
  const watchers = [watchPublicToken];
  for (const watcher of watchers) yield fork(guarded(watcher));
}
