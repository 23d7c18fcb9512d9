import type { Action } from '@reduxjs/toolkit';
import * as effects from 'redux-saga/effects';
import type { CompletionResult, Creator, RequestAction } from './actions';
import { fateOfFailure, RequestFailure } from './failure';
import type { RootState } from './state';

// These effects keep their types: `const response = yield* call(getApi().login)`.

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

/** Cancels the work and returns undefined if one of these actions is dispatched first. */
export function* unless<Value>(
  ends: ({ type: string } | ((action: Action) => boolean))[],
  work: Generator<unknown, Value>,
): Generator<unknown, { value: Value } | undefined> {
  const winner = yield effects.race({
    value: effects.call(() => work),
    action: effects.take(ends.map(end => ('type' in end ? end.type : end))),
  });
  return 'value' in winner ? winner : undefined;
}

/** What workers need of the phone. The app hands it to `initStore`. */
export interface DeviceServices {
  removeCookies?(addresses: string[]): Promise<void>;
  /** Crash reporting. */
  reportBug?(bug: Error): void;
}

export function* deviceService<Name extends keyof DeviceServices>(
  name: Name,
): Generator<unknown, DeviceServices[Name]> {
  return yield effects.getContext(name);
}

/** Name, message and stack only: anything else that was thrown may hold personal data. */
function withoutPayload(bug: unknown) {
  if (!(bug instanceof Error)) return new Error(`A worker threw a value of type ${typeof bug}`);
  return Object.assign(new Error(bug.message), { name: bug.name, stack: bug.stack });
}

/** For each `catch` that does not throw again. */
export function* reportIfBug(failure: unknown) {
  if (failure instanceof RequestFailure) return;

  const reportBug = (yield* deviceService('reportBug')) ?? console.error;
  reportBug(withoutPayload(failure));
}

/** For optional work: returns undefined when it fails. */
export function* attempt<Value>(work: Generator<unknown, Value>) {
  try {
    return yield* work;
  } catch (failure) {
    yield* reportIfBug(failure);
    return undefined;
  }
}

/** Catches a worker's failure. Uncaught, it would stop every watcher. */
export const guarded = <Args extends unknown[]>(worker: (...args: Args) => unknown) =>
  function* (...args: Args) {
    yield* attempt(call(worker, ...args));
  };

/** Reports what a worker returns or throws to the callback of its action. A bug is "unknown" there. */
export const sagaWithCallback = <Taken extends RequestAction<never>>(
  worker: (action: Taken) => unknown,
) =>
  guarded(function* (action: Taken) {
    let result: CompletionResult;
    try {
      result = { data: yield* call(worker, action), cancelled: false };
    } catch (failure) {
      yield* reportIfBug(failure);
      const content =
        failure instanceof RequestFailure
          ? failure
          : new RequestFailure('unknown', fateOfFailure(failure));
      result = { error: { content }, cancelled: false };
    }
    action.meta?.onComplete?.(result as CompletionResult<never>);
  });
