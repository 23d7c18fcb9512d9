import { act, fireEvent, screen } from '@testing-library/react-native';
import { Store } from '@zenta/core';
import { customer, pass, press, startApp } from '#app/testing/startApp';

const { selectors } = Store.Sale;

const REFUSAL = /ne reçoit pas d'e-mails/;

/** The first such field within reach, which is the buyer's while the buyer's block is open. */
const field = (label: RegExp) =>
  screen.getAllByLabelText(label).find(({ type }) => String(type) === 'TextInput')!;

async function enter(label: RegExp, text: string) {
  fireEvent.changeText(field(label), text);
  fireEvent(field(label), 'blur');
  await pass(0);
}

async function startAsGuest() {
  const started = await startApp({ sale: { until: 'ContactForm' } });
  fireEvent.press(screen.getAllByText('Madame')[0]!);
  // The buyer's own row must follow the correction.
  await enter(/^Prénom/, 'Eda');
  fireEvent.press(screen.getByText('Je suis ce passager'));
  await enter(/^Prénom/, 'Ada ');
  await enter(/^Nom/, 'Morel');
  await enter(/^Date de naissance/, '12/03/1990');
  await enter(/^Code postal/, '69001');
  await enter(/^Téléphone/, '+33639980892');
  return started;
}

/** The contacts that go out from now on. */
function watchContacts() {
  const sent: { cap_adresse: string }[] = [];
  const send = globalThis.fetch;
  globalThis.fetch = (address, request) => {
    if (String(request?.body).includes('cap_adresse')) sent.push(JSON.parse(String(request?.body)));
    return send(address, request);
  };
  return sent;
}

const passengers = () => app.select(selectors.bookingPassengersSelector);

it("sends a guest's contacts only once the address has passed its check", async () => {
  const { standIn } = await startAsGuest();
  const sent = watchContacts();
  const checks = () => standIn.log().filter(({ path }) => path === '/Data/CheckMail');

  await enter(/^Adresse e-mail/, 'ada+train@example.org');
  await press('Valider');
  expect(checks()).toHaveLength(0);

  await enter(/^Adresse e-mail/, 'ada@refused.test');
  await press('Valider');
  expect(field(/^Adresse e-mail/).props.accessibilityLabel).toMatch(REFUSAL);
  expect(sent).toEqual([]);

  await enter(/^Adresse e-mail/, 'ada@example.org');
  await press('Valider');
  expect(sent).toMatchObject([{ cap_adresse: 'valide' }]);
  expect(passengers()).toMatchObject([
    { gender: 'F', firstName: 'Ada', birthDate: '1990-03-12', email: 'ada@example.org' },
  ]);
});

it('checks an address first when the button is pressed while the field has the focus', async () => {
  const { standIn } = await startAsGuest();
  const sent = watchContacts();

  fireEvent.changeText(field(/^Adresse e-mail/), 'ada@refused.test');
  fireEvent.press(screen.getByRole('button', { name: 'Valider' }));
  fireEvent(field(/^Adresse e-mail/), 'blur');
  await pass();
  expect(field(/^Adresse e-mail/).props.accessibilityLabel).toMatch(REFUSAL);
  expect(sent).toEqual([]);

  standIn.play({ match: { path: '*/CheckMail' }, play: 'delay', ms: 2000 });
  fireEvent.changeText(field(/^Adresse e-mail/), 'ada@example.org');
  fireEvent.press(screen.getByRole('button', { name: 'Valider' }));
  await pass(0);
  // A phone reports a moment later that the field has lost the focus.
  fireEvent(field(/^Adresse e-mail/), 'blur');
  await pass();
  expect(sent).toMatchObject([{ cap_adresse: 'valide' }]);
});

