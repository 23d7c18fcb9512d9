import { act, fireEvent, screen } from '@testing-library/react-native';
import { Store } from '@zenta/core';
import { createDice, type Fault } from '@zenta/stand-in';
import { phone, webPage } from '#app/phone/testing';
import { LOOKUP_MS, typeCard } from '#app/testing/cardForm';
import { CARTS, MEANS, type CartKind } from '#app/testing/carts';
import { pass } from '#app/testing/startApp';

/** Each of them has found a fault. */
const SEEDS = [6, 36, 41];

const FAULTS: Omit<Fault, 'match'>[] = [
  { play: 'lateWork', ms: 35_000 },
  { play: 'lateWork', ms: 50_000 },
  { play: 'lateWork', ms: 90_000 },
  { play: 'delay', ms: 10_000 },
  { play: 'silence' },
  { play: 'status', status: 429, body: '<h1>Too many requests</h1>' },
  { play: 'status', status: 500 },
  { play: 'statusAfter', status: 502 },
  { play: 'malformed' },
  { play: 'cutBefore' },
  { play: 'cutAfter' },
];
const MONEY = ['/Hub/*Payment', '*/confirm'];
const OTHERS = ['*/booking*', '*/api/*'];
/**
 * The second card is listed twice, so it is drawn half of the time.
 */
const CARDS = ['4999990000001112', '4999990000002227', '4999990000002227', '4999990000003332'];

const isShown = (text: RegExp) => screen.queryAllByText(text).length > 0;

