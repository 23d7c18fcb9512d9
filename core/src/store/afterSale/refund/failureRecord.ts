import type { Action } from '@reduxjs/toolkit';
import type { ResultArgs } from '../../actions';

/** A refund that fails has a modal of its own. Kept as a text, it would count as a server error too. */
export interface FailureRecord {
  message: string;
}

/** Makes a result for `settle` of one that takes its failure as a record. */
export const withFailureRecord =
  <Data>(result: (...outcome: ResultArgs<Data, FailureRecord>) => Action) =>
  (...[data, message]: ResultArgs<Data>) =>
    message === undefined ? result(data) : result(undefined, { message });
