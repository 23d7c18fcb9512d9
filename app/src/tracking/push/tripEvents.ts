import type { APITypes, CartDetailsTypes } from '@zenta/core';
import { fireAndForget } from '#app/phone/fireAndForget';
import type { Stretch } from '#app/tracking/trackedBooking';
import type { EventData } from './eventData';
import { pushMessaging } from './pushMessaging';

type Cart = CartDetailsTypes.CartInfos;

const journeyData = (direction: APITypes.Direction, cart: Cart) => ({
  [`${direction}DepartureDate`]: cart.origin.timestamp,
  [`${direction}DepartureCity`]: cart.origin.name,
  [`${direction}ArrivalDate`]: cart.destination.timestamp,
  [`${direction}ArrivalCity`]: cart.destination.name,
  [`${direction}SelectedPackage`]: cart.type,
  [`${direction}Options`]: cart.options.map(({ optionName }) => optionName),
});

const travellerCounts = (cart: Cart) => ({
  totalPassengerCount: cart.totalPayingPassenger,
  adultCount: cart.nbAdults,
  childrenCount: cart.passengers.children?.count ?? 0,
  animalCount: cart.animals.count,
});

const tripData = (outbound: Cart, inbound?: Cart) => ({
  ...journeyData('outbound', outbound),
  ...(inbound && journeyData('inbound', inbound)),
  ...travellerCounts(outbound),
});

/** Reads the data within the call that may fail: a report must not break its page. */
const track = (name: string, read: () => EventData) =>
  fireAndForget(() => pushMessaging.trackEvent(name, read()), `No push event "${name}"`);

export const trackJourneyChosen = ({ departureStation, arrivalStation }: Stretch) =>
  track('started_trip_selection', () => ({
    departureDate: departureStation.departureTimestamp,
    departureCity: departureStation.name,
    arrivalDate: arrivalStation.arrivalTimestamp,
    arrivalCity: arrivalStation.name,
    departureStationUic: departureStation.UICStationCode,
    arrivalStationUic: arrivalStation.UICStationCode,
  }));

export const trackOptionsConfirmed = (cart: Cart) =>
  track('started_trip_selection_2', () => ({
    ...journeyData(cart.direction, cart),
    ...travellerCounts(cart),
  }));

export const trackTripBooked = (outbound: Cart, inbound?: Cart) =>
  track('booked_trip_2', () => tripData(outbound, inbound));

export const trackTicketsShown = (outbound: Cart, inbound?: Cart) =>
  track('downloaded_ticket_2', () => ({
    ...tripData(outbound, inbound),
    // This event counts the adults who pay the full fare.
    adultCount: outbound.passengersSummary.adults?.count || 1,
  }));
