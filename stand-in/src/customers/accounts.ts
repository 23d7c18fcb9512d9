import type { APITypes } from '@zenta/core';
import { deepLink } from '../frame/links';
import type { Call, Language } from '../frame/operation';
import { refuse } from '../frame/refusal';
import { pageAddress } from '../pages/layout';

export interface Account {
  /** What the app reads and replaces. */
  document: APITypes.UserAccount;
  password: string;
  temporaryPassword?: string;
  /** The token from the forgotten-password mail; valid once. */
  securityCode?: string;
  logIn: 'password' | 'passwordThenMigration' | 'singleSignOn';
  needCgu?: boolean;
  needWarning?: boolean;
  /** The language of the last login. The app requests the account without one. */
  language?: Language;
  /** The customer counts as the holder of each. */
  bookingNumbers: string[];
}

/** The account of the caller, when that is a customer. */
export const accountOfCaller = ({ state, caller }: Call) =>
  caller.kind === 'customer' ? state.accounts.get(caller.email) : undefined;

export const accountOf = (call: Call) => accountOfCaller(call) ?? refuse(401, 'Unauthorized');

export const knowsPassword = ({ password, temporaryPassword }: Account, typed: string) =>
  typed === password || typed === temporaryPassword;

export function changePassword(account: Account, password: string) {
  account.password = password;
  account.temporaryPassword = undefined;
}

/** The document, with the addresses of the single sign-on's pages as this caller reaches them. */
export function documentOf(call: Call, account: Account): APITypes.UserAccount {
  const { document, logIn, language: lang = call.language } = account;
  if (logIn !== 'singleSignOn') return document;

  const { email } = document;
  const redirect_uri = deepLink(call, '/connect/password-changed');
  return {
    ...document,
    logoutUrl: pageAddress(call, '/connect/logout', { lang }),
    changePwdUrl: pageAddress(call, '/connect/password', { lang, email, redirect_uri }),
  };
}
