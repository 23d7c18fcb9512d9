import type { APITypes } from '@zenta/core';
import { CUSTOMER } from '../testing/connect';
import { card, ENDS, traveller } from '../testing/traveller';

type Device = ReturnType<typeof traveller>;
type Held = Awaited<ReturnType<Device['bookAny']>>;

async function stateOf({ on }: Held) {
  const { expiryTimestamp, isTicketAvailable, paymentPending } = (await on('POST /booking', {}))
    .data;
  return [expiryTimestamp && 'held', paymentPending && 'pending', isTicketAvailable && 'firm']
    .filter(Boolean)
    .join();
}

const pageOf = ({ data }: { data: APITypes.PaymentResult }) => `/sales${data.secureUrl}`;

it.each<[string, number, object]>([
  ['49999900', 200, { cardBrands: ['CB', 'VISA'] }],
  ['49999901', 200, { cardBrands: ['VISA'] }],
  ['55559900', 200, { cardBrands: ['MASTERCARD', 'CB'] }],
  ['49999902', 200, { cardBrands: [] }],
  ['49999903', 500, { code: 500 }],
])('looks up the brands of %s', async (cardNumber, status, data) => {
  const { hub } = await traveller().bookAny();
  expect(await hub('POST /app/HupCardBrands', { cardNumber })).toMatchObject({ status, data });
});

describe('a payment', () => {
  const apple = (cardBrand: string) => ({ applePayKey: 'key', cardBrand, tokenReferenceId: 'id' });
  const saved = (lastDigits: string) => ({
    ...ENDS,
    obfuscatedCardNumber: lastDigits.padStart(16, '#'),
    paymentTokenCvc: 'test-cvc-1',
    paymentMethod: 'NONE_INV_MOBILE_TOKEN',
  });

  it.each<[string, string, object, string, boolean, string | undefined]>([
    ['by card 1112', 'makePayment', card('1112'), 'firm', false, undefined],
    ['by card 1111', 'makePayment', card('1111'), 'firm', false, undefined],
    ['by card 1115', 'makePayment', card('1115'), 'firm', false, undefined],
    ['by card 2227', 'makePayment', card('2227'), 'held', true, undefined],
    ['by card 3332', 'makePayment', card('3332'), 'held', false, 'PAYMENT_REFUSED'],
    ['by card 4447', 'makePayment', card('4447'), 'held', false, 'TECHNICAL_ERROR'],
    ['by card 1110', 'makePayment', card('1110'), 'held', false, 'PAYMENT_REFUSED'],
    ['by saved card 1112', 'makeTokenPayment', saved('1112'), 'firm', false, undefined],
    ['by saved card 2227', 'makeTokenPayment', saved('2227'), 'held', true, undefined],
    [
      'by a card that is not saved',
      'makeTokenPayment',
      saved('1115'),
      'held',
      false,
      'The account has no such card',
    ],
    ['by Apple Pay', 'makeApplePayment', apple('VISA'), 'firm', false, undefined],
    [
      'by Apple Pay with MASTERCARD',
      'makeApplePayment',
      apple('MASTERCARD'),
      'held',
      false,
      'PAYMENT_REFUSED',
    ],
  ])('%s', async (_, operation, body, state, challenge, message) => {
    const { bookAny, logIn } = traveller();
    await logIn('alice@example.test');
    const held = await bookAny(CUSTOMER);
    const { status, data } = await held.hub<APITypes.PaymentResult>(`POST /${operation}`, body);

    expect([status, data.challenge, data.error?.message]).toEqual([200, challenge, message]);
    expect(await stateOf(held)).toBe(state);
  });

  it('by card 5550 is made, although the connection is cut', async () => {
    const held = await traveller().bookAny();
    await expect(held.pay('5550')).rejects.toThrow('Network request failed');
    expect(await stateOf(held)).toBe('firm');
  });

  it('adds the card to the account when asked to, and only once it is paid', async () => {
    const { bookAny, logIn, send, press } = traveller();
    const cards = async () =>
      (await send<APITypes.UserAccount>('GET /Crm/getAccount', undefined, { bearer: CUSTOMER }))
        .data.externalReferences.favouritePaymentCards;
    await logIn('bruno@example.test');
    const { hub } = await bookAny(CUSTOMER);

    const body = { ...card('2227'), storePayment: true, cardName: 'Mine' };
    const response = await hub<APITypes.PaymentResult>('POST /makePayment', body);
    expect(await cards()).toEqual([]);
    await press(pageOf(response), 'accept');
    expect(await cards()).toMatchObject([
      { name: 'Mine', obfuscatedCardNumber: '############2227' },
    ]);
  });
});

describe('the 3-D Secure page', () => {
  it.each([
    ['accept', ENDS.returnUrl, 'firm', 'firm'],
    ['pending', ENDS.pendingUrl, 'pending', 'firm'],
    ['refuse', ENDS.errorUrl, 'held', 'held'],
  ])('ends on %s, and can be used once', async (choice, end, state, later) => {
    const { bookAny, fetch, press, passSeconds } = traveller();
    const held = await bookAny();
    const page = pageOf(await held.pay('2227'));

    expect(await (await fetch(page)).text()).toContain(`id="${choice}"`);
    expect(await press(page, choice)).toBe(end);
    expect((await fetch(page)).status).toBe(404);
    passSeconds(59);
    expect(await stateOf(held)).toBe(state);
    passSeconds(1);
    expect(await stateOf(held)).toBe(later);
  });

  it('has one more step for card 6665, whose address holds the return address', async () => {
    const { bookAny, press } = traveller();
    const held = await bookAny();
    const step = (await press(pageOf(await held.pay('6665')), 'accept')) ?? '';

    expect(step.indexOf(ENDS.returnUrl)).toBeGreaterThan(0);
    expect(await stateOf(held)).toBe('held');
    expect(await press(step, 'accept')).toBe(ENDS.returnUrl);
    expect(await stateOf(held)).toBe('firm');
  });

  it.each<[string, (held: Held) => Promise<unknown>]>([
    [
      'costs more',
      ({ on }) =>
        on('POST /addOptions', {
          direction: 'outbound',
          options: [{ optionName: 'luggage', quantity: 1 }],
        }),
    ],
    ['is paid', ({ pay }) => pay()],
    ['is gone', ({ on }) => on('DELETE /provisional')],
  ])('takes no money for a booking that %s by then', async (_, meanwhile) => {
    const { bookAny, press } = traveller();
    const held = await bookAny();
    const page = pageOf(await held.pay('2227'));
    await meanwhile(held);
    expect(await press(page, 'accept')).toBe(ENDS.errorUrl);
  });
});
