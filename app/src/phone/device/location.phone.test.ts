import { Platform } from 'react-native';
import { device, resetDevice } from '#app/testing/native/device';
import { location } from './location';

const OPTIONS = { timeout: 10_000, maximumAge: 0, highAccuracy: false } as const;

beforeEach(resetDevice);

it('leaves time to switch the location on', async () => {
  device.isLocationOn = Platform.OS === 'ios';
  const position = location.position(OPTIONS);
  await jest.advanceTimersByTimeAsync(15_000);
  device.isLocationOn = true;
  await jest.advanceTimersByTimeAsync(1000);

  expect(await position).toEqual({ latitude: 48.8, longitude: 2.4 });
});
