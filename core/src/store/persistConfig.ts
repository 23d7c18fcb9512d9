import type { KeyValueStorage, PersistConfig, Transform } from './persist';

const isLoading = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && 'status' in value && value.status === 'loading';

/** A request that was running when the app stopped will never end: it counts as never started. */
const loadingReset: Transform = {
  save: value => value,
  restore: value => (isLoading(value) ? { ...value, status: undefined } : value),
};

/** What survives a restart. */
export function persistConfig(storage: KeyValueStorage, encryption: Transform): PersistConfig {
  const entry = (key: string) => ({ key, storage, transforms: [loadingReset, encryption] });

  return {
    rootConfig: { ...entry('root'), whitelist: ['APIAuth', 'stations'] },
    reducersConfig: {
      user: { ...entry('user'), whitelist: ['auth', 'account', 'bookings'] },
      savedInputs: entry('savedInputs'),
      savedBookings: entry('savedBookings'),
      userFlags: entry('userFlags'),
      persistentStore: entry('persistentStore'),
      notification: entry('notification'),
      searchHistory: entry('searchHistory'),
      locale: entry('locale'),
    },
  };
}
