import { SEED_PASSWORD } from '@zenta/stand-in';
import { login } from '#core/store/user/auth/state';
import { startCore } from './startCore';

export const ALICE = { email: 'alice@example.test', password: SEED_PASSWORD };

/** The store with a customer who has just logged in. */
export async function startCustomer(values: { email?: string; rememberMe?: boolean } = {}) {
  const core = startCore();
  const { error } = await core.request(login, { ...ALICE, ...values });
  if (error) throw error.content;
  await core.settle();
  return core;
}
