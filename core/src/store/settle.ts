import type { Action } from '@reduxjs/toolkit';
import { put } from 'redux-saga/effects';
import type { ResultArgs } from './actions';
import { messageOf } from './failure';
import { select } from './saga';
import type { RootState } from './state';

export interface SettleOptions<Detail = never> {
  /** Asked at the end. A slice that was emptied or holds another booking by then hears nothing. */
  isAwaited?: (state: RootState) => unknown;
  /** What the slice keeps of a failure in place of its text, such as the back end's own record. */
  detailOf?: (failure: unknown) => Detail | undefined;
}

/** Tells a slice how its request ended, whichever step failed, then gives the data or throws. */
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

/** A result for `settle` where the work itself stores what it brings. */
export const onFailure = (failed: (failure: string) => Action) => (_: unknown, failure?: string) =>
  failure === undefined ? undefined : failed(failure);
