import AsyncStorage from '@react-native-async-storage/async-storage';
import type { KeyValueStorage } from './storage.types';

export const storage: KeyValueStorage = AsyncStorage;
