import { createAction, type Action } from '@reduxjs/toolkit';
import type { RequestFailure } from './failure';

/** The result of a request. A request that is replaced or dropped never calls back. */
export interface CompletionResult<Data = unknown> {
  data?: Data;
  error?: { content: RequestFailure };
  cancelled: boolean;
}

export type OnComplete<Data = unknown> = (result: CompletionResult<Data>) => void;

type Prepared = { payload?: unknown; meta?: object; error?: boolean };

export type Creator<Args extends unknown[], Made extends Action> = ((...args: Args) => Made) & {
  type: string;
  match(action: unknown): action is Made;
};

export type RequestAction<Data, Base extends Prepared = Prepared> = Action &
  Base & { meta?: { onComplete?: OnComplete<Data> } };

/**
 * Builds a request action creator, which takes a callback after its own arguments. `Data` is what
 * the request's worker returns.
 */
export const createActionWithCallback =
  <Data = void>() =>
  <Args extends unknown[] = [], Base extends Prepared = { payload: undefined }>(
    type: string,
    prepare?: (...args: Args) => Base,
  ) =>
    createAction(type, (...args: Args) => {
      const base = { payload: undefined, ...prepare?.(...args) };
      const onComplete = args.at(-1);
      return typeof onComplete === 'function'
        ? { ...base, meta: { ...base.meta, onComplete } }
        : base;
    }) as unknown as Creator<[...Args, onComplete?: OnComplete<Data>], RequestAction<Data, Base>>;

/** For a request whose one argument is its payload: `('tickets/fetch', asPayload<TicketsRequest>)`. */
export const asPayload = <Payload>(payload: Payload) => ({ payload });

export type Result<Data, Failure = string> =
  | { payload: Data; error: false }
  | { payload: Failure; error: true };

export type ResultArgs<Data, Failure = string> =
  | [data: Data, error?: undefined]
  | [data: Data | undefined, error: Failure];

export const asResult = <Data, Failure = string>(...[data, error]: ResultArgs<Data, Failure>) =>
  ({ payload: error ?? data, error: error !== undefined }) as Result<Data, Failure>;

/** Builds a result action creator. The action carries either the failure or the data. */
export const createResultAction = <Data, Failure = string>(type: string) =>
  createAction(type, asResult<Data, Failure>) as unknown as Creator<
    ResultArgs<Data, Failure>,
    Action & Result<Data, Failure>
  >;
