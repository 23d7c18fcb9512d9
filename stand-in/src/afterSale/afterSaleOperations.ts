/*
 * Answers the requests about a booking that is already sold, as a table that pairs routes with
 * handlers. afterSale finds the booking for the call and hands both to the handler, and
 * afterSaleChange builds on it by running a change and then answering with the new record. New
 * contacts and vouchers go into the cart of a pending change, so the firm cart is not their
 * target. Reads differ in whether they show that change, hide it or drop it.
 */
import { soldBooking } from '../bookings/access';
import type { Booking } from '../bookings/booking';
import { updateContacts, updateOptins } from '../bookings/contacts';
import { journeyIn } from '../bookings/journeys';
import { confirm } from '../bookings/life';
import { ticketsOf } from '../bookings/tickets';
import { ownerOf } from '../frame/bearers';
import { day, direction } from '../frame/input';
import type { Call, Operation, Operations } from '../frame/operation';
import type { Route } from '../frame/routing';
import { applyVoucher, removeVoucher } from '../payment/vouchers';
import { pairFields } from '../railway/input';
import { serviceInfo } from '../railway/running';
import { findTrain } from '../railway/timetable';
import { CALENDAR_DAYS, dayPrices, windowOf } from '../search/prices';
import { afterSaleRecord, firmRecord } from './afterSaleRecord';
import { cancel, changePassengers, dropChange, pendingChange } from './changes';
import { exchangeDemand, exchangeFields, rebook, searchExchange } from './exchange';
import { addAssistances, addOptions, searchProducts, upgradeService } from './extras';

/**
 * These settings are spread after the default bearer, so an entry can replace 'B' with another
 * one.
 */
type More = Partial<Pick<Operation, 'bearer' | 'refusals'>>;

/** An operation on a booking that the caller holds. */
export const afterSale = <Data>(
  route: Route,
  handle: (call: Call, booking: Booking) => Data,
  more?: More,
): Operation<Data> => ({
  route,
  bearer: 'B',
  ...more,
  // The booking is looked up before the handler starts, so if soldBooking throws, the handler does
  // not run and nothing is changed.
  handle: call => handle(call, soldBooking(call)),
});

/** An operation that changes such a booking, and returns it as it is afterwards. */
export const afterSaleChange = (
  route: Route,
  change: (call: Call, booking: Booking) => void,
  more?: More,
) =>
  afterSale(
    route,
    (call, booking) => {
      // The change works on the booking itself and its return value is ignored. The record must be
      // built after it, or the answer would show the state from before.
      change(call, booking);
      return afterSaleRecord(call, booking);
    },
    more,
  );

/**
 * `satisfies` checks the entries against Operations but keeps the Data type of each, which a type
 * annotation would lose.
 */
export const afterSaleOperations = {
  afterSaleGetBooking: afterSale(
    'GET /AfterSale/{bookingNumber}/booking',
    (call, booking) => {
      // The home tab reads bookings with tokens of its own, while a change may be under way.
      if (booking.change?.owner === ownerOf(call.caller)) dropChange(booking);
      // Another owner's change may still be pending at this point, so the answer is built without
      // it.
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
    // Drops the change whoever owns it, unlike the read above, which first compares the owners.
    dropChange(booking);
    return firmRecord(call, booking);
  }),

  afterSaleConfirmBooking: afterSaleChange('GET /AfterSale/{bookingNumber}/confirm', confirm, {
    refusals: 'booking',
  }),

  afterSaleJourneySearch: afterSale(
    'POST /AfterSale/{bookingNumber}/journeysearch',
    searchExchange,
  ),

  afterSaleGetCalendarPrices: afterSale(
    'POST /afterSale/{bookingNumber}/Calendar/prices',
    (call, booking) => {
      const query = call.body({
        ...pairFields,
        ...exchangeFields,
        direction,
        begin: day,
        end: day,
      });
      const days = windowOf(query.begin, query.end, CALENDAR_DAYS);
      // The demand comes from the booking and the direction, so these are prices for an exchange
      // of that journey, comparable with those of the exchange search.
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
        // The rides come from the firm cart, not from a pending change. flatMap drops the empty
        // list of a train that is not found, so two legs with one unknown train give the
        // information of the other alone, and positions in the answer need not match the legs.
        const train = findTrain(call, ride.number, ride.day);
        return train ? serviceInfo(call, train, ride.from, ride.to) : [];
      }),
  ),
} satisfies Operations;
