import type { Fault } from '@zenta/stand-in';
import { CARTS, MEANS, type CartKind } from '#app/testing/carts';

const { path, pay } = MEANS['Apple Pay']!;

it.each<[CartKind, Omit<Fault, 'match'>, string]>([
  ['sale', { play: 'status', status: 402 }, 'PaymentFailed'],
  [
    'sale',
    { play: 'status', status: 200, body: { error: { message: 'DECLINED' } } },
    'PaymentFailed',
  ],
  ['change', { play: 'status', status: 402 }, 'PaymentFailed'],
  [
    'change',
    { play: 'status', status: 200, body: { error: { message: 'REFUSED' } } },
    'PaymentFailed',
  ],
  ['sale', { play: 'cutBefore' }, 'ErrorModal'],
])('Apple Pay for a %s that meets %j ends with %s', async (kind, fault, modal) => {
  const { currentRoute, standIn } = await CARTS[kind]();
  standIn.play({ match: { path }, ...fault });
  await pay(kind);
  expect(currentRoute()?.name).toBe(modal);
});
