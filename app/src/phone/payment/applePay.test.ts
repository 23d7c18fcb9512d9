import type { PlatformName } from '#app/phone/platform.types';
import { callsOf, phone, resetPhone } from '#app/phone/testing';

const request = {
  merchantIdentifier: 'merchant.test',
  supportedNetworks: ['VISA'],
  label: 'ZENTA',
  countryCode: 'FR',
  currencyCode: 'EUR',
  total: '49.90',
};
const response = { ephemeralPublicKey: 'key', paymentNetwork: 'VISA', tokenID: 'token' };

function applePayOn(platform: PlatformName) {
  resetPhone();
  phone.set({ platform });
  jest.resetModules();
  return jest.requireActual<typeof import('./applePay')>('./applePay').ApplePay;
}

it('passes an acceptance to the last call only, never to a dismissed or a repeated one', async () => {
  const ApplePay = applePayOn('ios');
  const afterEarlierCall = jest.fn();
  ApplePay.show(request).then(afterEarlierCall);
  phone.fire('applePayDismiss');
  ApplePay.show(request).then(afterEarlierCall);

  const last = ApplePay.show(request);
  phone.fire('applePayAccept', response);
  const { paymentResponse, complete } = await last;
  complete('success');

  expect(paymentResponse).toEqual(response);
  expect(callsOf('applePay', 'complete')).toEqual([['success']]);
  expect(afterEarlierCall).not.toHaveBeenCalled();
});

it.each<[PlatformName, boolean, number]>([
  ['ios', true, 2],
  ['android', false, 0],
])('on %s, paying and switching the passes are possible: %s', async (platform, canPay, calls) => {
  const ApplePay = applePayOn(platform);

  await ApplePay.suppressNFCAutomaticPassPresentation();
  await ApplePay.enableNFCAutomaticPassPresentation();

  expect(ApplePay.canMakePayments).toBe(canPay);
  expect(phone.calls).toHaveLength(calls);
});
