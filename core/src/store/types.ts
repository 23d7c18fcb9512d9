export type { CompletionResult, OnComplete, RequestAction } from './actions';
export type { StoreOptions } from './initStore';
export type { KeyValueStorage, PersistConfig, Persistor, Transform } from './persist';
export type { RequestState, RequestStatus } from './request';
export type { RootState } from './state';
