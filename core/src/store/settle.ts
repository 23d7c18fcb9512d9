import type { Action } from '@reduxjs/toolkit';
import { put } from 'redux-saga/effects';
import type { ResultArgs } from './actions';
import { messageOf } from './failure';
import { select } from './saga';
import type { RootState } from './state';

interface SettleOptions<Detail = never> {
  /**
   * Checked when the work ends. If the slice was reset or holds another booking, nothing is
   * dispatched.
   */
  isAwaited?: (state: RootState) => unknown;
  /**
   * What the slice stores for a failure instead of its text, such as the back end's error record.
   */
  detailOf?: (failure: unknown) => Detail | undefined;
}

/** Dispatches the result of a request, whichever step failed, then returns the data or throws. */
export function* settle<Data, Detail = never>(
  result: (...outcome: ResultArgs<NoInfer<Data>, NoInfer<Detail> | string>) => Action | undefined,
  work: Generator<unknown, Data>,
  { isAwaited = () => true, detailOf }: SettleOptions<Detail> = {},
) {
  function* tell(action?: Action) {
    if (action && (yield* select(isAwaited))) yield put(action);
  }

  try {
    const data = yield* work;
    yield* tell(result(data));
    return data;
  } catch (failure) {
    yield* tell(result(undefined, detailOf?.(failure) ?? messageOf(failure)));
    throw failure;
  }
}

/** A result action for `settle` when the work stores its own data. */
export const onFailure = (failed: (failure: string) => Action) => (_: unknown, failure?: string) =>
  failure === undefined ? undefined : failed(failure);
