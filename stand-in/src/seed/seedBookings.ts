import type { APITypes } from '@zenta/core';
import { firstRide, type Booking, type Journey } from '../bookings/booking';
import { cancelTrains } from '../bookings/cancellation';
import { journeyOf, passengersOf, seatedLeg } from '../bookings/journeys';
import { addBooking, makeFirm } from '../bookings/life';
import { addDays, dayOf } from '../frame/calendar';
import { first, range } from '../frame/lists';
import type { World } from '../frame/world';
import { isChild, type Traveller } from '../railway/fares';
import { codes } from '../railway/network';
import { soonTrains } from '../railway/timetable';
import { noteIncident, type Traits } from '../railway/traits';
import { tripsBetween, wholeRide, type Trip } from '../railway/trips';
import { addMatch, offerSeats, paySeller } from '../resale/market';
import { demandOf, packageOf } from '../search/offers';

export const SEED_CONTACT = 'guest@example.test';

type Place = keyof typeof codes;

interface Plan {
  outbound: Trip;
  inbound?: Trip;
  passengers?: Traveller[];
  nbAnimal?: number;
  nbBabies?: number;
  family?: APITypes.Family;
  options?: Journey['options'];
  /** Before it is paid. */
  prepare?(outbound: Journey): void;
  /** What has happened to its first train since. */
  incident?: Traits;
  more?: Partial<Booking>;
  account?: string;
}

const adult: Traveller = { type: 'A', disabilityType: null, discountCards: [] };
const child: Traveller = { ...adult, type: 'C' };

const guest: APITypes.Customer = {
  email: SEED_CONTACT,
  gender: 'F',
  firstName: 'Camille',
  lastName: 'Garnier',
  birthDate: '1987-03-09',
  phoneNumber: '+33639980892',
  postCode: '75011',
  customerRef: null,
  crmCustomerId: null,
};

function named({ now }: World, passenger: APITypes.Passenger, index: number): APITypes.Passenger {
  const { email, gender, firstName, lastName, birthDate, phoneNumber } = guest;
  if (index === 0)
    return { ...passenger, email, gender, firstName, lastName, birthDate, phoneNumber };

  return isChild(passenger)
    ? {
        ...passenger,
        gender: 'F',
        firstName: 'Inès',
        lastName,
        birthDate: addDays(dayOf(now), -2500),
      }
    : { ...passenger, gender: 'M', firstName: 'Louis', lastName, birthDate: '1985-10-27' };
}

/** Bought and paid like any other. */
function book(world: World, number: string, plan: Plan) {
  const { passengers: travellers = [adult], nbAnimal = 0, nbBabies = 0, family = 'NEXT' } = plan;
  const passengers = passengersOf(travellers).map((each, index) => named(world, each, index));
  const party = { passengers, nbAnimal, nbBabies };
  const demand = demandOf(world, party);
  const journeyOn = (trip: Trip) => {
    const { rides } = packageOf(world, trip, family, demand);
    const legs = rides.map(ride => seatedLeg(world, ride, passengers, demand.occupancy));
    return { ...journeyOf(legs, party), options: { ...plan.options } };
  };

  const outbound = journeyOn(plan.outbound);
  const inbound = plan.inbound && journeyOn(plan.inbound);
  plan.prepare?.(outbound);
  const cart = { ...party, customer: guest, outbound, inbound, voucherCodes: [] };
  const booking = addBooking(world, number, cart, 'fr');
  makeFirm(world, booking);

  if (plan.incident) noteIncident(world, firstRide(outbound), plan.incident);
  if (plan.account) world.state.accounts.get(plan.account)?.bookingNumbers.push(number);
  return Object.assign(booking, plan.more);
}

const ALICES_PAST_BOOKINGS = range(7).map(index => `PAST0${index + 1}`);

