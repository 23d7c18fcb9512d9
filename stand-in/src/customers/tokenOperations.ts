import { settings as app } from '@zenta/core';
import { email, flag, oneOf, optional, text, withDefault } from '../frame/input';
import type { Call, Operations } from '../frame/operation';
import { refuse } from '../frame/refusal';
import { issueBookingPair, issueToken, wasIssued } from '../frame/tokens';
import { knowsPassword } from './accounts';
import {
  closeSession,
  describeSession,
  openSession,
  renewableSessionOf,
  renewSession,
} from './sessions';

export const tokenOperations = {
  login: {
    route: 'POST /Token/login',
    bearer: '-',
    handle(call) {
      checkCredentials(call, app.API_USER_NAME, app.API_PASSWORD);
      return issueToken(call, { kind: 'public' }, call.settings.publicTokenSeconds);
    },
  },

  refreshBookingToken: {
    route: 'POST /Token/refreshToken',
    bearer: 'R',
    handle(call) {
      const { caller } = call;
      if (caller.kind !== 'bookingRefresh') refuse(401, 'Unauthorized');
      return issueBookingPair(call, caller.bookingNumber, caller.owner);
    },
  },

  getCrmToken: {
    route: 'POST /Token/getTokenCrm',
    bearer: 'P',
    handle(call) {
      const body = call.body({ email, password: text, rememberMe: withDefault(flag, false) });
      const account = call.state.accounts.get(body.email);
      if (!account || !knowsPassword(account, body.password))
        refuse(400, call.t('E-mail ou mot de passe incorrect', 'Wrong email or password'), {
          code: 1001,
        });
      return openSession(call, account, body.rememberMe);
    },
  },

  getVarnConnectCrmToken: {
    route: 'POST /Token/getTokenCrmConnect',
    bearer: 'P',
    handle(call) {
      const body = call.body({ code: text, email: optional(email) });
      const signOn = call.state.signOnCodes.get(body.code);
      const account = signOn && call.state.accounts.get(signOn.email);
      if (!account || (body.email ?? signOn.email) !== signOn.email)
        refuse(401, 'Unknown or used code');

      call.state.signOnCodes.delete(body.code);
      account.needCgu = false;
      return openSession(call, account, signOn.rememberMe);
    },
  },

  getCrmTokenInfo: {
    route: 'GET /Token/getTokenCrmInfo',
    bearer: 'P',
    handle(call) {
      const session = renewableSessionOf(call);
      return session ? describeSession(session) : { rememberMe: false };
    },
  },

  refreshCrmToken: {
    route: 'POST /Token/refreshToken',
    bearer: '-',
    handle(call) {
      const session = renewableSessionOf(call);
      // An expired booking refresh token must not renew the customer's session instead.
      if (!session || !call.bearer || wasIssued(call.bearer, 'bookingRefresh'))
        refuse(401, 'Unauthorized');

      const { remember_me } = call.query({ remember_me: optional(oneOf('true', 'false')) });
      return renewSession(call, session, remember_me ? remember_me === 'true' : session.rememberMe);
    },
  },

  crmLogout: {
    route: 'POST /Token/logout',
    bearer: '-',
    handle(call) {
      closeSession(call);
      return { loggedOut: true };
    },
  },
} satisfies Operations;

export function checkCredentials(call: Call, knownName: string, knownPassword: string) {
  const { username, password } = call.body({ username: text, password: text });
  if (username !== knownName || password !== knownPassword) refuse(401, 'Wrong name or password');
}
