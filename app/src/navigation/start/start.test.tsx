import { act, render, screen } from '@testing-library/react-native';
import { settings } from '@zenta/core';
import { ThemeWrapper } from '#app/navigation/ThemeWrapper';
import { reducedMotion } from '#app/phone/accessibility/reducedMotion';
import { callsOf, phone, resetPhone } from '#app/phone/testing';
import { checkEnvConfig } from './checkEnvConfig';
import { initSentry } from './initSentry';
import { SplashScreen } from './SplashScreen';

beforeEach(resetPhone);
afterEach(() => jest.restoreAllMocks());

it.each([
  [['APPLE_PAY_MERCHANT_ID'], checkEnvConfig, 'missing APPLE_PAY_MERCHANT_ID in env file'],
  [['BUILD_VERSION', 'ENV'], checkEnvConfig, 'missing ENV in env file'],
  [['SENTRY_DSN'], initSentry, 'Sentry: Config or Config.SENTRY_DSN is missing'],
] as const)('does not start without %j', (keys, step, message) => {
  expect(step).not.toThrow();
  for (const key of keys) jest.replaceProperty(settings, key, '');
  expect(step).toThrow(message);
});

it.each([
  ['when it has played', 3000, () => {}],
  ['soon, with reduced motion', 700, () => phone.set({ reducedMotion: true })],
  [
    'when the phone never says whether motion is reduced',
    5100,
    () => jest.spyOn(reducedMotion, 'isEnabled').mockReturnValue(new Promise(() => {})),
  ],
])('the splash ends %s', async (_, withinMs, prepare) => {
  jest.useFakeTimers();
  prepare();
  const onEnd = jest.fn();
  render(
    <ThemeWrapper>
      <SplashScreen onAnimationEnd={onEnd} />
    </ThemeWrapper>,
  );

  await act(() => jest.advanceTimersByTimeAsync(60));
  expect(callsOf('appWindow', 'hideBootSplash')).toHaveLength(1);
  expect(screen.getByTestId('splash')).toBeOnTheScreen();

  await act(() => jest.advanceTimersByTimeAsync(withinMs));
  expect(screen.queryByTestId('splash')).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(onEnd).toHaveBeenCalledTimes(1);
});
