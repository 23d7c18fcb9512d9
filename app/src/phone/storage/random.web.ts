import type { Random } from './random.types';

export const random: Random = {
  bytes: async count => crypto.getRandomValues(new Uint8Array(count)),
  uuid: () => crypto.randomUUID(),
};
