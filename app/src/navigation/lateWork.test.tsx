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

  await pass(10_000);
  await lockFor(60_000);
  expect(currentRoute()?.name).toBe('BookingConfirmation');
  expect(screen.getByText('Your booking is confirmed!')).toBeOnTheScreen();
});

describe('a free change whose confirmation and look-up are lost', () => {
  async function loseConfirmation() {
    const started = await CARTS.change();
    started.standIn.play({ match: { path: '*/confirm' }, play: 'cutAfter' });
    started.standIn.play({ match: { path: '*/bookingWithoutRevert' }, play: 'cutBefore', skip: 1 });
    await MEANS['a voucher']!.pay('change');
    expect(started.currentRoute()?.name).toBe('ErrorModal');
    return started;
  }

  it.each([60_000, 1_000_000])(
    'is found confirmed on a phone that was locked for %i ms',
    async ms => {
      const { currentRoute } = await loseConfirmation();
      await lockFor(ms);
      expect(currentRoute()?.name).toBe('BookingConfirmation');
    },
  );
});

it('asks nobody to keep or release seats that may be paid', async () => {
  const { currentRoute, standIn } = await payLate('sale', MEANS['a card']!);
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
    standIn.setOffline(true);
    await pass(35_000);

    expect(currentRoute()?.name).toBe('PaymentNetworkErrorModal');
  },
);
