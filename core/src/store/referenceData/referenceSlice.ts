import type { Action } from '@reduxjs/toolkit';
import { takeLatest } from 'redux-saga/effects';
import type { Token } from '#core/api/records';
import type { ApiResponse } from '#core/api/response';
import type { createResultAction, Creator } from '#core/store/actions';
import { askAtStartup } from '#core/store/APIAuth';
import { reset } from '#core/store/errors';
import {
  loading,
  renewed,
  restarted,
  withoutOutcome,
  type RequestState,
} from '#core/store/request';
import { bodyOf } from '#core/store/responses';
import { guarded } from '#core/store/saga';
import { settle } from '#core/store/settle';

interface Options<Key, Request extends Action, Data, Initial> {
  /** Where the root reducer mounts the slice. */
  key: Key;
  fetch: Pick<Creator<never, Request>, 'type' | 'match'>;
  fetched: ReturnType<typeof createResultAction<Data>>;
  load(
    token: Token,
    language: string | undefined,
    request: Request,
  ): Promise<ApiResponse<NoInfer<Data>>>;
  initialData: Initial;
  /** The value stored for a success without a body. */
  emptyData: NoInfer<Data>;
  clearsErrorOnFetch?: boolean;
}

/** A slice that holds the newest response to one public request, with its watcher and selectors. */
export function referenceSlice<
  Key extends string,
  Request extends Action,
  Data,
  Initial extends never[] | undefined,
>(options: Options<Key, Request, Data, Initial>) {
  const { key, fetch, fetched, load, initialData, emptyData, clearsErrorOnFetch } = options;

  type State = Omit<RequestState<Data>, 'data'> & { data: Data | Exclude<Initial, never[]> };
  const initialState = { data: initialData } as State;

  const reducer = (state = initialState, action: Action): State => {
    if (fetch.match(action)) return clearsErrorOnFetch ? restarted(state) : loading(state);
    if (fetched.match(action)) return renewed(state, action);
    return reset.match(action) ? withoutOutcome(state) : state;
  };

  const fetchData = (request: Request) => settle(fetched, askForData(request));

  function* askForData(request: Request) {
    const response = yield* askAtStartup((token, language) => load(token, language, request));
    return bodyOf(response) || emptyData;
  }

  function* watch(): Generator<unknown, void> {
    yield takeLatest(fetch.type, guarded(fetchData));
  }

  const selectors = {
    statusSelector: (state: Record<Key, State>) => state[key].status,
    errorSelector: (state: Record<Key, State>) => state[key].error,
    dataSelector: (state: Record<Key, State>) => state[key].data,
  };

  return { reducer, watch, selectors };
}
