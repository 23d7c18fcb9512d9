import type { APITypes, CommonTypes } from '@zenta/core';
import { phone } from '#app/phone/testing';
import type { WebViewModalParams } from '#app/routes';
import { CALLBACK_URLS, onPaymentResultCallbackBuilder } from './paymentResult';

type Result = CommonTypes.CompletionResult<APITypes.PaymentResult>;

const { returnUrl, pendingUrl, errorUrl } = CALLBACK_URLS;
const failure = (message: string, fate: Partial<APITypes.Fate> = {}) => {
  const whole = { cause: 'rules', mayBeDone: false, ...fate } as const;
  return {
    error: { content: Object.assign(new Error(message), { fate: whole }) },
    cancelled: false,
  };
};

const PAID: Result = { data: { challenge: false }, cancelled: false };
const PENDING: Result = { data: { challenge: false, isPending: true }, cancelled: false };
const CHALLENGE: Result = { data: { challenge: true, secureUrl: '/secure/1' }, cancelled: false };
const UNPAID = failure('NOT_TAKEN');
const EXPIRED = failure('CHANGE_EXPIRED');
const LOST = failure('NETWORK_ERROR', { cause: 'connection', mayBeDone: true });
const REFUSED = failure('PAYMENT_REFUSED', { cause: 'bank' });

function follow(result: Result) {
  const outcomes: string[] = [];
  const note = (outcome: string) => () => void outcomes.push(outcome);
  const navigate = jest.fn((name: string, _params?: object) => void outcomes.push(name));
  const bankPage = () => navigate.mock.calls[0]?.[1] as Required<WebViewModalParams>;
  const asked: Record<'lookUp' | 'findOut', ((standing: Result) => void)[]> = {
    lookUp: [],
    findOut: [],
  };
  let isHere = true;

  onPaymentResultCallbackBuilder({
    navigation: { navigate },
    title: 'Bank',
    isAfterSale: false,
    onCompleted: note('completed'),
    onPending: note('pending'),
    onError: note('refused'),
    isHere: () => isHere,
    closePage: () => bankPage().onClosed(),
    lookUp: onResult => asked.lookUp.push(onResult),
    findOut: (_, onResult) => asked.findOut.push(onResult),
    onLeftUnpaid: note('unpaid'),
  })(result);

  return { outcomes, bankPage, asked, leave: () => (isHere = false) };
}

it.each<[string, Result, string]>([
  ['is accepted', PAID, 'completed'],
  ['is refused by the bank', REFUSED, 'refused'],
  ['may have been taken', LOST, 'PaymentNetworkErrorModal'],
  ['was not sent', failure('NETWORK_ERROR', { cause: 'connection' }), 'ErrorModal'],
  ['fails otherwise', failure('TECHNICAL_ERROR'), 'ErrorModal'],
  ['still waits for the bank', PENDING, 'pending'],
  ['comes too late for its change', EXPIRED, 'ChangeExpiredModal'],
  ['finds another cart', failure('CART_CHANGED'), 'CartChangedModal'],
  ['finds its seats gone', failure('SEATS_GONE'), 'SeatsGoneModal'],
  ['is cancelled', { ...REFUSED, cancelled: true }, 'ErrorModal'],
  ['ends without data', { cancelled: false }, 'ErrorModal'],
])('follows a payment that %s', (_, result, outcome) => {
  expect(follow(result).outcomes).toEqual([outcome]);
});

type Followed = ReturnType<typeof follow>;

const reaches =
  (url: string, loads = false) =>
  ({ bankPage }: Followed) =>
    expect(bankPage().onShouldStartLoadWithRequest({ url })).toBe(loads);
const answers =
  (request: 'lookUp' | 'findOut', standing: Result) =>
  ({ asked }: Followed) =>
    asked[request].shift()!(standing);

const EVENTS = {
  'page: success': reaches(returnUrl),
  'page: pending': reaches(`${pendingUrl}&next=${returnUrl}`),
  /** Closes the page. */
  'page: error': reaches(`${errorUrl}&code=5`),
  'page: next step': reaches(`https://bank.test/?to=${returnUrl}`, true),
  /** The traveller can load the page again. */
  'load error': ({ bankPage }: Followed) => bankPage().onError({ nativeEvent: { url: '' } }),
  'app returns': () => phone.fire('appState', 'active'),
  closed: ({ bankPage }: Followed) => bankPage().onClosed(),
  /** As by "Book another trip". */
  'payment left': ({ leave }: Followed) => leave(),

  // Asked while the page was open, and once it was closed.
  'early: paid': answers('lookUp', PAID),
  'early: pending': answers('lookUp', PENDING),
  'early: unpaid': answers('lookUp', UNPAID),
  'early: lost': answers('lookUp', LOST),
  'final: paid': answers('findOut', PAID),
  'final: pending': answers('findOut', PENDING),
  'final: unpaid': answers('findOut', UNPAID),
  'final: expired': answers('findOut', EXPIRED),
  'final: lost': answers('findOut', LOST),
};

it.each<[(keyof typeof EVENTS)[], string[]]>([
  // The page tells.
  [['page: next step', 'page: success', 'closed'], ['completed']],
  [['page: pending', 'closed'], ['pending']],
  [
    ['page: error', 'final: unpaid'],
    ['unpaid', 'refused'],
  ],
  [
    ['page: error', 'final: lost'],
    ['unpaid', 'refused'],
  ],
  [
    ['page: error', 'final: expired'],
    ['unpaid', 'ChangeExpiredModal'],
  ],
  // An earlier attempt was accepted.
  [['page: error', 'final: paid'], ['completed']],

  // While the page is open, only good news counts.
  [['load error', 'early: unpaid'], []],
  [['load error', 'early: lost', 'page: success'], ['completed']],
  [['load error', 'early: paid', 'closed'], ['completed']],
  [['app returns', 'early: pending', 'closed'], ['pending']],

  // Once it is closed, the back end decides.
  [['closed', 'final: paid'], ['completed']],
  [['closed', 'final: pending'], ['pending']],
  [['closed', 'final: unpaid'], ['unpaid']],
  [
    ['closed', 'final: expired'],
    ['unpaid', 'ChangeExpiredModal'],
  ],
  [['closed', 'final: lost'], ['PaymentNetworkErrorModal']],
  [['load error', 'closed', 'early: unpaid', 'final: paid'], ['completed']],

  // Only the first end counts.
  [['load error', 'page: success', 'closed', 'early: unpaid'], ['completed']],
  [['load error', 'page: success', 'early: pending'], ['completed']],
  [['load error', 'early: paid', 'page: pending', 'closed'], ['completed']],
  [['load error', 'closed', 'final: unpaid', 'early: paid'], ['unpaid']],
  [['closed', 'payment left', 'final: paid'], []],
  [['load error', 'payment left', 'early: paid', 'closed'], []],
])("at the bank's page: %j ends with %j", (events, outcomes) => {
  const followed = follow(CHALLENGE);
  expect(followed.bankPage().uri).toBe('/sales/secure/1');
  for (const event of events) EVENTS[event](followed);
  expect(followed.outcomes).toEqual(['WebViewModal', ...outcomes]);
});
