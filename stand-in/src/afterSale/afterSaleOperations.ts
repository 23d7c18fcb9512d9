import type { APITypes } from '@zenta/core';
import { soldBooking } from '../bookings/access';
import { cartsOf, currentCart, DIRECTIONS, touch, type Booking } from '../bookings/booking';
import { updateContacts, updateOptins } from '../bookings/contacts';
import { journeyIn } from '../bookings/journeys';
import { confirm, isSettled } from '../bookings/life';
import {
  changeOptions,
  offeredProducts,
  offeredSeatMaps,
  optionChanges,
} from '../bookings/options';
import { ticketsOf } from '../bookings/tickets';
import { ownerOf } from '../frame/bearers';
import { day, direction, flag, listOf, optional, record, text, withDefault } from '../frame/input';
import type { Call, Operation, Operations } from '../frame/operation';
import { refuse } from '../frame/refusal';
import type { Route } from '../frame/routing';
import { applyVoucher, removeVoucher } from '../payment/vouchers';
import { familyName, familyTagline } from '../railway/families';
import { isAdult, PLUS_PRICE } from '../railway/fares';
import { listBetween, single } from '../railway/input';
import { serviceInfo } from '../railway/running';
import { findTrain } from '../railway/timetable';
import { CALENDAR_DAYS, dayPrices, windowOf } from '../search/prices';
import { pairFields } from '../search/results';
import { afterSaleRecord, firmRecord } from './afterSaleRecord';
import {
  cancel,
  changePassengers,
  checkAllowed,
  dropChange,
  pendingChange,
  upgrade,
} from './changes';
import { exchangeDemand, rebook, searchExchange } from './exchange';
import { journeyRules, upgradableLegs } from './rules';

type More = Partial<Pick<Operation, 'bearer' | 'refusals'>>;

/** An operation on a booking that the caller holds. */
export const afterSale = <Answer>(
  route: Route,
  answer: (call: Call, booking: Booking) => Answer,
  more?: More,
): Operation<Answer> => ({
  route,
  bearer: 'B',
  ...more,
  answer: call => answer(call, soldBooking(call)),
});

/** One that answers with the booking as it is afterwards. */
export const afterSaleChange = (
  route: Route,
  change: (call: Call, booking: Booking) => void,
  more?: More,
) =>
  afterSale(
    route,
    (call, booking) => {
      change(call, booking);
      return afterSaleRecord(call, booking);
    },
    more,
  );

function searchProducts(call: Call, booking: Booking): APITypes.ProductSearchAnswer {
  const asked = call.body({ direction, isUpgradable: optional(flag) });
  const cart = currentCart(booking);
  const journey = journeyIn(cart, asked.direction);
  const { canUpgrade, canChangeSeat } = journeyRules(call, booking, asked.direction);
  const name = familyName(call, 'PLUS');
  const optionUpgrade = {
    optionName: 'upgrade',
    productCode: 'ADD_PLUS_GLOB',
    name,
    shortname: name,
    description: familyTagline(call, 'PLUS'),
    quantity: cart.passengers.filter(isAdult).length,
    minQuantity: 0,
    price: PLUS_PRICE * upgradableLegs(journey).length,
  };

  return {
    options: offeredProducts(call, cart.passengers, journey.options),
    optionUpgrade: canUpgrade && asked.isUpgradable !== false ? optionUpgrade : null,
    ...offeredSeatMaps(call, journey.legs, cart.passengers, canChangeSeat),
  };
}

function addOptions(call: Call, booking: Booking) {
  const wanted = call.body({ direction, options: optionChanges, upgrade: optional(flag) });
  const { canAddOption } = journeyRules(call, booking, wanted.direction);
  checkAllowed(canAddOption);

  const { cart } = pendingChange(call, booking);
  const journey = journeyIn(cart, wanted.direction);
  changeOptions(journey, wanted.options, cart.passengers);
  // The traveller may come back to the form and send it again.
  const isUpgrading = journey.legs.some(leg => leg.isUpgrading);
  if (wanted.upgrade && !isUpgrading) upgrade(call, booking, wanted.direction);
}

function upgradeService(call: Call, booking: Booking) {
  const trainIds = call.body({ services: single(record({ id: text })) }).services.id.split('|');
  const way = DIRECTIONS.find(each =>
    currentCart(booking)[each]?.legs.some(({ ride }) => trainIds.includes(ride.id)),
  );
  upgrade(call, booking, way ?? refuse(404, 'The booking has no such train'));
}

