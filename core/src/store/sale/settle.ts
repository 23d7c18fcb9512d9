import type { Action } from '@reduxjs/toolkit';
import { put } from 'redux-saga/effects';
import type { ResultArgs } from '../actions';
import { messageOf } from '../saga';

/** Tells a slice how its request ended, whichever step failed, then gives the data or throws. */
export function* settle<Data>(
  result: (...outcome: ResultArgs<NoInfer<Data>>) => Action,
  work: Generator<unknown, Data>,
) {
  let data: Data;
  try {
    data = yield* work;
  } catch (failure) {
    yield put(result(undefined, messageOf(failure)));
    throw failure;
  }
  yield put(result(data));
  return data;
}
