import type { Action } from '@reduxjs/toolkit';
import type { ResultArgs } from '../../actions';

/** A failed refund has its own modal. A failure stored as a text would count as a server error. */
export interface FailureRecord {
  message: string;
}

/** Adapts a result action that takes its failure as a record, for `settle`. */
export const withFailureRecord =
  <Data>(result: (...outcome: ResultArgs<Data, FailureRecord>) => Action) =>
  (...[data, message]: ResultArgs<Data>) =>
    message === undefined ? result(data) : result(undefined, { message });
