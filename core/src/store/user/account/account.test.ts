import type { Action } from '@reduxjs/toolkit';
import { inProcess } from '@zenta/stand-in';
import type { UserAccount } from '#core/api/records';
import { getApi } from '#core/api';
import { dataOf } from '#core/store/responses';
import { Sale } from '#core/store/sale';
import { fetchStations } from '#core/store/stations/actions';
import { startCore } from '#core/testing/startCore';
import { ALICE, startCustomer } from '#core/testing/startCustomer';
import { User } from '..';
import { fromApiResponseToCrmToken } from '../auth/crmToken';
import { holdSeat } from '../testing/holdSeat';
import { cards } from './edits';

const { actions, selectors } = User;
const UPDATE = { path: '/Crm/updateAccount' };

type Core = ReturnType<typeof startCore>;

/**
 * Undefined once the account has been deleted.
 */
const stored = ({ standIn }: Core) => standIn.state().accounts.get(ALICE.email)?.document;
const tripsOf = (core: Core) =>
  stored(core)?.externalReferences.favouriteJourneys.map(({ name }) => name);
/**
 * Trips made here differ in name alone, so the name is enough to tell them apart.
 */
const trip = (name: string) => ({ name, origin: '87990101', destination: '87991100' });

// The changes must go out one after another, each built on the outcome of the one before. Sent
// side by side from the same account, the last to arrive would wipe out the others.
it('keeps every one of several quick changes, and calls each back', async () => {
  const core = await startCustomer();
  core.standIn.play({ match: UPDATE, play: 'delay', ms: 1000, times: 0 });
  const traveller = {
    gender: 'F',
    firstName: 'Zoé',
    lastName: 'Martin',
    dateOfBirth: '31/02/2000',
  };

  const results = Promise.all([
    core.request(actions.updateFavouriteOrigin, { favouriteOrigin: 'Dijon' }),
    core.request(actions.addFavouritePassenger, { ...traveller, optin: true }),
    core.request(actions.addFavouritePassenger, { ...traveller, firstName: 'Noé' }),
    core.request(actions.addFavouriteCard, {
      encryptedData: 'test-1115-1',
      paymentMethod: 'CC',
      name: 'Neuve',
    }),
  ]);
  // One response arrives per second. If the four updates ran at once, they would all be done after
  // the first second and the status would no longer be loading in the second round.
  for (let responses = 0; responses < 4; responses++) {
    expect(core.select(selectors.userStatusSelector)).toBe('loading');
    await core.pass(1000);
  }

  expect((await results).map(({ error }) => error)).toEqual(Array(4).fill(undefined));
  expect(core.select(selectors.userStatusSelector)).toBe('success');
  expect(stored(core)?.favouriteOrigin).toBe('Dijon');
  // Alice starts with four travellers, so the slice holds exactly the two new ones, in the order
  // of the requests. Without `optin` or a nickname, empty texts are saved.
  expect(stored(core)?.favouritePassengers.slice(4)).toMatchObject([
    { firstName: 'Zoé', dateOfBirth: '', externalReferences: { optin: '2026-05-04T02:00:01' } },
    { firstName: 'Noé', externalReferences: { optin: '', nickname: '' } },
  ]);
  expect(core.select(selectors.userFavouriteCardsSelector).at(-1)).toMatchObject({
    formattedObfuscatedCardNumber: '•••• •••• •••• 1115',
    formattedExpiryDate: '/',
  });
});

// The sale adds its travellers to the same account document. Built on the account from before the
// pending update, its own update would put the old origin back.
it('keeps the travellers that a sale saves while another update is in flight', async () => {
  const core = await startCustomer();
  await holdSeat(core);
  core.standIn.play({ match: UPDATE, play: 'delay', ms: 1000 });
  const form = core.select(Sale.selectors.contactFormSelector)!;
  const zoe = {
    gender: 'F',
    firstName: 'Zoé',
    lastName: 'Morel',
    birthdate: '12/03/1990',
  } as const;
  // `toBeSaved` asks for the travellers of the sale to be kept in the account.
  const adults = form.passengers.adults.map(row => ({ ...row, ...zoe, toBeSaved: true }));
  const customer = { ...form.customer, ...zoe, email: ALICE.email };

  core.dispatch(actions.updateFavouriteOrigin({ favouriteOrigin: 'Dijon' }));
  core.dispatch(
    Sale.actions.updateBookingContacts({ customer, passengers: { adults, children: [] } }),
  );
  await core.pass(1000);

  expect(stored(core)?.favouriteOrigin).toBe('Dijon');
  expect(stored(core)?.favouritePassengers.at(-1)?.firstName).toBe('Zoé');
  expect(core.select(state => state.sale.booking.data?.customer?.email)).toBe(ALICE.email);
});

