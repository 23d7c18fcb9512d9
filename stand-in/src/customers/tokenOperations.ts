import { settings as app } from '@zenta/core';
import { text } from '../frame/input';
import type { Call, Operations } from '../frame/operation';
import { refuse } from '../frame/refusal';
import { issueBookingPair, issueToken } from '../frame/tokens';

export const tokenOperations: Operations = {
  login: {
    route: 'POST /Token/login',
    bearer: '-',
    answer(call) {
      checkCredentials(call, app.API_USER_NAME, app.API_PASSWORD);
      return issueToken(call, { kind: 'public' }, call.settings.publicTokenSeconds);
    },
  },

  refreshBookingToken: {
    route: 'POST /Token/refreshToken',
    bearer: 'R',
    answer(call) {
      const { caller } = call;
      if (caller.kind !== 'bookingRefresh') refuse(401, 'Unauthorized');
      return issueBookingPair(call, caller.bookingNumber, caller.owner);
    },
  },
};

export function checkCredentials(call: Call, knownName: string, knownPassword: string) {
  const { username, password } = call.body({ username: text, password: text });
  if (username !== knownName || password !== knownPassword) refuse(401, 'Wrong name or password');
}
