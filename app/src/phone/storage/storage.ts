import AsyncStorage from '@react-native-async-storage/async-storage';
import { isANDROID } from '#app/phone/platform';
import type { KeyValueStorage } from './storage.types';

/** Android cannot read a row above 2 MB. Our long values are ASCII, so they can be cut anywhere. */
const PIECE_LENGTH = 500_000;

const keyOfPiece = (key: string, index: number) => (index === 0 ? key : `${key}#${index}`);

async function removePieces(key: string, keptKeys: string[] = []) {
  const isPiece = (stored: string) => stored === key || stored.startsWith(`${key}#`);
  const storedKeys = await AsyncStorage.getAllKeys();
  const stale = storedKeys.filter(stored => isPiece(stored) && !keptKeys.includes(stored));
  if (stale.length > 0) await AsyncStorage.multiRemove(stale);
}

/** Stores a value in pieces. A full piece means that another follows, so the last may be empty. */
const inPieces: KeyValueStorage = {
  async getItem(key) {
    let piece = await AsyncStorage.getItem(key);
    let value = piece;
    for (let index = 1; piece?.length === PIECE_LENGTH; index++) {
      piece = await AsyncStorage.getItem(keyOfPiece(key, index));
      value += piece ?? '';
    }
    return value;
  },

  async setItem(key, value) {
    const pieces = new Map<string, string>();
    for (let start = 0; start <= value.length; start += PIECE_LENGTH)
      pieces.set(keyOfPiece(key, pieces.size), value.slice(start, start + PIECE_LENGTH));

    // One transaction: if the app is killed, either the old value is left or the new one.
    await AsyncStorage.multiSet([...pieces]);
    await removePieces(key, [...pieces.keys()]);
  },

  removeItem: key => removePieces(key),
};

// iOS has no such limit, and would not write several pieces in one transaction.
export const storage: KeyValueStorage = isANDROID ? inPieces : AsyncStorage;