/**
 * The index is a place in the list as it was when the action was dispatched, not when its turn
 * comes.
 */
const remove = (index: number) => actions.deleteFavouriteJourney({ index });
const edit = (index: number, name: string) =>
  actions.updateFavouriteJourney({ index, ...trip(name) });

// The list starts as Bureau, Vacances, Famille. Removing 0 and 1 must leave Famille; applied to
// the already shortened list, index 1 would hit Famille and leave Vacances. For two edits of entry
// 1, the second no longer finds Vacances, and follows the note in `editedHere` to Mer, which it
// turns into Plage. An index outside the list matches no entry, so nothing changes.
it.each([
  ['two removals', [remove(0), remove(1)], ['Famille']],
  ['one removal pressed twice', [remove(0), remove(0)], ['Vacances', 'Famille']],
  ['a removal and an edit', [remove(0), edit(2, 'Mamie')], ['Vacances', 'Mamie']],
  ['two edits of one entry', [edit(1, 'Mer'), edit(1, 'Plage')], ['Bureau', 'Plage', 'Famille']],
  ['a place outside the list', [remove(3), edit(-1, 'Rien')], ['Bureau', 'Vacances', 'Famille']],
  ['an edit and a removal of one entry', [edit(1, 'Mer'), remove(1)], ['Bureau', 'Famille']],
  [
    'a removal that makes room',
    [remove(1), actions.addFavouriteJourney(trip('Dijon'))],
    ['Bureau', 'Famille', 'Dijon'],
  ],
])('acts on the entries that the customer saw: %s', async (_, changes, trips) => {
  const core = await startCustomer();
  // All changes are dispatched before the first can finish, so each refers to the same list.
  changes.forEach(core.dispatch);
  await core.pass(0);
  expect(tripsOf(core)).toEqual(trips);
});

const ZOE = { gender: 'F', firstName: 'Zoé', lastName: 'Martin', dateOfBirth: '12/03/1990' };
const CARD = { encryptedData: 'test-1115-1', paymentMethod: 'CC', name: 'Neuve' };

// The second try finds an equal entry in the account and adds nothing, yet ends as a success. For
// the traveller, the time of the opt-in may differ between the tries, which is why the comparison
// in `passengers` leaves it out.
it.each<[string, Action]>([
  ['trip', actions.addFavouriteJourney(trip('Mer'))],
  ['traveller', actions.addFavouritePassenger({ ...ZOE, optin: true })],
  ['card', actions.addFavouriteCard(CARD)],
])('saves a %s once when it is sent again after a lost response', async (_, add) => {
  const core = await startCustomer();
  core.dispatch(remove(0));
  await core.pass(1000);
  // The update reaches the account, but the app sees a failure.
  core.standIn.play({ match: UPDATE, play: 'cutAfter' });

  core.dispatch(add);
  await core.pass(1000);
  expect(core.select(selectors.userStatusSelector)).toBe('error');
  // A copy, so that the comparison below holds even if the stored document is changed in place.
  const saved = structuredClone(stored(core));
  core.dispatch(add);
  await core.pass(1000);

  expect(core.select(selectors.userStatusSelector)).toBe('success');
  expect(stored(core)).toEqual(saved);
});

// Cards count as equal by name, number and whether they have expired. The new card has no expiry
// date and so counts as valid: it equals the one that runs until 209912 and is not added, but
// differs from the one that ended in 202001, which gives two cards.
it('adds the successor of a card that has expired, with the same name and number', () => {
  const card = { name: 'Carte perso', obfuscatedCardNumber: '############1112' };
  // The cast is enough because `cards` reads nothing else of the account.
  const accountWith = (expiredDate: string) =>
    ({ externalReferences: { favouritePaymentCards: [{ ...card, expiredDate }] } }) as UserAccount;

  expect(cards.add(accountWith('209912'), card)).toBeUndefined();
  expect(
    cards.add(accountWith('202001'), card)?.externalReferences.favouritePaymentCards,
  ).toHaveLength(2);
});

// The reload starts before the origin is deleted and answers after a second, so it may carry the
// old origin.
it('does not lose a change to a slow reload', async () => {
  const core = await startCustomer();
  core.standIn.play({ match: { path: '/Crm/getAccount' }, play: 'delay', ms: 1000 });

  core.dispatch(actions.getAccountData());
  core.dispatch(actions.deleteFavouriteOrigin());
  await core.pass(1000);
  // A further update follows, which would write the old origin back if it were built on an
  // outdated account.
  await core.request(actions.removeFavouriteCard, { index: 0 });

  expect(stored(core)?.favouriteOrigin).toBe('');
  expect(core.select(selectors.userFirstFavouriteCardLabelSelector)).toBe('•••• •••• •••• 2227');
});