/** Free, and so firm at once. */
function addAssistances(call: Call, booking: Booking) {
  const assistances = withDefault(listOf(record({ passengerId: text })), []);
  const { services } = call.body({
    services: listBetween(1, 2, record({ direction, assistances })),
  });

  for (const service of services) {
    checkAllowed(journeyRules(call, booking, service.direction).isOpen);
    const assisted = service.assistances.map(({ passengerId }) => passengerId);
    if (!assisted.every(id => booking.cart.passengers.some(passenger => passenger.id === id)))
      refuse(400, 'The booking has no such passenger');
    for (const cart of cartsOf(booking))
      journeyIn(cart, service.direction).assisted = assisted.length > 0 ? assisted : undefined;
  }
  touch(call, booking);
}

export const afterSaleOperations: Operations = {
  afterSaleGetBooking: afterSale(
    'GET /AfterSale/{bookingNumber}/booking',
    (call, booking) => {
      // The home tab reads bookings with tokens of its own, while a change may be under way.
      if (booking.change?.owner === ownerOf(call.caller)) dropChange(booking);
      return firmRecord(call, booking);
    },
    { refusals: 'booking' },
  ),

  afterSaleGetBookingWithoutRevert: afterSale(
    'GET /AfterSale/{bookingNumber}/bookingWithoutRevert',
    afterSaleRecord,
    { refusals: 'booking' },
  ),

  afterSaleRevertBooking: afterSale('DELETE /AfterSale/{bookingNumber}/revert', (call, booking) => {
    dropChange(booking);
    return firmRecord(call, booking);
  }),

  afterSaleConfirmBooking: afterSaleChange(
    'GET /AfterSale/{bookingNumber}/confirm',
    (call, booking) => {
      if (!isSettled(booking)) confirm(call, booking);
    },
    { refusals: 'booking' },
  ),

  afterSaleJourneySearch: afterSale(
    'POST /AfterSale/{bookingNumber}/journeysearch',
    searchExchange,
  ),

  afterSaleGetCalendarPrices: afterSale(
    'POST /afterSale/{bookingNumber}/Calendar/prices',
    (call, booking) => {
      const query = call.body({ ...pairFields, direction, begin: day, end: day });
      const days = windowOf(query.begin, query.end, CALENDAR_DAYS);
      return dayPrices(call, query, days, exchangeDemand(call, booking, query.direction));
    },
  ),

  afterSaleRebookBooking: afterSaleChange('POST /AfterSale/{bookingNumber}/rebook', rebook),
  afterSaleProductSearch: afterSale(
    'POST /AfterSale/{bookingNumber}/productsearch',
    searchProducts,
  ),
  afterSaleAddOptions: afterSaleChange('POST /AfterSale/{bookingNumber}/addOptions', addOptions),
  afterSaleUpgradeBooking: afterSaleChange(
    'POST /AfterSale/{bookingNumber}/upgrade',
    upgradeService,
  ),
  afterSaleUpdateOptins: afterSaleChange(
    'POST /AfterSale/{bookingNumber}/updateOptins',
    updateOptins,
  ),

  afterAddBookingPassengers: afterSaleChange(
    'POST /AfterSale/{bookingNumber}/addPassengers',
    changePassengers,
  ),

  afterSaleAddAssistances: afterSaleChange(
    'POST /AfterSale/{bookingNumber}/addAssistances',
    addAssistances,
  ),

  afterSaleUpdateContacts: afterSaleChange(
    'POST /AfterSale/{bookingNumber}/updatecontacts',
    (call, booking) => updateContacts(call, pendingChange(call, booking).cart),
  ),

  afterSaleAddVoucher: afterSaleChange(
    'POST /AfterSale/{bookingNumber}/addvoucher',
    (call, booking) => applyVoucher(call, pendingChange(call, booking).cart),
    { refusals: 'voucher' },
  ),

  afterSaleDeleteVoucher: afterSaleChange(
    'DELETE /AfterSale/{bookingNumber}/deletevoucher',
    (call, booking) => removeVoucher(call, pendingChange(call, booking).cart),
  ),

  afterSaleCancelJourneysBooking: afterSaleChange(
    'POST /AfterSale/{bookingNumber}/cancelJourneys',
    cancel,
  ),

  afterSaleGetTickets: afterSale('GET /AfterSale/{bookingNumber}/getTickets', ticketsOf),

  afterSaleGetServiceInfo: afterSale(
    'POST /AfterSale/{bookingNumber}/GetServiceInfo',
    (call, { cart }) =>
      journeyIn(cart, call.body({ direction }).direction).legs.flatMap(({ ride }) => {
        const train = findTrain(call, ride.number, ride.day);
        return train ? serviceInfo(call, train, ride.from, ride.to) : [];
      }),
  ),
};
