import { isSameData } from '#core/utils/isSameData';
import type { Result } from './actions';

export type RequestStatus = 'loading' | 'success' | 'error';

export interface RequestState<Data, Failure = string> {
  status?: RequestStatus;
  error?: Failure;
  data?: Data;
}

export const loading = <State extends object>(state: State) => ({
  ...state,
  status: 'loading' as const,
});

/** Sets the status to loading and clears the last error. */
export const restarted = <State extends object>(state: State) => ({
  ...loading(state),
  error: undefined,
});

/** Forgets how the last request ended, and keeps its data. */
export const withoutOutcome = <State extends object>(state: State) => ({
  ...state,
  status: undefined,
  error: undefined,
});

/** A failure keeps the data of an earlier success. */
export const settled = <State extends object, Data, Failure>(
  state: State,
  result: Result<Data, Failure>,
) =>
  result.error
    ? { ...state, status: 'error' as const, error: result.payload }
    : { ...state, status: 'success' as const, error: undefined, data: result.payload };

/**
 * For data that is requested again and again. A response that brings nothing new leaves the data as it
 * is, so that nothing is drawn or stored again.
 */
export const renewed = <State extends { data?: unknown }, Data, Failure>(
  state: State,
  result: Result<Data, Failure>,
) =>
  !result.error && isSameData(state.data, result.payload)
    ? { ...state, status: 'success' as const, error: undefined }
    : settled(state, result);
