import type { KeyValueStorage, PersistConfig, Transform } from './persist';

const KEPT_WHOLE = [
  'savedInputs',
  'savedBookings',
  'userFlags',
  'persistentStore',
  'notification',
  'searchHistory',
  'locale',
];

const isLoading = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && 'status' in value && value.status === 'loading';

/** A request that was running when the app stopped will never end: it counts as never started. */
const loadingReset: Transform = {
  save: value => value,
  restore: value => (isLoading(value) ? { ...value, status: undefined } : value),
};

/** What survives a restart. */
export function persistConfig(storage: KeyValueStorage, encryption: Transform): PersistConfig {
  const entry = (key: string, whitelist?: string[]) => ({
    key,
    storage,
    whitelist,
    transforms: [loadingReset, encryption],
  });

  return {
    rootConfig: entry('root', ['APIAuth', 'stations']),
    reducersConfig: {
      user: entry('user', ['auth', 'account', 'bookings']),
      ...Object.fromEntries(KEPT_WHOLE.map(key => [key, entry(key)])),
    },
  };
}