export function seedBookings(world: World) {
  const today = dayOf(world.now);
  const trip = (from: Place, to: Place, inDays: number, position = 2) =>
    first(tripsBetween(world, codes[from], codes[to], addDays(today, inDays)).slice(position));
  const south = (inDays: number, position?: number) =>
    trip('parisSud', 'marseille', inDays, position);
  const north = (inDays: number) => trip('marseille', 'parisSud', inDays);
  const soon = (index: number) =>
    soonTrains(world)
      .slice(index, index + 1)
      .map(wholeRide);
  const add = (number: string, plan: Plan) => book(world, number, plan);
  const cancelOutbound = (booking: Booking) =>
    cancelTrains(world, booking, [firstRide(booking.cart.outbound).id]);
  const account = 'alice@example.test';
  const full = { capacity: 0 };

  add('ONEWAY', { outbound: south(10) });
  add('RETURN', {
    outbound: south(14),
    inbound: north(21),
    passengers: [adult, adult, child],
    options: { luggage: 1, flex: 2, flexChild: 1 },
    account,
  });
  add('CHANGE', {
    outbound: trip('lille', 'toulouse', 12, 0),
    prepare({ legs }) {
      first(legs).family = 'PLUS';
      for (const { ride } of legs.slice(1)) noteIncident(world, ride, { seatMap: 'none' });
    },
  });
  add('PETKID', { outbound: south(11), passengers: [adult, child], nbBabies: 1, nbAnimal: 1 });
  add('WHEELS', {
    outbound: south(13),
    passengers: [
      { ...adult, disabilityType: 'WH' },
      { ...adult, disabilityType: 'ACC' },
    ],
    family: 'WHEEL',
    prepare: journey => (journey.assisted = ['passenger_1']),
  });
  add('BENCHS', { outbound: trip('parisEst', 'dijon', 15, 13) });
  add('FEES12', { outbound: south(16, 0), prepare: ({ legs }) => (first(legs).adultFare = 99) });

  add('TODAY1', { outbound: soon(0), account });
  add('TODAY2', { outbound: soon(1) });
  add('PASSED', { outbound: south(-1) });
  for (const [index, number] of ALICES_PAST_BOOKINGS.entries())
    add(number, {
      outbound: index % 2 ? north(-30 * (index + 1)) : south(-30 * (index + 1)),
      account,
    });
  cancelOutbound(add('CANCEL', { outbound: south(17) }));
  cancelOutbound(add('ONLYIN', { outbound: south(18), inbound: north(22) }));

  add('OPNDAY', { outbound: south(19), more: { peculiarity: 'openDay' } });
  add('LOCKED', { outbound: south(20), more: { peculiarity: 'locked' } });
  add('ITEMSX', {
    outbound: south(23),
    options: { luggage: 2, pram: 2, bike: 1 },
    more: { peculiarity: 'tooManyItems' },
  });
  add('GROUPS', { outbound: south(24), more: { peculiarity: 'group' } });
  add('OTHERS', { outbound: south(25), account: 'chloe@example.test' });
  add('CRCPAY', { outbound: south(26), more: { careFee: 12 } });
  add('PAYPND', { outbound: south(27), more: { isFirm: false, paid: 0, pendingPayment: {} } });
  add('NOCONF', { outbound: south(28), more: { matchId: 'match-gone' } });

  const west = (inDays: number) => trip('parisOuest', 'bordeaux', inDays);
  add('STAYON', { outbound: west(5), more: { disruption: 'newTimes' } });
  add('STAYFL', { outbound: west(6), incident: full, more: { disruption: 'newTimes' } });
  add('NOSTOP', {
    outbound: west(8),
    incident: { skippedStop: codes.bordeaux },
    more: { disruption: 'skippedStop' },
  });
  add('NEWDAY', { outbound: west(9), more: { disruption: 'newDay' } });
  add('REFUND', { outbound: trip('lyonAeroport', 'madrid', 9, 0), more: { disruption: 'refund' } });
  add('REFOUT', { outbound: south(29), inbound: north(33), more: { disruption: 'refund' } });

  const onFullTrain = (inDays: number) => ({
    outbound: trip('parisOuest', 'rennes', inDays),
    incident: full,
  });
  add('SELLME', { ...onFullTrain(6), account });
  offerSeats(world, add('ONSALE', onFullTrain(7)), 'outbound');
  paySeller(world, add('SOLDIT', onFullTrain(8)), 'outbound');

  const ride = first(trip('parisEst', 'dijon', 7, 6));
  addMatch(world, { id: 'match-ok', token: 't', ride, passengers: [adult] });

  // They were bought before this server began to send mails.
  world.state.mails = [];
}
