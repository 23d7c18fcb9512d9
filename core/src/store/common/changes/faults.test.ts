import { FAULTS } from '#core/testing/unsteady';
import type { Fault } from '@zenta/stand-in';
import type { BookingRecord, Travel } from '#core/api/records';
import { newCard } from '#core/store/sale/testing/startBuyer';
import { isSameData } from '#core/utils/isSameData';
import {
  CHANGING_REQUESTS,
  type ChangingRequest,
  type Situation,
} from './testing/changingRequests';

type Play = Omit<Fault, 'match'>;

/** The app gives up after 30 seconds, and the back end makes the change all the same. */
const LATE = { play: 'lateWork', ms: 40_000 } satisfies Play;

const ALL_FAULTS: Play[] = [
  ...FAULTS,
  LATE,
  { play: 'withoutError' },
  // The connection broke, and the phone or a proxy has sent the request again.
  { play: 'statusAfter', status: 409 },
];

const TIMEOUT_MS = 31_000;

const journeyOf = (travel: Travel | null) =>
  travel?.segments.map(train => ({
    train: [train.serviceIdentifier, train.arrivalStation.name, train.productFamilyId, train.state],
    options: train.options,
    upgrade: travel.upgradeProvisionalTotalPrice,
  }));

/** What the traveller gets and pays. Numbers, times and the seats given differ from run to run. */
const substanceOf = (booking: BookingRecord) => ({
  amounts: [booking.price, booking.totalPriceToBePaid],
  vouchers: booking.vouchers,
  people: [booking.customer?.email, booking.passengers, booking.nbBabies, booking.nbAnimal],
  journeys: [journeyOf(booking.outbound), journeyOf(booking.inbound)],
  isPending: !!booking.expiryTimestamp,
});

/** What the cart shows. */
const cartOf = ({ area: { selectors }, select }: Situation) => ({
  booking: select(selectors.bookingSelector),
  total: select(selectors.cartRecapSelector).totalPrices.total,
});

async function fails({ send, pass }: Situation) {
  const sending = send();
  await pass(TIMEOUT_MS);
  return !!(await sending).error;
}

/** Hits the fault once, and retries if the request fails. */
async function run(
  { path, skip, isFinal, readsFirst, prepare }: ChangingRequest,
  fault?: Play,
  isCutOff = false,
) {
  const situation = await prepare();
  const { onBackEnd, pass, standIn } = situation;
  if (fault) standIn.play({ match: { path }, skip, ...fault });
  if (isCutOff)
    standIn.play({ match: { path: '*/booking*' }, play: 'cutBefore', skip: readsFirst ? 1 : 0 });

  let hasFailed = await fails(situation);
  expect(standIn.faults()[0]?.uses).toBe(fault && 1);
  standIn.clearFaults();

  const shown = cartOf(situation).booking;
  const { isFirm, change, careFee } =
    standIn.state().bookings.get(shown?.bookingNumber ?? '') ?? {};
  const isSettled = isFirm && !change && !careFee;
  const isToldOtherwise = isFinal && !isCutOff && hasFailed === isSettled;
  const showsOldCart =
    !isFinal &&
    !isCutOff &&
    !!shown &&
    !isSameData(substanceOf(shown), substanceOf(await onBackEnd()));
  if (hasFailed) {
    // Late work is done by then.
    await pass(LATE.ms - TIMEOUT_MS);
    hasFailed = await fails(situation);
  }

  const held = await onBackEnd();
  return {
    hasFailed,
    isToldOtherwise,
    showsOldCart,
    total: cartOf(situation).total,
    backEnd: substanceOf(held),
    paid: standIn.state().bookings.get(held.bookingNumber)?.paid,
    vouchers: Array.from(standIn.state().vouchers.values(), one => [
      one.status,
      one.remainingAmount,
    ]),
    resale: held.outbound.vedereviro,
  };
}

it.each(CHANGING_REQUESTS)(
  '%s ends after a fault and a new try as without one',
  async (_, request) => {
    const expected = await run(request);
    expect(expected).toMatchObject({ hasFailed: false, showsOldCart: false });

    for (const fault of ALL_FAULTS)
      expect({ fault, ...(await run(request, fault)) }).toEqual({ fault, ...expected });

    // The network stays down while the store tries to reload the booking.
    expect(await run(request, { play: 'cutAfter' }, true)).toEqual(expected);
  },
);

it.each(CHANGING_REQUESTS)(
  '%s is paid as the cart shows it, or not at all, even if the first try is made after the second',
  async (_, { path, skip, isFinal, prepare }) => {
    const situation = await prepare();
    const { area, onBackEnd, pass, request, standIn } = situation;
    standIn.play({ match: { path }, skip, ...LATE });
    await fails(situation);
    if (!isFinal) await fails(situation);

    const held = await onBackEnd();
    const paid = () => standIn.state().bookings.get(held.bookingNumber)!.paid;
    const before = paid();
    const shown = cartOf(situation);
    const { error } = shown.total
      ? await request(area.actions.makePayment, newCard())
      : await request(area.actions.confirmBooking, held.bookingNumber);
    const agreed = error ? cartOf(situation) : shown;
    await pass(LATE.ms);

    const isTaken = !error || error.content.fate.mayBeDone;
    expect({ cart: substanceOf(agreed.booking!), taken: paid() - before }).toEqual({
      cart: substanceOf(held),
      taken: isTaken ? shown.total! + held.totalVoucher : 0,
    });
  },
);
