import type { Action } from '@reduxjs/toolkit';
import * as effects from 'redux-saga/effects';
import type { CompletionResult, Creator, RequestAction } from './actions';
import type { RootState } from './state';

// These effects keep their types: `const answer = yield* call(getApi().login)`.

type Outcome<Value> =
  Value extends Iterator<unknown, infer Returned, never> ? Returned : Awaited<Value>;

export function* call<Args extends unknown[], Value>(
  work: (...args: Args) => Value,
  ...args: Args
): Generator<unknown, Outcome<Value>> {
  return yield effects.call(work as (...args: unknown[]) => Value, ...args);
}

export function* select<Value>(selector: (state: RootState) => Value): Generator<unknown, Value> {
  return yield effects.select(selector);
}

export function* take<Taken extends Action>(
  creator: Pick<Creator<never, Taken>, 'match'>,
): Generator<unknown, Taken> {
  return yield effects.take(creator.match);
}

/** Gives nothing, and cancels the work, when one of these actions comes before its end. */
export function* unless<Value>(
  creators: { type: string }[],
  work: Generator<unknown, Value>,
): Generator<unknown, { value: Value } | undefined> {
  const winner = yield effects.race({
    value: effects.call(() => work),
    action: effects.take(creators.map(({ type }) => type)),
  });
  return 'value' in winner ? winner : undefined;
}

/** What workers need of the phone. The app hands it to `initStore`. */
export interface DeviceServices {
  removeCookies?(addresses: string[]): Promise<void>;
}

export function* deviceService<Name extends keyof DeviceServices>(
  name: Name,
): Generator<unknown, DeviceServices[Name]> {
  return yield effects.getContext(name);
}

/** Its message only: whatever else it holds may be the traveller's. */
const log = (failure: unknown) =>
  console.error('A worker of the store failed:', messageOf(failure));

export const messageOf = (failure: unknown) =>
  failure instanceof Error ? failure.message : 'unknown';

/** Logs a worker's failure. Unguarded, it would end every watcher. */
export const guarded = <Args extends unknown[]>(worker: (...args: Args) => unknown) =>
  function* (...args: Args) {
    try {
      yield* call(worker, ...args);
    } catch (failure) {
      log(failure);
    }
  };

/** Reports what a worker returns or throws to the callback of its action. */
export const sagaWithCallback = <Taken extends RequestAction<never>>(
  worker: (action: Taken) => unknown,
) =>
  guarded(function* (action: Taken) {
    let result: CompletionResult;
    try {
      result = { data: yield* call(worker, action), cancelled: false };
    } catch (failure) {
      result = { error: { content: failure as Error }, cancelled: false };
    }
    action.meta?.onComplete?.(result as CompletionResult<never>);
  });
