import { Store } from '#core/index';
import { ALICE } from '#core/testing/startCustomer';
import { startUnsteadyBuyer } from './sale/testing/startUnsteadyBuyer';

const { SavedBookings, User } = Store;
const { actions, selectors } = User;
const WALKS = 40;
const STEPS = 12;
const MINUTE_MS = 60_000;

/**
 * `traces` matches what may give a person away: the name, the e-mail that contains it, and the
 * card number that `choose` enters.
 */
const PEOPLE = [
  { name: 'alice', favouriteOrigin: 'Paris Sud', traces: /alice|martin|card-of-alice/i },
  { name: 'bruno', favouriteOrigin: 'Dijon', traces: /bruno|petit|card-of-bruno/i },
].map(person => ({ ...person, email: `${person.name}@example.test` }));
type Person = (typeof PEOPLE)[number];

/** Two customers who use the same phone in turn, on a bad connection. */
async function startWalk(seed: number) {
  const { core, buyer, dice, send } = await startUnsteadyBuyer(seed);
  const { dispatch, pass, request, restart, select, settle, standIn } = core;

  // Returns the very object from `PEOPLE`, so `check` can compare by identity.
  const shown = () =>
    select(selectors.isAuthenticatedSelector)
      ? PEOPLE.find(({ email }) => email === select(selectors.userEmailSelector))
      : undefined;

  /** What a person could find on the phone. The e-mail of the last login stays on purpose. */
  const onPhone = (isTraveller: boolean) =>
    JSON.stringify(
      select(({ user, persistentStore, savedBookings, savedInputs, sale, notificationInfo }) => [
        [user, persistentStore, isTraveller || savedBookings, notificationInfo],
        [{ ...savedInputs, userAuth: undefined }, sale.booking, sale.tickets],
        sale.journeySearch.params,
      ]),
    );

  async function open() {
    dispatch(actions.refreshAccountDataWithCookiesOrLogout());
    await pass(MINUTE_MS);
  }

  const credentials = ({ email }: Person) => ({
    email,
    password: ALICE.password,
    rememberMe: dice.happens(0.5),
  });

  const steps = {
    async logIn() {
      if (shown()) return;
      dispatch(actions.resetAuth());
      const person = dice.pick(PEOPLE);
      const result = await send(() => request(actions.login, credentials(person)));
      // Without a result it is not known who is logged in, so nothing is expected of the login
      // itself.
      if (!result) return open();
      expect(shown()?.name).toBe(result.error ? undefined : person.name);
    },
    // The login is dispatched without waiting for its result, so the reset can overtake a delayed
    // answer.
    async giveUpLogIn() {
      if (shown()) return;
      standIn.play({ match: { path: '*' }, skip: dice.pick([0, 1]), play: 'delay', ms: 5000 });
      dispatch(actions.login(credentials(dice.pick(PEOPLE))));
      await settle();
      dispatch(actions.resetAuth());
    },
    async logOut() {
      if (!shown()) return;
      standIn.play({ match: { path: '*' }, play: dice.pick(['silence', 'cutBefore', 'cutAfter']) });
      dispatch(actions.logout());
      await settle();
      // The customer must be logged out on the phone even though the connection fails.
      expect(shown()).toBeUndefined();
    },
    async save() {
      const { favouriteOrigin } = shown() ?? {};
      if (!favouriteOrigin) return;
      // Saves the person's own origin, so that a write to the wrong account shows up in `check`.
      await send(() => request(actions.updateFavouriteOrigin, { favouriteOrigin }));
    },
    async lookAtBookings() {
      await send(() => request(actions.fetchBookings));
      dispatch(SavedBookings.actions.refreshUpcomingBookingsCrm());
      await settle();
    },
    async choose() {
      const { email, name } = shown() ?? {};
      const discountCards = name ? [{ code: 'C01', number: `card-of-${name}` }] : undefined;
      const passengers = [{ type: 'A' as const, discountCards }];
      await send(() => buyer.search(buyer.trip('parisSud', 'marseille', { email, passengers })));
      // Not awaited, so the next steps can run while the booking is still going on.
      if (buyer.trains().length > 0) void buyer.book();
    },
    async wait() {
      await pass(dice.pick([1, 10, 25]) * MINUTE_MS);
    },
    async closeApp() {
      await restart();
      await open();
    },
  };

  return {
    shown,
    closeApp: steps.closeApp,
    // A drawn step may do nothing, such as `logOut` when nobody is logged in.
    step: () => steps[dice.pick(Object.keys(steps) as (keyof typeof steps)[])](),

    check() {
      const person = shown();
      // A session that ends by itself leaves the customer's trips on the phone, until the next login.
      const traveller = person ? undefined : select(state => state.savedBookings.customer?.email);
      // With nobody logged in, both people are searched for. The saved bookings are left out for
      // the traveller whose session has ended.
      for (const { email, traces } of PEOPLE.filter(other => other !== person))
        expect(onPhone(email === traveller)).not.toMatch(traces);

      const { accounts } = standIn.state();
      for (const { email, name, favouriteOrigin } of PEOPLE) {
        const account = accounts.get(email)!.document;
        expect(account.firstName.toLowerCase()).toBe(name);
        expect([favouriteOrigin, '']).toContain(account.favouriteOrigin);
      }
    },
  };
}

it.each(Array.from({ length: WALKS }, (_, index) => index + 1))(
  'walk %i shows, keeps and changes data of nobody else',
  async seed => {
    const { check, closeApp, shown, step } = await startWalk(seed);
    for (let count = 0; count < STEPS; count++) {
      await step();
      check();
    }

    const last = shown();
    await closeApp();
    // Reopening may end the session, but must not bring up the other person.
    expect([last, undefined]).toContain(shown());
    check();
  },
);
