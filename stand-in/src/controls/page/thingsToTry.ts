import { SEED_PASSWORD } from '../../customers/seedAccounts';
import { html } from '../../pages/html';
import { code } from './parts';

const THINGS: Record<string, Record<string, string>> = {
  Searches: {
    'Paris → Marseille': 'eight direct trains a day',
    'Lyon → Madrid': 'one change, at Barcelona',
    'Lille → Toulouse': 'a change between two stations of Paris',
    'Paris Est → Dijon': 'one train of each kind: full, resold, free, not on sale yet',
    'Paris Ouest → Orléans': 'no train on Sundays',
    'Paris → anywhere': 'the map of prices',
  },
  'Cards, with any date to come and any code': {
    '4999 9900 0000 1112': 'pays at once',
    '4999 9900 0000 2227': '3-D Secure, with its three ends',
    '4999 9900 0000 3332': 'is refused',
    '4999 9900 0000 4447': 'technical error',
    '4999 9900 0000 5550': 'pays, then the line is cut',
    '4999 9900 0000 6665': '3-D Secure with one more step',
    '4999 9902 0000 1110': 'has no brand',
  },
  [`Customers, with the password ${SEED_PASSWORD}`]: {
    'alice@example.test': 'everything: trips, cards, bookings, vouchers',
    'bruno@example.test': 'an account that is nearly empty',
    'chloe@example.test': 'single sign-on',
    'dario@example.test': 'single sign-on, with terms to accept',
    'emma@example.test': 'single sign-on, after a notice',
    'farid@example.test': 'must move to the single sign-on',
    'gaelle@example.test': 'is not confirmed',
    'hugo@example.test': 'the single sign-on is down',
  },
  'Bookings, with guest@example.test': {
    ONEWAY: 'every change is allowed',
    RETURN: 'a family, with a free exchange',
    CHANGE: 'two trains',
    TODAY1: 'leaves soon, and is late',
    FEES12: 'an exchange costs 12 €',
    NOSTOP: 'the train skips the station',
    REFUND: 'disrupted, with a refund',
    REFOUT: 'a return trip, with a refund of the outbound',
    SELLME: 'a full train: resell the seat',
    GROUPS: 'cannot be opened in the app',
  },
  'Vouchers and other codes': {
    AVOIR10: '10 € off',
    AVOIR500: 'covers any cart',
    PROMO5: '5 € off, again and again',
    EXPIRED1: 'is refused',
    '2060000001': 'a valid military card',
    'zoe@refused.test': 'an address that forms refuse',
    '7909': 'in the traffic search: does not run',
  },
};

export const thingsToTry = () =>
  Object.entries(THINGS).map(
    ([title, things], at) => html`
      <details ${at === 0 && 'open'}>
        <summary>${title}</summary>
        <dl>
          ${Object.entries(things).map(
            ([what, effect]) =>
              html`<dt>${code(what)}</dt>
                <dd>${effect}</dd>`,
          )}
        </dl>
      </details>
    `,
  );
