import type { BookingRecord, Direction, Segment, Travel } from '#core/api/records';

export const toProductSearchRequestParams = (
  travel: Travel,
  booking: BookingRecord,
  direction: Direction,
  vedereviroMatchingId?: string,
) => ({
  segments: travel.segments.map(segment => ({ ...trainOf(segment), options: segment.options })),
  passengers: booking.passengers,
  direction,
  vedereviroMatchingId,
});

export const toAfterSaleProductSearchRequestParams = (
  direction: Direction,
  booking: BookingRecord,
  travel: Travel,
  isExchangeTunnel?: boolean,
) => ({
  segments: travel.segments.map(trainOf),
  direction,
  passengers: booking.passengers.map(({ id, type, discountCards, disabilityType }) => ({
    id,
    type,
    discountCards,
    disabilityType,
  })),
  ...(isExchangeTunnel ? {} : { isUpgradable: travel.canUpgrade }),
});

const trainOf = (segment: Segment) => ({
  departureTimestamp: segment.departureStation.departureTimestamp,
  destination: segment.arrivalStation.UICStationCode,
  origin: segment.departureStation.UICStationCode,
  comfortZone: segment.comfortZoneCode,
  productFamily: segment.productFamilyId,
  serviceIdentifier: segment.serviceIdentifier,
  serviceDate: segment.serviceDate,
  serviceName: segment.serviceName,
});
