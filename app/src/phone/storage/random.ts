import { getRandomBytesAsync, randomUUID } from 'expo-crypto';
import type { Random } from './random.types';

export const random: Random = { bytes: getRandomBytesAsync, uuid: randomUUID };
