import { settings as app } from '@zenta/core';
import { checkCredentials } from '../customers/tokenOperations';
import { matching } from '../frame/input';
import type { Operations } from '../frame/operation';
import { refuse } from '../frame/refusal';
import { issueToken } from '../frame/tokens';

const VALID_CARD = '2060000001';
const CARD_THAT_BREAKS_THE_SERVICE = '2160000003';

/** The service that checks military cards: a back end of its own, with its own login. */
export const cardOperations = {
  checkCardLogin: {
    route: 'POST /token/login',
    client: 'card',
    bearer: '-',
    handle(call) {
      checkCredentials(call, app.CARD_API_USER_NAME, app.CARD_API_PASSWORD);
      return issueToken(call, { kind: 'card' }, call.settings.cardTokenSeconds);
    },
  },

  checkCardAPI: {
    route: 'POST /card/checkcard',
    client: 'card',
    bearer: 'K',
    handle({ body }) {
      const { identity } = body({ identity: matching(/^\d{10}$/, '10 digits') });
      if (identity === CARD_THAT_BREAKS_THE_SERVICE) refuse(503, 'Service unavailable');
      return { result: identity === VALID_CARD };
    },
  },
} satisfies Operations;
