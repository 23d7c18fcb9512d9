import { act, renderHook } from '@testing-library/react-native';
import { phone } from '#app/phone/testing';
import { useFullBrightness } from './useFullBrightness';

const showTicket = () => renderHook(() => useFullBrightness());

async function level() {
  await act(() => new Promise(resolve => setImmediate(resolve)));
  return phone.settings.brightness;
}

beforeEach(() => phone.set({ brightness: 0.3 }));

it('stays bright until the last ticket is closed, then restores the previous level', async () => {
  const first = showTicket();
  expect(await level()).toBe(1);

  const second = showTicket();
  first.unmount();
  expect(await level()).toBe(1);

  second.unmount();
  expect(await level()).toBe(0.3);
});

it('is bright only while the app is active', async () => {
  const { unmount } = showTicket();
  expect(await level()).toBe(1);

  for (const state of ['inactive', 'background'] as const) {
    phone.fire('appState', state);
    expect(await level()).toBe(0.3);
  }
  phone.set({ brightness: 0.5 });
  phone.fire('appState', 'active');
  expect(await level()).toBe(1);

  unmount();
  expect(await level()).toBe(0.5);
});

it('does not stay bright when the ticket goes while the level is being read', async () => {
  const { unmount } = showTicket();
  await Promise.resolve();
  unmount();

  expect(await level()).toBe(0.3);
});
