/*
 * Drives `pathOf`, `getStateFromPath` and `subscribe` with whole links, as they would arrive from
 * outside. The first three tables follow a link to its focused route and compare name and
 * parameters, so they also pin down which fields are dropped. The last two fire a link while a
 * listener is subscribed, and compare what was opened outside the app with what the listener was
 * given.
 */
import { findFocusedRoute } from '@react-navigation/native';
import { callsOf, phone, resetPhone } from '#app/phone/testing';
import { linkingConfig, pathOf } from './linkingConfig';

const ORIGIN = 'https://next.zenta.example';

/**
 * Undefined stands for two failures alike: a link that is not under the origin, and a path that
 * matches no screen.
 */
function routeOf(link: string) {
  const path = pathOf(link);
  const state = path && linkingConfig.getStateFromPath(path);
  return state ? findFocusedRoute(state) : undefined;
}

beforeEach(resetPhone);

it.each([
  [
    'user-account/deep-link/change-password?e=a%2Bb@c.fr&securityCode=1',
    'ResetPassword',
    { e: 'a+b@c.fr', securityCode: '1' },
  ],
  ['login?email=a@c.fr#top', 'CheckMailVarnConnect', { email: 'a@c.fr' }],
  [
    'sale/vedereviro/match?matching_id=m&token=t',
    'VedereviroProposal',
    { matching_id: 'm', token: 't' },
  ],
  [
    'after-sale/deep-link/booking?encryptedData=a+b%20c&action=seatmap',
    'Booking',
    { encryptedData: 'a+b+c', action: 'seatmap' },
  ],
  ['after-sale/deep-link/refund/details?token=fees', 'PreRefundDetails', { token: 'fees' }],
  ['more/deep-link/notification', 'Notification', {}],
  ['login?email=a&email=b&funnelType', 'CheckMailVarnConnect', { email: 'b', funnelType: '' }],
])('takes %s to %s, with the fields that are named for it', (path, name, params) => {
  // The row's own query goes last, behind fields that are not named for any of these routes. One
  // that got through would be an extra parameter and fail `toEqual`. In the booking row, `+` and
  // `%20` both decode to a space, which the route's `parse` turns into a plus, hence `a+b+c`.
  const [address = '', query = ''] = path.split('?');
  const others = 'bookingNumber=CANCELLED&screen=Login&params=1&state=1&varnLoginPopupParams=1';
  const route = routeOf(`${ORIGIN}/fr-FR/${address}?${others}&${query}`);
  expect(route?.name).toBe(name);
  expect(route?.params).toEqual({ language: 'fr-FR', ...params });
});

it.each([
  ['nothing', '', {}],
  [
    'a party, in any order',
    'origin=1&passengers[1][type]=C&passengers%5B0%5D%5Btype%5D=A&passengers[0][disabilityType]=WH&passengers[2][type]=A&passengers[2][disability_type]=DCH&nbBabies=2&military=true',
    {
      origin: '1',
      passengers: [
        { type: 'A', disabilityType: 'WH' },
        { type: 'C' },
        { type: 'A', disabilityType: 'DCH' },
      ],
      nbBabies: 2,
      military: true,
    },
  ],
  [
    'counts that are none',
    'nbBabies=many&animalCount=Infinity&military=TRUE&deeplinkOpenTimestamp=x',
    {},
  ],
  [
    'fields of the wrong kind',
    'title=A&passengers=A&passengers[x][type]=A&origin[a]=1&destination=1&destination=2&originStation=1&passengers[9][discountCards]=C01',
    {},
  ],
])('reads a search link with %s', (_, query, params) => {
  // These defaults hold even for an empty query, and a row lists only what differs from them. The
  // timestamp comes from the clock, so `deeplinkOpenTimestamp=x` in a link has no effect.
  expect(routeOf(`${ORIGIN}/fr-FR/orientation/deep-link/?${query}`)).toEqual({
    name: 'SearchEngine',
    params: {
      nbBabies: 0,
      animalCount: 0,
      military: false,
      deeplinkOpenTimestamp: expect.any(Number),
      ...params,
    },
  });
});

it.each([
  'https://elsewhere.example/fr-FR/login',
  `${ORIGIN}.elsewhere.example/login`,
  `${ORIGIN}@elsewhere.example/login`,
  `${ORIGIN}/fr-FR/nowhere?next=orientation/deep-link`,
  `${ORIGIN}/%E0%A4%A/login/%`,
  'no link',
])('opens nothing for %s', link => {
  expect(routeOf(link)).toBeUndefined();
});

/** What a link that arrives while the app runs has opened outside it, and inside. */
async function receive(link: string) {
  const listener = jest.fn();
  const stop = linkingConfig.subscribe(listener);
  phone.fire('link', link);
  // The browser is opened asynchronously, so the calls are read one timer turn later.
  await new Promise(resolve => setTimeout(resolve));
  stop();
  return { outside: callsOf('links', 'open').flat(), inside: listener.mock.calls.flat() };
}

it.each([
  ['?open_browser=1', ''],
  ['?a=1&open_browser=1', '?a=1'],
  ['?open_browser=1&a=1', '?a=1'],
])('sends %s to the browser alone', async (query, left) => {
  // A request in front of other fields takes its `&` along and leaves the `?`. Anywhere else, the
  // separator before it goes.
  expect(await receive(`${ORIGIN}/fr-FR/login${query}`)).toEqual({
    outside: [`${ORIGIN}/fr-FR/login${left}`],
    inside: [],
  });
});

it.each([
  ['nothing can open', `${ORIGIN}/fr-FR/login`, false],
  ['is no web page', 'tel:0899000000', true],
])('drops a link for the browser that %s', async (_, link, canOpen) => {
  // The `tel:` row sets `canOpen` to true, so the empty list is owed to the check for http or
  // https.
  phone.set({ canOpen });
  expect(await receive(`${link}?open_browser=1`)).toEqual({ outside: [], inside: [] });
});
