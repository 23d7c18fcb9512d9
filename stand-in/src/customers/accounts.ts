import type { APITypes } from '@zenta/core';
import type { Call } from '../frame/operation';
import { refuse } from '../frame/refusal';

export interface Account {
  /** What the app reads and replaces. */
  document: APITypes.UserAccount;
  password: string;
  temporaryPassword?: string;
  /** From the mail for a forgotten password; good once. */
  securityCode?: string;
  logIn: 'password' | 'passwordThenMigration' | 'singleSignOn';
  needCgu?: boolean;
  needWarning?: boolean;
  /** The customer counts as the holder of each. */
  bookingNumbers: string[];
}

/** The account of the caller, when that is a customer. */
export const accountOfCaller = ({ state, caller }: Call) =>
  caller.kind === 'customer' ? state.accounts.get(caller.email) : undefined;

export const accountOf = (call: Call) => accountOfCaller(call) ?? refuse(401, 'Unauthorized');
