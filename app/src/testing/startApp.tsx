import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createStandIn, inProcess, SEED_CONTACT, SEED_PASSWORD } from '@zenta/stand-in';
import { format } from 'node:util';
import { App } from '#app/navigation/App';
import { closeStore } from '#app/navigation/store/openStore';
import type { PhoneSettings } from '#app/phone/browser/settings';
import { phone, resetPhone } from '#app/phone/testing';
import type { Scene } from '#app/steering/scene';
import { Steering } from '#app/steering/Steering';

/** An account of the stand-in, by the first part of its address. */
export const customer = (name = 'alice') => ({
  email: `${name}@example.test`,
  password: SEED_PASSWORD,
});

export const booking = (bookingNumber: string) => ({ bookingNumber, email: SEED_CONTACT });

type Options = Scene & {
  now?: string;
  phone?: Partial<PhoneSettings>;
  /** Runs before the app's first request, for faults and settings of the back end. */
  beforeStart?(standIn: ReturnType<typeof createStandIn>): void;
};

const SPLASH_MS = 700;
const TRANSITION_MS = 600;
const STEP_MS = 100;

let complaints: jest.SpyInstance | undefined;

afterEach(async () => {
  await closeStore();
  const logged = complaints?.mock.calls ?? [];
  complaints?.mockRestore();
  complaints = undefined;
  // React's warnings and crash reports end up there.
  if (logged.length) throw new Error(logged.map(args => format(...args)).join('\n\n'));
});

/** Takes the errors that the console has logged so far. Any other fails the test. */
export const takeConsoleErrors = () => complaints?.mock.calls.splice(0) ?? [];

const responsesArrive = () => new Promise<void>(resolve => setImmediate(resolve));

/** Flushes responses and renders while the clock advances by `ms`. */
export async function pass(ms = TRANSITION_MS) {
  const step = Math.max(STEP_MS, ms / 20);
  for (let passed = 0; passed <= ms; passed += step)
    await act(async () => {
      await responsesArrive();
      await jest.advanceTimersByTimeAsync(Math.min(step, ms - passed));
    });
}

/** Presses a button, and waits for the work that it starts. */
export async function press(name: string | RegExp) {
  fireEvent.press(screen.getByRole('button', { name }));
  await pass();
}

/** Mounts the app on whatever is stored, and waits for the splash. A second call is a restart. */
export async function mountApp() {
  render(
    <App>
      <Steering />
    </App>,
  );
  await pass(SPLASH_MS);
}

/** The whole app against the stand-in, in one process, with fake timers. */
export async function startApp({
  now = '2026-05-04T08:00:00+02:00',
  phone: settings,
  beforeStart,
  ...scene
}: Options = {}) {
  jest.useFakeTimers({
    now: new Date(now),
    doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'],
  });
  complaints ??= jest.spyOn(console, 'error').mockImplementation(() => {});
  resetPhone();
  phone.set({ reducedMotion: true, consentGiven: [], ...settings });
  const standIn = createStandIn({ latencyMs: 0 });
  globalThis.fetch = inProcess(standIn);
  beforeStart?.(standIn);

  await mountApp();
  await act(() => app.setScene(scene));
  await pass();

  return { ...app, standIn };
}
