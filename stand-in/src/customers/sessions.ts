import type { APITypes } from '@zenta/core';
import { parisInstant } from '../frame/calendar';
import type { Cookies } from '../frame/cookies';
import type { Call } from '../frame/operation';
import { inSeconds, invent, type World } from '../frame/world';
import type { Account } from './accounts';

const ACCESS_COOKIE = 'zenta_customer';
const REFRESH_COOKIE = 'zenta_customer_refresh';

export interface Session {
  email: string;
  rememberMe: boolean;
  access: string;
  accessEnd: number;
  refresh: string;
  refreshEnd: number;
}

export const sessionOf = ({ state, now }: World, cookies: Cookies) =>
  state.sessions.find(
    ({ access, accessEnd }) => access === cookies.get(ACCESS_COOKIE) && accessEnd > now,
  );

/** The session of the refresh cookie, which outlives the access cookie. */
export const renewableSessionOf = ({ state, cookies }: Call) =>
  state.sessions.find(({ refresh }) => refresh === cookies.get(REFRESH_COOKIE));

export function openSession(call: Call, account: Account, rememberMe: boolean) {
  const { email } = account.document;
  account.language = call.language;
  closeSession(call);
  return renewSession(
    call,
    { email, access: invent(call, 24), refresh: invent(call, 24) },
    rememberMe,
  );
}

/** The cookies keep their values, so requests in flight during a refresh stay valid. */
export function renewSession(
  call: Call,
  { email, access, refresh }: Pick<Session, 'email' | 'access' | 'refresh'>,
  rememberMe: boolean,
) {
  const { customerTokenSeconds, customerRefreshSeconds, rememberedRefreshSeconds } = call.settings;
  const accessEnd = inSeconds(call, customerTokenSeconds);
  const refreshEnd = inSeconds(
    call,
    rememberMe ? rememberedRefreshSeconds : customerRefreshSeconds,
  );
  const session = { email, rememberMe, access, accessEnd, refresh, refreshEnd };

  endSessions(call, each => each.refresh === refresh);
  call.state.sessions.push(session);
  call.cookies.set(ACCESS_COOKIE, access, rememberMe ? accessEnd : undefined);
  call.cookies.set(REFRESH_COOKIE, refresh, rememberMe ? refreshEnd : undefined);
  return describeSession(session);
}

export const describeSession = (session: Session): APITypes.CustomerSession => ({
  expirationDate: parisInstant(session.accessEnd),
  refreshTokenExpirationDate: parisInstant(session.refreshEnd),
  rememberMe: session.rememberMe,
});

export function closeSession(call: Call) {
  const { cookies } = call;
  endSessions(
    call,
    ({ access, refresh }) =>
      access === cookies.get(ACCESS_COOKIE) || refresh === cookies.get(REFRESH_COOKIE),
  );
  cookies.clear(ACCESS_COOKIE);
  cookies.clear(REFRESH_COOKIE);
}

export function endSessions({ state }: World, hasEnded: (session: Session) => boolean) {
  state.sessions = state.sessions.filter(session => !hasEnded(session));
}
