/*
 * Checks that a payment which completes after the app has stopped waiting is still found, and that
 * the app claims no failure meanwhile. `payLate` slows the request of the chosen means and returns
 * before its work is done; `lockFor` then brings the phone back to the front, which makes the app
 * look again.
 */
import { act, screen } from '@testing-library/react-native';
import { phone } from '#app/phone/testing';
import { CARTS, MEANS, type CartKind, type Means } from '#app/testing/carts';
import { pass } from '#app/testing/startApp';

const CASES = (['sale', 'change'] as const).flatMap(kind =>
  Object.entries(MEANS).map(([name, means]) => [kind, name, means] as const),
);

/** A phone that was locked for a while. */
async function lockFor(ms: number) {
  phone.fire('appState', 'background');
  // Moves the clock without running timers, so the app meets the whole gap at once on its return.
  jest.setSystemTime(Date.now() + ms);
  await act(async () => phone.fire('appState', 'active'));
  await pass(2000);
}

async function payLate(kind: CartKind, means: Means) {
  const started = await CARTS[kind]();
  const { path, pay } = means;
  started.standIn.play({ match: { path }, play: 'lateWork', ms: 40_000 });
  await pay(kind);
  await pass(35_000);
  return started;
}

it.each(CASES)('a %s that %s pays only after the app has given up', async (kind, _, means) => {
  const { currentRoute } = await payLate(kind, means);
  expect(currentRoute()?.name).toBe('PaymentNetworkErrorModal');

  // With the 35 seconds from `payLate` this makes 45, so the work that takes 40 is done before the
  // phone is locked.
  await pass(10_000);
  await lockFor(60_000);
  expect(currentRoute()?.name).toBe('BookingConfirmation');
  expect(screen.getByText('Your booking is confirmed!')).toBeOnTheScreen();
});

it.each<[CartKind, number]>([
  ['sale', 60_000],
  ['change', 60_000],
  ['change', 1_000_000],
])(
  'a free %s whose confirmation and look-up are lost is found on a phone locked for %i ms',
  async (kind, ms) => {
    const { currentRoute, standIn } = await CARTS[kind]();
    const { path, pay } = MEANS['a voucher']!;
    standIn.play({ match: { path }, play: 'cutAfter' });
    // A change is read before its confirmation too.
    const skip = kind === 'change' ? 1 : 0;
    standIn.play({ match: { path: '*/booking*' }, play: 'cutBefore', skip });
    await pay(kind);
    expect(currentRoute()?.name).toBe('ErrorModal');

    await lockFor(ms);
    expect(currentRoute()?.name).toBe('BookingConfirmation');
  },
);

it('asks nobody to keep or release seats that may be paid', async () => {
  const { currentRoute, standIn } = await payLate('sale', MEANS['a card']!);
  // Neither jump towards the end of the hold may replace the modal, since the payment may still go
  // through.
  for (const secondsLeft of [200, 20]) {
    jest.setSystemTime(Date.now() + 1000 * (standIn.settings().holdSeconds - secondsLeft));
    await pass(12_000);
    expect(currentRoute()?.name).toBe('PaymentNetworkErrorModal');
  }
});

it.each(['sale', 'change'] as const)(
  'does not say that a voucher failed to pay for a %s while the network is down',
  async kind => {
    const { currentRoute, standIn } = await CARTS[kind]();
    const { path, pay } = MEANS['a voucher']!;
    standIn.play({ match: { path }, play: 'lateWork', ms: 40_000 });
    await pay(kind);
    // The network goes down after the payment was sent, so its result is unknown and must not be
    // called a failure.
    standIn.setOffline(true);
    await pass(35_000);

    expect(currentRoute()?.name).toBe('PaymentNetworkErrorModal');
  },
);
