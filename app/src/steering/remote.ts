import type { CommonTypes, Store } from '@zenta/core';

export type AppStore = ReturnType<typeof Store.initStore>['store'];

/** Uses the store as a screen does, with promises in place of callbacks. */
export function remoteOf(store: AppStore) {
  const select = <Value>(selector: (state: CommonTypes.RootState) => Value) =>
    selector(store.getState());

  return {
    dispatch: store.dispatch,
    select,

    /** Dispatches a request and waits for its callback. Rejects when the request fails. */
    request: <Args extends unknown[], Data>(
      creator: (...args: [...Args, onComplete?: CommonTypes.OnComplete<Data>]) => {
        type: string;
      },
      ...args: NoInfer<Args>
    ) =>
      new Promise<Data | undefined>((resolve, reject) =>
        store.dispatch(
          creator(...args, ({ data, error }) => (error ? reject(error.content) : resolve(data))),
        ),
      ),

    /** Waits for a request that has no callback. Rejects when it fails. */
    finished: (statusSelector: (state: CommonTypes.RootState) => string | undefined) =>
      new Promise<void>((resolve, reject) => {
        const check = () => {
          const status = select(statusSelector);
          if (status !== 'success' && status !== 'error') return;
          unsubscribe();
          if (status === 'success') resolve();
          else reject(new Error('A request of the scene has failed'));
        };
        const unsubscribe = store.subscribe(check);
        check();
      }),
  };
}

export type Remote = ReturnType<typeof remoteOf>;
