import { act, screen } from '@testing-library/react-native';
import { Store } from '@zenta/core';
import { phone } from '#app/phone/testing';
import type { Scene } from '#app/steering/scene';
import { booking, customer, pass, press, startApp } from '#app/testing/startApp';
import { isLoggedIn, type } from '../testing/steps';

const { actions, selectors } = Store.User;
const ALICE = customer();

/** Asks for a new password for Alice, and opens the link that she gets. */
async function openLink(scene: Scene) {
  const started = await startApp({ booking: booking('ONEWAY'), ...scene });
  await act(() => app.request(actions.newPassword, { email: ALICE.email }));
  const [mail] = started.standIn.mails();
  act(() => phone.fire('link', mail!.link));
  await pass();
  return { ...started, temporaryPassword: mail!.code! };
}

async function save(temporaryPassword: string) {
  type('temporaryPassword', temporaryPassword);
  type('newPassword', 'Nouveau-2027');
  type('confirmPassword', 'Nouveau-2027');
  await press('Enregistrer mon mot de passe');
}

it.each<[string, Scene, string | undefined, number]>([
  ['a guest', {}, undefined, 1],
  ['its owner, who is logged in', { customer: ALICE }, 'Alice', 4],
  ['another customer', { customer: customer('bruno') }, 'Bruno', 1],
  [
    'another customer, during a purchase',
    { customer: customer('bruno'), sale: { until: 'ContactForm' } },
    'Bruno',
    1,
  ],
])('a link opened by %s changes only the password', async (_, scene, name, tickets) => {
  const { select, standIn, temporaryPassword } = await openLink(scene);
  const held = () => [
    select(selectors.userFirstNameSelector),
    select(Store.SavedBookings.selectors.upcomingBookingsSelector).length,
  ];
  expect(held()).toEqual([name, tickets]);

  await save('Wrong-2026');
  expect(screen.getByLabelText(/Mot de passe provisoire incorrect/)).toBeTruthy();
  expect(held()).toEqual([name, tickets]);

  await save(temporaryPassword);
  expect(standIn.state().accounts.get(ALICE.email)?.password).toBe('Nouveau-2027');
  await press('Fermer');
  expect(screen.getByText(/(Bonjour|Bonsoir) Alice/)).toBeTruthy();
});

it.each([
  ['an incomplete link', undefined, false],
  ['a failure after the temporary log-in', 'code', true],
])('says that the password is unchanged after %s', async (_, securityCode, loggedIn) => {
  const { email, password } = ALICE;
  const { standIn } = await startApp({
    open: ['User', { screen: 'ResetPassword', params: { e: email, securityCode } }],
  });
  standIn.play({ match: { path: '*/updatePassword' }, play: 'cutBefore' });
  await save(password);

  expect(app.currentRoute()?.name).toBe('ErrorModal');
  expect(isLoggedIn()).toBe(loggedIn);
});
