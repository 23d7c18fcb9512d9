import { createAction, type Reducer, type Store } from '@reduxjs/toolkit';
import { isRecord } from '#core/api/shapes/shape';
import type { RootState } from './state';

export interface KeyValueStorage {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}

/** Both directions may be asynchronous, as a native cipher is. */
export interface Transform {
  save(value: unknown): unknown;
  restore(stored: unknown): unknown;
}

interface Entry<Field extends PropertyKey = PropertyKey> {
  key: string;
  storage: KeyValueStorage;
  /** Applied to each persisted value: in this order when saving, in reverse when restoring. */
  transforms: Transform[];
  /** The keys to persist; all of them when unset. */
  whitelist?: Field[];
  /** Keys that mean nothing to the next run. */
  transient?: Field[];
  /** Gives restored values the form that this version of the app relies on. */
  shapes?: { [Key in Field]?: (restored: unknown) => unknown };
}

export interface PersistConfig {
  rootConfig: Entry<keyof RootState>;
  reducersConfig: { [Key in keyof RootState]?: Entry<keyof RootState[Key]> };
}

export interface Persistor {
  restored: Promise<void>;
  /** Settles once all that has changed so far is written. */
  flush(): Promise<void>;
  purge(): Promise<void>;
}

export const storageKeyOf = (entryKey: string) => `persist:${entryKey}`;

type Values = Record<string, unknown>;

const restore = createAction<{ root: Values; slices: Record<string, Values> }>('persist/restored');

/** Merges restored values into the state, key by key. A key that was not stored keeps its value. */
export const restoring =
  <State extends object, Preloaded>(reducer: Reducer<State, never, Preloaded>) =>
  (before: State | Preloaded | undefined, action: { type: string }): State => {
    const state = reducer(before, action as never);
    if (!restore.match(action)) return state;

    const merged: Values = { ...state, ...action.payload.root };
    for (const [key, values] of Object.entries(action.payload.slices))
      merged[key] = { ...(merged[key] as Values), ...values };
    return merged as State;
  };

export function persist(store: Store, config?: PersistConfig): Persistor {
  if (!config) return { restored: Promise.resolve(), flush: async () => {}, purge: async () => {} };

  const root = keep(config.rootConfig, () => store.getState());
  const slices = Object.entries(config.reducersConfig).map(
    ([key, entry]) => [key, keep(entry, () => store.getState()[key])] as const,
  );
  const all = [root, ...slices.map(([, slice]) => slice)];
  const save = async () => void (await Promise.all(all.map(entry => entry.save())));

  const restored = Promise.all([
    root.read(),
    Promise.all(slices.map(async ([key, slice]) => [key, await slice.read()] as const)),
  ]).then(([rootValues, sliceValues]) => {
    store.dispatch(restore({ root: rootValues, slices: Object.fromEntries(sliceValues) }));
    store.subscribe(save);
  });

  return {
    restored,
    flush: () => restored.then(save),
    purge: async () => void (await Promise.all(all.map(entry => entry.remove()))),
  };
}

/** That a request runs or has ended is not worth a write: only what it has changed is. */
const isSameButForStatus = (value: unknown, before: unknown) =>
  value === before ||
  (isRecord(value) &&
    isRecord(before) &&
    'status' in value &&
    Object.keys({ ...value, ...before }).every(
      key => key === 'status' || value[key] === before[key],
    ));

/** One stored entry. Its writes run one after the other, and transform only what has changed. */
function keep(entry: Entry, current: () => Values) {
  const { key, storage, transforms, whitelist, transient = [], shapes = {} } = entry;
  type Kept = { value: unknown; stored: unknown };
  const name = storageKeyOf(key);
  const isKept = (field: string) =>
    !transient.includes(field) && (!whitelist || whitelist.includes(field));

  let written = new Map<string, Kept>();
  let wasUnreadable = false;
  let isPurged = false;
  let queue = Promise.resolve();
  let isWriteWaiting = false;

  const enqueue = (work: () => Promise<void>) =>
    (queue = queue.then(work).catch(() => console.warn(`Could not write the entry "${key}"`)));

  async function read(): Promise<Values> {
    const text = await storage.getItem(name).catch(() => {
      // The stored value may be fine, so do not overwrite it with this run's state.
      wasUnreadable = true;
      console.warn(`Could not read the entry "${key}"`);
    });
    try {
      const fields = Object.entries<unknown>(JSON.parse(text ?? '{}')).filter(([field]) =>
        isKept(field),
      );
      const kept = await Promise.all(
        fields.map(async ([field, stored]) => {
          let value = stored;
          for (const transform of [...transforms].reverse()) value = await transform.restore(value);
          const shape = shapes[field] ?? (restored => restored);
          return [field, { value: shape(value), stored }] as const;
        }),
      );
      if (!isPurged) written = new Map(kept);
      return Object.fromEntries(kept.map(([field, { value }]) => [field, value]));
    } catch {
      return {};
    }
  }

  async function write() {
    isWriteWaiting = false;
    const values = Object.entries(current()).filter(
      ([field, value]) => isKept(field) && value !== undefined,
    );
    const isWritten = ([field, value]: [string, unknown]) =>
      written.has(field) && isSameButForStatus(value, written.get(field)?.value);
    if (values.length === written.size && values.every(isWritten)) return;

    const next = new Map<string, Kept>();
    for (const [field, value] of values)
      next.set(
        field,
        isWritten([field, value]) ? written.get(field)! : { value, stored: await storedOf(value) },
      );

    const fields = [...next].map(([field, { stored }]) => [field, stored]);
    await storage.setItem(name, JSON.stringify(Object.fromEntries(fields)));
    written = next;
  }

  async function storedOf(value: unknown) {
    for (const transform of transforms) value = await transform.save(value);
    return value;
  }

  return {
    read,
    save() {
      if (isWriteWaiting || wasUnreadable) return queue;
      isWriteWaiting = true;
      return enqueue(write);
    },
    remove() {
      isPurged = true;
      return enqueue(async () => {
        written = new Map();
        await storage.removeItem(name);
      });
    },
  };
}
