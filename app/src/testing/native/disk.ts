import { Platform } from 'react-native';
import { device } from './device';

type Done<Result = never> = (errors?: { message: string }[], result?: Result) => void;

const LONGEST_ROW = Platform.OS === 'android' ? 2 * 1024 * 1024 : Infinity;

/** A transaction: all of it happens, or nothing. */
function write(change: () => void, done: Done) {
  if (device.writesLeft-- <= 0) return done([{ message: 'The app was killed' }]);
  change();
  done();
}

/** The native key-value storage. */
export const disk = {
  getAllKeys: (done: Done<string[]>) => done(undefined, [...device.disk.keys()]),

  multiGet(keys: string[], done: Done<[string, string | null][]>) {
    const rows = keys.map<[string, string | null]>(key => [key, device.disk.get(key) ?? null]);
    if (rows.some(([, value]) => value && value.length > LONGEST_ROW))
      return done([{ message: 'Row too big to fit into CursorWindow' }]);
    done(undefined, rows);
  },

  multiSet: (rows: [string, string][], done: Done) =>
    write(() => rows.forEach(([key, value]) => device.disk.set(key, value)), done),

  multiRemove: (keys: string[], done: Done) =>
    write(() => keys.forEach(key => device.disk.delete(key)), done),
};
