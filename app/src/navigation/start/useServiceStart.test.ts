import { renderHook } from '@testing-library/react-native';
import { consent } from '#app/phone/analytics/consent';
import { phone, resetPhone } from '#app/phone/testing';
import { useServiceStart } from './useServiceStart';

const calls = () => phone.calls.map(({ service, call }) => `${service}.${call}`);
const settle = () => new Promise(setImmediate);

beforeEach(() => {
  resetPhone();
  phone.set({ consentGiven: ['C0002'] });
});
afterEach(() => jest.restoreAllMocks());

it('starts consent once at the first render, and the others in order when told', async () => {
  const { result, rerender } = renderHook(useServiceStart);
  result.current.pushIdentity.current = { setIsReady: () => phone.record('identity', 'ready') };
  rerender({});
  await settle();
  expect(calls()).toEqual(['consent.start']);

  result.current.startServices();
  await settle();

  expect(calls().slice(1, 10)).toEqual([
    'firebaseAnalytics.setCollection',
    'attribution.create',
    'pianoAnalytics.configure',
    'pianoAnalytics.setPrivacyMode',
    'push.setInAppFonts',
    'push.refreshToken',
    'push.leaveDoNotDisturb',
    'push.showWaitingMessage',
    'identity.ready',
  ]);
});

it('starts nothing, and only warns, when the choice cannot be read', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(consent, 'storedStatus').mockRejectedValue(new Error('down'));

  renderHook(useServiceStart).result.current.startServices();
  await settle();

  expect(calls()).toEqual(['consent.start']);
  expect(warn).toHaveBeenCalledTimes(1);
});
