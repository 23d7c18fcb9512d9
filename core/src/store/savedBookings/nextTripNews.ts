// The home tab's requests about the next trip: live train status, and whether it can be resold.
import { put } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { Token } from '#core/api/records';
import { fromApiResponseToBookingToken } from '#core/store/afterSale/auth/workers';
import { ensureToken } from '#core/store/APIAuth';
import { isBooking } from '#core/store/bookingResponse';
import { ensureLocale } from '#core/store/locale';
import { call, select } from '#core/store/saga';
import { customerToken } from '#core/store/user/auth/crmToken';
import { getToday } from '#core/utils/time/date';
import { inParis } from '#core/utils/time/paris';
import { fetchedServiceInfo, refreshedNextTripVedereviroEligibility } from './actions';
import type { NextDepartureTrip } from './nextTrip';
import { nextDepartureTripSelector } from './selectors';

export function* loadServiceInfo() {
  const trip = yield* select(nextDepartureTripSelector);
  const departure = trip?.departure.departureTimestamp;
  if (!departure || !inParis(departure).isSame(getToday(), 'day')) return;

  const { bookingReference: bookingNumber, direction } = trip;
  const language = yield* ensureLocale();
  const ask = (token: Token) =>
    call(getApi().afterSaleGetServiceInfo, token, bookingNumber, direction, language);

  // This extends a short session all through the day of travel.
  const ofCustomer = yield* customerToken();
  let response = ofCustomer && (yield* ask(ofCustomer));
  // The booking may not be the customer's, or the back end may have ended the session.
  if (!response || response.problem === 'CLIENT_ERROR') {
    const ofBooking = yield* bookingTokenOf(trip, language);
    if (!ofBooking) return;
    response = yield* ask(ofBooking);
  }
  const data = response.ok ? response.data : undefined;
  yield put(fetchedServiceInfo({ bookingNumber, direction, data }));
}

export function* checkResaleEligibility() {
  const language = yield* ensureLocale();
  const trip = yield* select(nextDepartureTripSelector);
  if (!trip?.bookingReference) return;

  const token = yield* bookingTokenOf(trip, language);
  if (!token) return;

  const response = yield* call(
    getApi().afterSaleGetBooking,
    token,
    trip.bookingReference,
    language,
  );
  if (isBooking(response)) yield put(refreshedNextTripVedereviroEligibility(response.data));
}

/** For one request only: the store's token belongs to the booking that the traveller has opened. */
function* bookingTokenOf({ bookingReference, email }: NextDepartureTrip, language?: string) {
  const response = yield* call(
    getApi().getBookingTokenByBookingNumberAndEmail,
    yield* ensureToken(),
    { bookingNumber: bookingReference, email },
    language,
  );
  return response.ok && response.data
    ? fromApiResponseToBookingToken(response.data).token
    : undefined;
}
