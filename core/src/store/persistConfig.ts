import * as shapes from '#core/api/shapes';
import { fit, isRecord, type Shape } from '#core/api/shapes/shape';
import { type KeyValueStorage, type PersistConfig, storageKeyOf, type Transform } from './persist';
import type { RootState } from './state';

const isLoading = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && 'status' in value && value.status === 'loading';

/** A request that was running when the app stopped will never end: it counts as never started. */
const loadingReset: Transform = {
  save: value => value,
  restore: value => (isLoading(value) ? { ...value, status: undefined } : value),
};

// Earlier versions stored what the back end sent, with nulls that no screen expects any more.

const withData = (shape: Shape) => (state: unknown) =>
  isRecord(state) ? { ...state, data: fit(shape, state.data)?.data } : state;

/** A copy that cannot be completed stays as it is: lists can show some, and a refresh repairs it. */
const copiesOf = (shape: Shape) => (copies: unknown) =>
  Object.fromEntries(
    Object.entries(copies ?? {}).map(([number, copy]) => [number, fit(shape, copy)?.data ?? copy]),
  );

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
    rootConfig: {
      ...entry('root'),
      whitelist: ['APIAuth', 'stations'],
      shapes: { stations: withData(shapes.stations) },
    },
    reducersConfig: {
      ...Object.fromEntries(WHOLE_SLICES.map(key => [key, entry(key)])),
      user: {
        ...entry('user'),
        whitelist: ['auth', 'account', 'bookings'],
        shapes: {
          account: withData(shapes.account),
          bookings: withData(shapes.customerBookings),
        },
      },
      savedBookings: {
        ...entry('savedBookings'),
        transient: ['fetchTicketsStatus'],
        shapes: {
          bookingsByNumber: copiesOf(shapes.wholeBooking),
          ticketsByNumber: copiesOf(shapes.tickets),
          serviceInfo: withData(shapes.runningTrains),
        },
      },
    },
  };
}

/** Needs neither a store nor its key: either may be the reason why the app cannot start. */
export const erasePersisted = (storage: KeyValueStorage) =>
  Promise.allSettled(
    ['root', 'user', ...WHOLE_SLICES].map(key => storage.removeItem(storageKeyOf(key))),
  );
