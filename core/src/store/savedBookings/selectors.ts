import type { BookingRecord, BookingSummaryRecord } from '#core/api/records';
import { getCartInfos } from '#core/booking/cart/cartInfos';
import { minuteSelector } from '#core/store/resume';
import { createClockSelector, createSelector, selectorFactory } from '#core/store/selectors';
import type { RootState } from '#core/store/state';
import { stationsSelector } from '#core/store/stations/selectors';
import { bookings } from '#core/store/user/bookings';
import { nextTripBooking } from '#core/booking/trips';
import { groupAndSortBookingsByPastState } from './age';
import { isReadable, needsTickets } from './copies';
import { nextDepartureTripWithServiceInfo, savedBookingToNextDepartureTrip } from './nextTrip';
import { savedBookingToBookingSummary } from './summary';

const { selectors: ofAccount } = bookings;

export const savedBookingsSlice = (state: RootState) => state.savedBookings;

export const savedBookingsByNumberSelector = (state: RootState) =>
  savedBookingsSlice(state).bookingsByNumber;
export const savedTicketsByNumberSelector = (state: RootState) =>
  savedBookingsSlice(state).ticketsByNumber;
export const serviceInfoSelector = (state: RootState) => savedBookingsSlice(state).serviceInfo;
export const fetchTicketsStatusSelector = (state: RootState) =>
  savedBookingsSlice(state).fetchTicketsStatus;

/** A copy that cannot be read is left out until a refresh has repaired it. */
const bookingsSelector = createSelector(savedBookingsByNumberSelector, byNumber =>
  Object.values(byNumber).filter(isReadable),
);

const groupedAndSortedBookingsSelector = createClockSelector(
  bookingsSelector,
  stationsSelector,
  minuteSelector,
  (bookings, stations) => {
    const { old, upcoming } = groupAndSortBookingsByPastState(bookings);
    const summaryOf = (booking: BookingRecord) => savedBookingToBookingSummary(booking, stations);
    return { old: old.map(summaryOf), upcoming: upcoming.map(summaryOf) };
  },
);

export const oldBookingsSelector = (state: RootState) =>
  groupedAndSortedBookingsSelector(state).old;
export const upcomingBookingsSelector = (state: RootState) =>
  groupedAndSortedBookingsSelector(state).upcoming;

/** The account's bookings, and those that only the device holds, such as a guest's. */
const allBookingsSelector = createSelector(
  ofAccount.upcomingBookingsSelector,
  ofAccount.oldBookingsSelector,
  groupedAndSortedBookingsSelector,
  (upcoming, old, onDevice) => {
    const known = new Set([...upcoming, ...old].map(({ bookingReference }) => bookingReference));
    const isOther = ({ bookingReference }: BookingSummaryRecord) => !known.has(bookingReference);
    return {
      upcoming: [...upcoming, ...onDevice.upcoming.filter(isOther)].sort(byDay),
      old: [...old, ...onDevice.old.filter(isOther)].sort((one, other) => byDay(other, one)),
    };
  },
);

const dayOf = ({ trainOutboundTravelDate, trainInboundTravelDate }: BookingSummaryRecord) =>
  trainOutboundTravelDate || trainInboundTravelDate || '';

const byDay = (one: BookingSummaryRecord, other: BookingSummaryRecord) =>
  dayOf(one) < dayOf(other) ? -1 : Number(dayOf(one) > dayOf(other));

export const allUpcomingBookingsSelector = (state: RootState) =>
  allBookingsSelector(state).upcoming;
export const allOldBookingsSelector = (state: RootState) => allBookingsSelector(state).old;

/** A payment may still go through, or a ticket to come is missing or in doubt. */
export const isNewsAwaitedSelector = createClockSelector(
  savedBookingsSlice,
  minuteSelector,
  ({ bookingsByNumber, ticketsByNumber, purchases }) =>
    !!purchases?.length ||
    groupAndSortBookingsByPastState(
      Object.values(bookingsByNumber).filter(isReadable),
    ).upcoming.some(
      booking =>
        booking.paymentPending || needsTickets(booking, ticketsByNumber[booking.bookingNumber]),
    ),
);

export const nextDepartureTripSelector = createClockSelector(
  bookingsSelector,
  stationsSelector,
  serviceInfoSelector,
  minuteSelector,
  (bookings, stations, serviceInfo) => {
    const trips = groupAndSortBookingsByPastState(bookings).upcoming.flatMap(
      booking => savedBookingToNextDepartureTrip(booking, stations) ?? [],
    );
    return nextDepartureTripWithServiceInfo(nextTripBooking(trips), serviceInfo);
  },
);

export const nextDepartureTripTicketsSelector = createSelector(
  nextDepartureTripSelector,
  savedTicketsByNumberSelector,
  (trip, tickets) => (trip && tickets[trip.bookingReference]?.[trip.direction]?.segments) ?? null,
);

/** What a page of tickets shows. Trains, seats and codes belong together, also while it is open. */
export const savedTripSelector = selectorFactory((bookingNumber: string) =>
  createSelector(
    (state: RootState) => savedBookingsByNumberSelector(state)[bookingNumber],
    (state: RootState) => savedTicketsByNumberSelector(state)[bookingNumber],
    stationsSelector,
    (booking, tickets, stations) =>
      booking && isReadable(booking)
        ? {
            booking,
            tickets,
            outbound: getCartInfos({ direction: 'outbound', booking, stations }),
            inbound: getCartInfos({ direction: 'inbound', booking, stations }),
          }
        : undefined,
  ),
);

/** The open booking is the copy on the device, since it could not be read. */
export const isCopyShownSelector = (state: RootState) =>
  !!state.afterSale.booking.data &&
  savedBookingsSlice(state).shownCopy === state.afterSale.booking.data.bookingNumber;

/** The ticket may be offered for resale, and is not on offer yet. */
export const canShowNextDepartureResaleBannerSelector = createSelector(
  nextDepartureTripSelector,
  (state: RootState) => savedBookingsSlice(state).vedereviroAvailability.afterSaleBooking,
  (trip, booking) => {
    if (!trip || booking?.bookingNumber !== trip.bookingReference) return false;
    const resale = booking[trip.direction]?.vedereviro;
    return !!resale?.canVedereviro && resale.waitingSlot === null;
  },
);