// One failed update must neither block the next one nor be carried out with it: all three trips
// are still there at the end.
it('keeps the account after a change that failed, and goes on with the next', async () => {
  const core = await startCustomer();
  core.standIn.play({ match: UPDATE, play: 'status', status: 500 });

  const failed = await core.request(actions.deleteFavouriteJourney, { index: 0 });
  expect(failed.error?.content.message).toBe('SERVER_ERROR');
  expect(core.select(selectors.userErrorSelector)).toBe('SERVER_ERROR');

  // The empty date of birth falls back to the one shown, 1990-04-12. `mailOptoutZenta` is not
  // given, so it keeps its value too.
  await core.request(actions.updateUserInformation, {
    firstName: 'Alicia',
    dateOfBirth: '',
    mailOptinPartn: true,
  });
  expect(stored(core)).toMatchObject({ firstName: 'Alicia', dateOfBirth: '1990-04-12' });
  expect(stored(core)?.externalReferences).toMatchObject({
    mailOptinPartn: true,
    mailOptoutZenta: false,
  });
  expect(tripsOf(core)).toHaveLength(3);
});

// A change needs the current account first. If that cannot be read, the change must fail, since an
// update built on an empty or old account would overwrite the stored one.
it.each([
  { play: 'empty' },
  { play: 'status', status: 500 },
  { play: 'status', status: 401 },
  { play: 'cutBefore' },
] as const)('keeps the account when it cannot be read (%j), and sends no change', async fault => {
  const core = await startCustomer();
  core.standIn.play({ match: { path: '/Crm/getAccount' }, ...fault, times: 4 });

  const results = [
    await core.request(actions.getAccountData),
    await core.request(actions.updateFavouriteOrigin, { favouriteOrigin: 'Dijon' }),
  ];

  expect(results).toMatchObject([{ error: {} }, { error: {} }]);
  // The account already on the device stays visible despite the error.
  expect(core.select(selectors.userFirstNameSelector)).toBe('Alice');
  expect(core.select(selectors.userStatusSelector)).toBe('error');
  expect(core.standIn.log()).not.toContainEqual(expect.objectContaining(UPDATE));
});

describe('after the customer has changed the account on the web site', () => {
  async function startAfterChange() {
    const core = await startCustomer();
    const account = stored(core)!;
    // Takes the third trip, Famille. It moves to the first place, while Bureau and Vacances
    // disappear.
    const [, , family] = account.externalReferences.favouriteJourneys;
    account.phoneNumber = '+33600000000';
    Object.assign(account.externalReferences, {
      favouriteJourneys: [family, trip('Noël')],
      favouritePaymentCards: [],
      mailOptoutZenta: true,
    });

    const { getCrmToken, login, updateAccount } = getApi();
    globalThis.fetch = inProcess(core.standIn);
    const publicToken = dataOf(await login());
    const { token } = fromApiResponseToCrmToken(dataOf(await getCrmToken(publicToken, ALICE)));
    dataOf(await updateAccount(token!, account));
    // Must be put back before the test acts, or the app's own requests would bypass its device.
    globalThis.fetch = core.device;
    return { core, account: stored(core)! };
  }

  // Submits every value shown, as a form does, with a new first name. The outdated phone number
  // and opt-out equal what was shown, so they are not taken for changes and the newer ones
  // survive.
  const rename = ({ externalReferences, ...person }: UserAccount) =>
    actions.updateUserInformation({
      ...person,
      ...externalReferences,
      dateOfBirth: '',
      firstName: 'Alicia',
    });

  // Trip 2 was Famille when the customer saw it and is now at place 0, so its removal leaves Noël.
  // Where the entry has gone, a removal has nothing to do and an edit fails; both leave the
  // account as it is.
  it.each<[string, (shown: UserAccount) => Action, object]>([
    ['a removal', () => actions.deleteFavouriteOrigin(), { favouriteOrigin: '' }],
    ['an edited form', rename, { firstName: 'Alicia' }],
    [
      'the removal of a trip that has moved',
      () => remove(2),
      { externalReferences: { favouriteJourneys: [trip('Noël')] } },
    ],
    ['the removal of a trip that has gone', () => remove(1), {}],
    ['the removal of a card that has gone', () => actions.removeFavouriteCard({ index: 0 }), {}],
    ['an edit of a trip that has gone', () => edit(1, 'Mer'), {}],
  ])('%s changes nothing else', async (_, change, expected) => {
    const { core, account } = await startAfterChange();
    core.dispatch(change(core.select(selectors.userDataSelector)!));
    await core.pass(0);

    // The references are merged one level deeper, so that the expected trips do not replace the
    // other references.
    const { externalReferences, ...others } = expected as Partial<UserAccount>;
    expect(stored(core)).toEqual({
      ...account,
      ...others,
      externalReferences: { ...account.externalReferences, ...externalReferences },
    });
    // The app must end up with the newer account as well, even when its change had no effect.
    expect(core.select(state => state.user.account.data)).toEqual(stored(core));
  });
});

