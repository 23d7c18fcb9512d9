import { Worldline } from '#app/phone/payment/worldline';
import { callsOf, phone, resetPhone } from '#app/phone/testing';
import { generatePaymentToken, paymentMeanBrandSelection, tokenizeCSC } from './tokenisation';

const init = { merchantId: 'm', publicKeyValue: 'k', serviceUrl: 'u', serviceVersion: 'v' };
const merchant = { merchantId: 'm', publicKey: 'k', redirectionUrl: 'u', redirectionVersion: 'v' };
const card = {
  name: '',
  cardNumber: '4999990000001112',
  expirationDate: '07/31',
  cryptogram: '737',
  cardBrand: 'VISA',
  shouldSaveCreditCard: false,
};

beforeEach(resetPhone);
afterEach(() => jest.restoreAllMocks());

it.each([
  [['CB', 'VISA'], '', 'Empty'],
  [['VISA'], 'VISA', 'NOT_APPLICABLE'],
  [['CB', 'VISA'], 'CB', 'APPLIED_DEFAULT'],
  [['CB', 'VISA'], 'VISA', 'APPLIED_HOLDER'],
])('reports how a brand was chosen: of %j, "%s" is %s', (offered, chosen, selection) => {
  expect(paymentMeanBrandSelection(offered, chosen)).toBe(selection);
});

it('hands a new card over whole, and of a saved card only the security code', async () => {
  const tokenise = jest.spyOn(Worldline, 'generatePaymentToken');

  expect(await generatePaymentToken(init, card, 'APPLIED_HOLDER')).toMatch(/^test-1112/);
  await tokenizeCSC(init, card);

  expect(tokenise.mock.calls.flat()).toEqual([
    {
      ...merchant,
      cardNumber: '4999990000001112',
      CSC: '737',
      expiryDate: '203107',
      paymentMeanBrand: 'VISA',
      paymentMeanBrandSelection: 'APPLIED_HOLDER',
    },
    { ...merchant, CSC: '737' },
  ]);
  expect(JSON.stringify(callsOf('worldline', 'generatePaymentToken'))).not.toMatch(/4999|737/);
});

it.each(['tokenless', 'failing'] as const)('gives no token when the tokeniser is %s', async how => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  phone.set({ cardTokeniser: how });

  expect(await generatePaymentToken(init, card, 'Empty')).toBeUndefined();
  expect(warn.mock.calls).toEqual([[expect.any(String)]]);
});

it('times out when the tokeniser never responds', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  jest.spyOn(Worldline, 'generatePaymentToken').mockReturnValue(new Promise(() => {}));

  const token = tokenizeCSC(init, card);
  await jest.runAllTimersAsync();
  jest.useRealTimers();

  expect(await token).toBeUndefined();
});
