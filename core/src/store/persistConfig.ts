import { type KeyValueStorage, type PersistConfig, storageKeyOf, type Transform } from './persist';
import type { RootState } from './state';

const isLoading = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && 'status' in value && value.status === 'loading';

/** A request that was running when the app stopped will never end: it counts as never started. */
const loadingReset: Transform = {
  save: value => value,
  restore: value => (isLoading(value) ? { ...value, status: undefined } : value),
};

const WHOLE_SLICES = [
  'savedInputs',
  'savedBookings',
  'userFlags',
  'persistentStore',
  'notification',
  'searchHistory',
  'locale',
] satisfies (keyof RootState)[];

/** What survives a restart. */
export function persistConfig(storage: KeyValueStorage, encryption: Transform): PersistConfig {
  const entry = (key: string) => ({ key, storage, transforms: [loadingReset, encryption] });

  return {
    rootConfig: { ...entry('root'), whitelist: ['APIAuth', 'stations'] },
    reducersConfig: {
      user: { ...entry('user'), whitelist: ['auth', 'account', 'bookings'] },
      ...Object.fromEntries(WHOLE_SLICES.map(key => [key, entry(key)])),
    },
  };
}

/** Needs neither a store nor its key: either may be the reason why the app cannot start. */
export const erasePersisted = (storage: KeyValueStorage) =>
  Promise.allSettled(
    ['root', 'user', ...WHOLE_SLICES].map(key => storage.removeItem(storageKeyOf(key))),
  );
