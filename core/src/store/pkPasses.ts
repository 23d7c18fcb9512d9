import { takeLatest } from 'redux-saga/effects';
import { getApi } from '#core/api';
import { askPublicly } from './APIAuth';
import { createActionWithCallback } from './actions';
import { bodyOf } from './responses';
import { sagaWithCallback } from './saga';

/** One text for each pass. */
export type PkPasses = string[];

export const getPkPasses = createActionWithCallback<PkPasses | undefined>()(
  'pkPasses/fetch',
  (bookingNumber: string, email: string) => ({ payload: { bookingNumber, email } }),
);

export function* watchPkPasses() {
  yield takeLatest(getPkPasses.type, sagaWithCallback(fetchPasses));
}

function* fetchPasses({ payload: { bookingNumber, email } }: ReturnType<typeof getPkPasses>) {
  const response = yield* askPublicly((token, language) =>
    getApi().getPkPasses(token, bookingNumber, email, language),
  );
  return bodyOf(response);
}

export const PkPasses = { actions: { getPkPasses } };
