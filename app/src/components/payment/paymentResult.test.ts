import type { APITypes, CommonTypes } from '@zenta/core';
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
const lost = failure('NETWORK_ERROR', { cause: 'connection', mayBeDone: true });
const refused = failure('PAYMENT_REFUSED', { cause: 'bank' });

function follow(result: Result, standing: Result = failure('NOT_TAKEN')) {
  const outcomes: string[] = [];
  const note = (outcome: string) => () => void outcomes.push(outcome);
  const navigate = jest.fn((name: string, _params?: object) => void outcomes.push(name));

  onPaymentResultCallbackBuilder({
    navigation: { navigate },
    title: 'Bank',
    isAfterSale: false,
    onCompleted: note('completed'),
    onPending: note('pending'),
    onError: note('error'),
    findOut: onResult => onResult(standing),
    onLeftUnpaid: note('unpaid'),
  })(result);

  return { outcomes, page: navigate.mock.calls[0]?.[1] as Required<WebViewModalParams> };
}

it.each<[string, Result, string]>([
  ['is accepted', { data: { challenge: false }, cancelled: false }, 'completed'],
  ['is refused by the bank', refused, 'error'],
  ['may have been taken', lost, 'PaymentNetworkErrorModal'],
  ['was not sent', failure('NETWORK_ERROR', { cause: 'connection' }), 'ErrorModal'],
  ['fails otherwise', failure('TECHNICAL_ERROR'), 'ErrorModal'],
  [
    'still waits for the bank',
    { data: { challenge: false, isPending: true }, cancelled: false },
    'pending',
  ],
  ['comes too late for its change', failure('CHANGE_EXPIRED'), 'ChangeExpiredModal'],
  ['finds another cart', failure('CART_CHANGED'), 'CartChangedModal'],
  ['finds its seats gone', failure('SEATS_GONE'), 'SeatsGoneModal'],
  ['is cancelled', { ...refused, cancelled: true }, 'ErrorModal'],
  ['ends without data', { cancelled: false }, 'ErrorModal'],
])('follows a payment that %s', (_, result, outcome) => {
  expect(follow(result).outcomes).toEqual([outcome]);
});

it.each<[string, string, boolean, string[]]>([
  ['the success address', returnUrl, false, ['completed']],
  ['the pending address', `${pendingUrl}&next=${returnUrl}`, false, ['pending']],
  ['the error address with more parameters', `${errorUrl}&code=5`, false, ['error', 'unpaid']],
  [
    'a page that has the success address in its query',
    `https://bank.test/?to=${returnUrl}`,
    true,
    ['error', 'unpaid'],
  ],
])("follows the bank's page to %s, then a load error, then its closing", (_, url, loads, ends) => {
  const { outcomes, page } = follow({
    data: { challenge: true, secureUrl: '/secure/1' },
    cancelled: false,
  });

  expect(page.uri).toBe('/sales/secure/1');
  expect(page.onShouldStartLoadWithRequest({ url })).toBe(loads);
  page.onError({ nativeEvent: { url: 'https://bank.example' } });
  page.onClosed();
  expect(outcomes).toEqual(['WebViewModal', ...ends]);
});

const paid = { data: { challenge: false }, cancelled: false };
const pending = { data: { challenge: false, isPending: true }, cancelled: false };

it.each<[string, Result, string]>([
  ['paid', paid, 'completed'],
  ['waiting for the bank', pending, 'pending'],
  ['unpaid', failure('NOT_TAKEN'), 'unpaid'],
  ['unknown', lost, 'PaymentNetworkErrorModal'],
])("asks how things stand when the bank's page closes early: %s", (_, standing, outcome) => {
  const challenge = { data: { challenge: true, secureUrl: '/secure/1' }, cancelled: false };
  const { outcomes, page } = follow(challenge, standing);
  page.onClosed();
  expect(outcomes).toEqual(['WebViewModal', outcome]);
});
