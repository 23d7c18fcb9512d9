import type { BookedStation, Direction, Travel } from '#core/api/records';
import {
  asPackage,
  asSelectedOptions,
  asService,
  flexOptionOf,
} from '#core/booking/afterSale/bookedJourney';
import { byDirection } from '#core/booking/directions';
import { isZentaSlow } from '#core/booking/trains';
import { createSelector, selectorFactory } from '#core/store/selectors';
import type { RootState } from '#core/store/state';
import { stationsMapSelector } from '#core/store/stations/selectors';
import { serviceHasLegacyPackage } from '#core/utils/packages';
import { bookingSelector, reader } from './record';

type Ends = Pick<Travel, 'departureStation' | 'arrivalStation'>;

const endsOf = <Value>(ends: Ends | undefined, read: (station: BookedStation) => Value) => ({
  departure: ends && read(ends.departureStation),
  arrival: ends && read(ends.arrivalStation),
});

const namesOf = (ends?: Ends) => endsOf(ends, ({ name }) => name);
const citiesOf = (ends?: Ends) => endsOf(ends, ({ city, name }) => city || name);

export const bookingCitiesSelector = createSelector(bookingSelector, booking => ({
  outboundCities: citiesOf(booking?.outbound),
  inboundCities: booking?.inbound ? citiesOf(booking.inbound) : undefined,
}));

export const bookingStationNamesSelector = createSelector(bookingSelector, booking => ({
  outboundNames: namesOf(booking?.outbound),
  inboundNames: booking?.inbound ? namesOf(booking.inbound) : undefined,
}));

export const bookingStationNamesByDirectionAndSegmentSelector = reader.forSegment(namesOf);

const bookingServiceStationsSelector = (direction: Direction) =>
  createSelector(reader.travelSelector(direction), stationsMapSelector, (travel, stations) => {
    const { departure, arrival } = endsOf(
      travel ?? undefined,
      ({ UICStationCode }) => stations.get(UICStationCode)?.station,
    );
    return { origin: departure, destination: arrival };
  });

export const bookingStationsSelector = createSelector(
  bookingServiceStationsSelector('outbound'),
  bookingServiceStationsSelector('inbound'),
  (outbound, inbound) => ({ outbound, inbound }),
);

export const bookingArrivalTimeSelector = reader.forDirection(
  travel => travel?.arrivalStation.arrivalTimestamp,
);

export const bookingServiceIsZentaSlowSelector = reader.forSegment(isZentaSlow);
export const bookingServiceHasZentaSlowSelector = reader.fromTrains(trains =>
  trains.some(isZentaSlow),
);

export const hasLegacyPackage = reader.forDirection(serviceHasLegacyPackage);
export const bookingPackageInfoSelector = reader.forDirection(asPackage);

export const bookingServicesSelector = createSelector(bookingSelector, booking =>
  byDirection(direction => asService(booking?.[direction], direction)),
);

export const getAfterSaleServiceFromFirstSegmentBooking = selectorFactory(
  (direction: Direction) => (state: RootState) => bookingServicesSelector(state)[direction],
);

export const bookingServiceIdentifier = reader.forDirection(travel =>
  travel?.segments.map(({ serviceIdentifier }) => serviceIdentifier).join(''),
);

export const bookingHasFlexOptionSelector = reader.forDirection(travel => !!flexOptionOf(travel));
export const bookingSelectedOptionsSelector = reader.forDirection(asSelectedOptions);

const requiredOptionsOf = reader.forSegment(segment => segment?.requiredOptions);

export const afterSaleBookingOutboundRequiredOptionsSelector = requiredOptionsOf('outbound', 0);
export const afterSaleBookingInboundRequiredOptionsSelector = requiredOptionsOf('inbound', 0);