/** A traveller who pays on a bad connection, and believes what the app says about the money. */
async function walk(kind: CartKind, seed: number) {
  // The choices of a walk all come from this `pick`. Adding, removing or moving a call changes
  // what a seed does from there on.
  const { pick } = createDice(seed);
  const { standIn, currentRoute, bookingNumber, modals } = await CARTS[kind]();
  const before = standIn.state().bookings.get(bookingNumber)?.paid ?? 0;
  // A change may start from a booking that is already paid, so only an amount above `before`
  // counts. A sale counts once it is firm, which also covers one settled by voucher.
  const isPaid = () => {
    const booking = standIn.state().bookings.get(bookingNumber);
    return !!booking && (kind === 'sale' ? booking.isFirm : booking.paid > before);
  };
  const steps: string[] = [];
  const bankPages: string[] = [];
  let isFree = false;

  const answerBank = (address: string, choice: string) =>
    fetch(address, { method: 'POST', body: new URLSearchParams({ choice }) });

  async function lock(ms: number) {
    act(() => phone.fire('appState', 'background'));
    // This moves the clock without running timers, so the app wakes to find that time has jumped.
    // The bank may accept in the meantime, even on a page that the traveller has left.
    jest.setSystemTime(Date.now() + ms);
    if (bankPages.length && pick([true, false])) await answerBank(pick(bankPages), 'accept');
    await act(async () => phone.fire('appState', 'active'));
    await pass(3000);
  }

  // A missing button is no failure, because a fault may have kept it away. Time passes all the
  // same.
  async function pressIfShown(name: RegExp, role: 'button' | 'checkbox' = 'button') {
    const found = screen.queryAllByRole(role, { name })[0];
    if (found) fireEvent.press(found);
    await pass();
  }

  const ways: Record<string, () => Promise<unknown>> = {
    async CartSummary() {
      if (pick([true, false, false])) {
        isFree = true;
        const { addBookingVoucher } = (kind === 'sale' ? Store.Sale : Store.AfterSale).actions;
        act(() => void app.dispatch(addBookingVoucher('AVOIR500')));
        await pass();
      }
      // This way of paying returns early and so skips the checkbox and the button below.
      if (pick([true, false, false]) && screen.queryByRole('button', { name: 'Pay by card' }))
        return MEANS['Apple Pay']!.pay(kind);
      await pressIfShown(/^I have read/, 'checkbox');
      await pressIfShown(/^(Pay by card|Continue)$/);
    },
    async Payment() {
      if (!screen.queryByTestId('cardNumber')) return;
      typeCard(pick(CARDS));
      await pass(LOOKUP_MS);
      await pressIfShown(/^Pay$/);
    },
    async WebViewModal() {
      const { uri } = webPage().props;
      if (!bankPages.includes(uri)) bankPages.push(uri);
      const choice = pick(['accept', 'accept', 'refuse', 'close']);
      if (choice === 'close') return fireEvent.press(screen.getByTestId('close-button'));
      // The bank answers with markup, from which the first https address is taken up to its
      // closing quote. `&amp;` has to become `&` again before the page can load it.
      const next = /https:[^"]+/.exec(await (await answerBank(uri, choice)).text())?.[0];
      act(() => void webPage().load(next?.replaceAll('&amp;', '&') ?? ''));
    },
    async ErrorModal() {
      // Another train will do. Who has nothing to pay is only asked to try again, and does so.
      if (!isFree && pick([true, false, false])) act(() => modals.navigate('RootTabs'));
      else await pressIfShown(/^(Refresh|OK)$/);
    },
    PaymentFailed: () => pressIfShown(/^OK$/),
    CartChangedModal: () => pressIfShown(/^OK$/),
    PaymentInitFailedModal: () => pressIfShown(/./),
    PaymentFetchCardBrandsFailedModal: () => pressIfShown(/./),
    RefreshBookingModal: () =>
      pressIfShown(pick([/^Keep my seats$/, /^Keep my seats$/, /^Release my seats$/])),
  };

  /** What the traveller knows in the end. */
  function told() {
    // Undefined means that the app has not settled the matter yet, and keeps the walk going.
    const name = currentRoute()?.name ?? '';
    if (name === 'BookingConfirmation') return isShown(/confirmed!/) ? 'paid' : 'pending';
    if (name === 'PaymentNetworkErrorModal') return 'unknown';
    return ['SeatsGoneModal', 'ChangeExpiredModal'].includes(name) ? 'not charged' : undefined;
  }

  for (let step = 0; step < 14 && !told() && currentRoute()?.name !== 'SearchEngine'; step++) {
    standIn.clearFaults();
    // In the end the connection is good.
    const isSteady = step > 8;
    // Steps 0 to 8 put a fresh fault on each money path, and steps 9 to 13 none.
    for (const path of isSteady ? [] : MONEY) standIn.play({ match: { path }, ...pick(FAULTS) });
    // Each round is a coin toss: half of these steps add no further fault, a quarter add one, and
    // so on.
    while (!isSteady && pick([true, false]))
      standIn.play({ match: { path: pick(OTHERS) }, skip: pick([0, 0, 1]), ...pick(FAULTS) });
    const name = currentRoute()?.name ?? '';
    // A route without an entry in `ways` always leads to a lock, the others one time in four.
    if (ways[name] && pick([true, true, true, false])) await ways[name]();
    else await lock(pick([10_000, 200_000, 400_000]));
    await pass(pick([2000, 70_000, 140_000]));
    steps.push(`${currentRoute()?.name} ${isPaid() ? 'paid' : 'unpaid'}`);
  }
  standIn.clearFaults();
  // This outlasts the longest `lateWork`, 90_000, so a payment still under way can end before the
  // app and the booking are compared.
  await pass(120_000);
  return { end: told(), isPaid: isPaid(), steps };
}

const CASES = (['sale', 'change'] as const).flatMap(kind =>
  SEEDS.map(seed => [kind, seed] as const),
);

it.each(CASES)('a %s is paid as told, walk %i', async (kind, seed) => {
  const { end, isPaid, steps } = await walk(kind, seed);
  // `paid` and `pending` both require the money to have arrived. `unknown` is true either way,
  // since it promises nothing. Any other end, including none at all, requires that nothing was
  // paid.
  const isTrue = end === 'paid' || end === 'pending' ? isPaid : end === 'unknown' || !isPaid;
  // Only `isTrue` is compared. The rest is there so that a failure prints the route and payment
  // after each step.
  expect({ isTrue, end, isPaid, steps }).toMatchObject({ isTrue: true });
});