it('changes the password only if the current one is correct', async () => {
  const { request } = await startCustomer();
  const password = 'Nouveau-2026';

  const refused = await request(actions.updatePassword, { currentPassword: 'wrong', password });
  expect(refused.error?.content.message).toBe('CURRENT_PASSWORD_INCORRECT');

  await request(actions.updatePassword, { currentPassword: ALICE.password, password });
  // The old password must stop working, and the new one must work.
  expect((await request(actions.login, ALICE)).error).toBeDefined();
  expect((await request(actions.login, { ...ALICE, password })).error).toBeUndefined();
});

// The account is gone from the server, but its data stays in the store, so the e-mail can still be
// read.
it('holds a deleted account until the logout, no longer loading', async () => {
  const core = await startCustomer();
  core.standIn.play({ match: { path: '/Crm/deleteAccount' }, play: 'delay', ms: 1000 });
  const deleting = core.request(actions.deleteAccount);
  await core.pass(1000);

  expect((await deleting).error).toBeUndefined();
  expect(stored(core)).toBeUndefined();
  expect(core.select(selectors.userStatusSelector)).toBe('success');
  expect(core.select(selectors.userEmailSelector)).toBe(ALICE.email);
});

// The actions run on a core where nobody has logged in. Each must settle its own status as an
// error and not leave it loading.
it.each([
  ['a reload', actions.getAccountData(), selectors.userStatusSelector],
  ['a change', actions.deleteFavouriteOrigin(), selectors.userStatusSelector],
  ['a deletion', actions.deleteAccount(), selectors.userStatusSelector],
  [
    'a new password',
    actions.updatePassword({ currentPassword: 'a', password: 'b' }),
    selectors.userStatusSelector,
  ],
  [
    'a wrong temporary password',
    actions.updateTemporaryPassword({ ...ALICE, currentPassword: 'a' }),
    selectors.userStatusSelector,
  ],
  ['the bookings', actions.fetchBookings(), selectors.userBookingsStatusSelector],
  [
    'an import',
    actions.importBooking({ booking: 'ONEWAY', email: ALICE.email }),
    selectors.userBookingsStatusSelector,
  ],
  ['the vouchers', actions.fetchVouchers(), selectors.userVouchersStatusSelector],
])('without a session, %s ends as a failure', async (_, action, statusSelector) => {
  const core = startCore();
  core.dispatch(action);
  await core.pass(0);
  expect(core.select(statusSelector)).toBe('error');
});

it('shows the account as the screens need it', async () => {
  const { select, dispatch, settle, request } = await startCustomer();
  dispatch(fetchStations());
  await settle();
  // The age counts on the given day, not today.
  const children = (day: string) =>
    select(selectors.userPassengersSelector(day)).children.map(({ firstName }) => firstName);

  expect(select(selectors.userFavouriteOriginUicCodeSelector)).toBe('87990102');
  expect(select(selectors.userFavouriteCardsSelector)[0]?.formattedExpiryDate).toBe('12/29');
  // Léa was born on 14 February 2018.
  expect(children('2030-02-13')).toEqual(['Léa', 'Tom']);
  // Léa turns 12 on this day and is no longer listed as a child; the day before she is still 11.
  expect(children('2030-02-14')).toEqual(['Tom']);
  expect(select(selectors.userAccountCompletionSelector).rate).toBe(100);

  // Chosen when the app was in English.
  await request(actions.updateFavouriteOrigin, { favouriteOrigin: 'Paris (all stations)' });
  expect(select(selectors.userFavouriteStationSelector)?.name).toBe('Paris (toutes gares)');

  await request(actions.login, { ...ALICE, email: 'bruno@example.test' });
  expect(select(selectors.userAccountCompletionSelector)).toMatchObject({
    hasFavoriteTrip: true,
    rate: 25,
  });

  // This customer has a session and yet does not count as logged in, so the two selectors are not
  // interchangeable.
  await request(actions.login, { ...ALICE, email: 'gaelle@example.test' });
  expect(select(selectors.isAuthenticatedSelector)).toBe(true);
  expect(select(selectors.isLoggedInSelector)).toBe(false);
});