it('waits five seconds for a check, and still shows a refusal that comes later', async () => {
  const { standIn } = await startAsGuest();
  const sent = watchContacts();
  standIn.play({ match: { path: '*/CheckMail' }, play: 'delay', ms: 8000 });
  await enter(/^Adresse e-mail/, 'ada@refused.test');
  await pass(5100);
  expect(screen.getByRole('button', { name: 'Valider' })).not.toBeBusy();

  await pass(3000);
  expect(field(/^Adresse e-mail/).props.accessibilityLabel).toMatch(REFUSAL);

  standIn.play({ match: { path: '*/CheckMail' }, play: 'silence' });
  fireEvent.changeText(field(/^Adresse e-mail/), 'ada@example.org');
  await press('Valider');
  expect(sent).toEqual([]);
  await pass(5000);
  expect(sent).toMatchObject([{ cap_adresse: 'non vérifié' }]);
});

it('is held up neither by a late refusal of an older address nor by a failed check', async () => {
  const { standIn } = await startAsGuest();
  const sent = watchContacts();
  standIn.play({ match: { path: '*/CheckMail' }, play: 'delay', ms: 2000 });
  await enter(/^Adresse e-mail/, 'ada@refused.test');
  expect(screen.getByRole('button', { name: 'Valider' })).toBeBusy();

  fireEvent.changeText(field(/^Adresse e-mail/), 'ada@example.org');
  await pass(3000);
  expect(field(/^Adresse e-mail/).props.accessibilityLabel).not.toMatch(REFUSAL);

  standIn.play({ match: { path: '*/CheckMail' }, play: 'cutBefore' });
  await enter(/^Adresse e-mail/, 'ada@example.org');
  await press('Valider');
  expect(sent).toMatchObject([{ cap_adresse: 'non vérifié' }]);
});

it('seats a customer first, and fills the other rows from the favourites', async () => {
  await startApp({
    customer: customer(),
    sale: { until: 'ContactForm', passengers: [{ type: 'A' }, { type: 'A' }] },
  });
  await press('Valider');
  expect(passengers()?.[0]?.firstName).toBeFalsy();

  fireEvent.press(screen.getByLabelText(/^Passager , Champ obligatoire/));
  await pass();
  expect(screen.queryByText(/^Moi/)).toBeNull();
  await press(/^Paul Martin/);
  await press('Valider');

  expect(passengers()).toMatchObject([
    { firstName: 'Alice' },
    { firstName: 'Paul', birthDate: '1988-11-03' },
  ]);
});

it('keeps a passenger who was typed before a login in sight', async () => {
  await startApp({ sale: { until: 'ContactForm' } });
  await press(/^Qui réserve/);
  await enter(/^Prénom/, 'Basile');

  await act(() => app.setScene({ customer: customer() }));
  await pass();

  expect(screen.queryByText('Me connecter')).toBeNull();
  expect(field(/^Prénom/).props.value).toBe('Basile');
});

it.each([
  ['still open', []],
  ['opened again', [/^retour à la page/, 'Valider mon panier']],
])("fills a guest's blanks from the account after a login, in a form %s", async (_, way) => {
  await startApp({ sale: { until: 'ContactForm' } });
  await enter(/^Prénom/, 'Ally');
  await act(() => app.setScene({ customer: customer() }));
  for (const button of way) await press(button);

  await press('Valider');

  expect(passengers()).toMatchObject([{ firstName: 'Ally', lastName: 'Martin' }]);
});

it('loads the communities of a large-family card at each opening, until it has them', async () => {
  const handleCodeChange = jest.fn();
  const { modals } = await startApp({
    open: ['CcaaSelectModal', { handleCodeChange }],
    beforeStart: standIn =>
      standIn.play({ match: { path: '*/getFamilyCardInfo' }, play: 'cutBefore' }),
  });
  expect(screen.getByText(/communautés/)).toBeOnTheScreen();
  await press(/^Fermer/);
  act(() => modals.navigate('CcaaSelectModal', { handleCodeChange }));
  await pass();

  await press(/Aragon/);

  expect(handleCodeChange).toHaveBeenCalledWith({ name: 'Aragon', code: expect.any(String) });
});
