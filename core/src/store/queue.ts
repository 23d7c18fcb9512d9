import { buffers, channel, type Channel } from 'redux-saga';
import * as effects from 'redux-saga/effects';
import { createActionWithCallback, type CompletionResult } from './actions';
import { call, sagaWithCallback } from './saga';

/** Runs work that must not overlap, in the order in which it was asked for. */
export function createQueue(name: string) {
  const enqueue = createActionWithCallback<unknown>()(
    `${name}/enqueue`,
    (job: { work: () => unknown }) => ({ payload: job }),
  );
  type Job = ReturnType<typeof enqueue>;

  return {
    *run(): Generator<unknown, never> {
      const jobs: Channel<Job> = yield effects.actionChannel(enqueue.type, buffers.expanding());
      const run = sagaWithCallback(({ payload }: Job) => payload.work());
      while (true) yield* call(run, yield effects.take(jobs));
    },

    /** For work whose end nobody awaits. */
    later: (work: () => Generator<unknown, unknown>) => effects.put(enqueue({ work })),

    /** Waits for its turn, and then runs to its end even if the caller is cancelled. */
    *inTurn<Value>(work: () => Generator<unknown, Value>): Generator<unknown, Value> {
      const reply = channel<CompletionResult>();
      yield effects.put(enqueue({ work }, reply.put));

      const { data, error }: CompletionResult<Value> = yield effects.take(reply);
      if (error) throw error.content;
      return data as Value;
    },
  };
}
