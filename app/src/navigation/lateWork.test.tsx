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
