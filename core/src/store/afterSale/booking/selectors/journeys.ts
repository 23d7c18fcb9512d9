import type { BookedStation, Direction, Travel } from '#core/api/records';
import {
  asPackage,
  asSelectedOptions,
  asService,
  flexOptionOf,
} from '#core/booking/afterSale/bookedJourney';
import { getExchangeSearchParams } from '#core/booking/afterSale/exchangeSearch';
import { byDirection } from '#core/booking/directions';
import { isZentaSlow } from '#core/booking/trains';
import { createSelector, selectorFactory } from '#core/store/selectors';
import type { RootState } from '#core/store/state';
import { stationsMapSelector } from '#core/store/stations/selectors';
import { serviceHasLegacyPackage } from '#core/booking/legacyPackages';
import { journeySearchParamsSelector } from '../../journeySearch/state';
import { isOutboundAndInboundExchangeTunnelSelector } from '../../navigation/state';
import { bookingSelector, reader } from './record';

type Ends = Pick<Travel, 'departureStation' | 'arrivalStation'>;

const endsOf = <Value>(ends: Ends | undefined, read: (station: BookedStation) => Value) => ({
  departure: ends && read(ends.departureStation),
  arrival: ends && read(ends.arrivalStation),
});

const namesOf = (ends?: Ends) => endsOf(ends, ({ name }) => name);
const citiesOf = (ends?: Ends) => endsOf(ends, ({ city, name }) => city || name);

const bookingCitiesSelector = createSelector(bookingSelector, booking => ({
  outboundCities: citiesOf(booking?.outbound),
  inboundCities: booking?.inbound ? citiesOf(booking.inbound) : undefined,
}));

const bookingStationNamesSelector = createSelector(bookingSelector, booking => ({
  outboundNames: namesOf(booking?.outbound),
  inboundNames: booking?.inbound ? namesOf(booking.inbound) : undefined,
}));

const bookingStationNamesByDirectionAndSegmentSelector = reader.forSegment(namesOf);

const bookingServiceStationsSelector = (direction: Direction) =>
  createSelector(reader.travelSelector(direction), stationsMapSelector, (travel, stations) => {
    const { departure, arrival } = endsOf(
      travel ?? undefined,
      ({ UICStationCode }) => stations.get(UICStationCode)?.station,
    );
    return { origin: departure, destination: arrival };
  });

const bookingStationsSelector = createSelector(
  bookingServiceStationsSelector('outbound'),
  bookingServiceStationsSelector('inbound'),
  (outbound, inbound) => ({ outbound, inbound }),
);

const bookingArrivalTimeSelector = reader.forDirection(
  travel => travel?.arrivalStation.arrivalTimestamp,
);

const bookingServiceIsZentaSlowSelector = reader.forSegment(isZentaSlow);
export const bookingServiceHasZentaSlowSelector = reader.fromTrains(trains =>
  trains.some(isZentaSlow),
);

const hasLegacyPackage = reader.forDirection(serviceHasLegacyPackage);
const bookingPackageInfoSelector = reader.forDirection(asPackage);

const bookingServicesSelector = createSelector(bookingSelector, booking =>
  byDirection(direction => asService(booking?.[direction], direction)),
);

const getAfterSaleServiceFromFirstSegmentBooking = selectorFactory(
  (direction: Direction) => (state: RootState) => bookingServicesSelector(state)[direction],
);

const bookingServiceIdentifier = reader.forDirection(travel =>
  travel?.segments.map(({ serviceIdentifier }) => serviceIdentifier).join(''),
);

const bookingHasFlexOptionSelector = reader.forDirection(travel => !!flexOptionOf(travel));
const bookingSelectedOptionsSelector = reader.forDirection(asSelectedOptions);

const requiredOptionsOf = reader.forSegment(segment => segment?.requiredOptions);

const afterSaleBookingOutboundRequiredOptionsSelector = requiredOptionsOf('outbound', 0);
const afterSaleBookingInboundRequiredOptionsSelector = requiredOptionsOf('inbound', 0);

/** Returns a function of the direction, whose results keep their identity between two renders. */
export const bookingParamsSelector = createSelector(
  bookingSelector,
  bookingStationsSelector,
  (state: RootState) =>
    // The return that stays has the booked day, whatever was searched before.
    isOutboundAndInboundExchangeTunnelSelector(state)
      ? journeySearchParamsSelector(state)?.inboundDate
      : undefined,
  (booking, stations, searchedInboundDate) => {
    const params = byDirection(direction =>
      getExchangeSearchParams(direction, {
        booking,
        stations: stations[direction],
        searchedInboundDate,
      }),
    );
    return (direction: Direction) => params[direction];
  },
);

export const journeysSelectors = {
  bookingCitiesSelector,
  bookingStationNamesSelector,
  bookingStationNamesByDirectionAndSegmentSelector,
  bookingStationsSelector,
  bookingArrivalTimeSelector,
  bookingServiceIsZentaSlowSelector,
  bookingServiceHasZentaSlowSelector,
  hasLegacyPackage,
  bookingPackageInfoSelector,
  bookingServicesSelector,
  getAfterSaleServiceFromFirstSegmentBooking,
  bookingServiceIdentifier,
  bookingHasFlexOptionSelector,
  bookingSelectedOptionsSelector,
  afterSaleBookingOutboundRequiredOptionsSelector,
  afterSaleBookingInboundRequiredOptionsSelector,
  bookingParamsSelector,
};
