import type { Travel } from '#core/api/records';

/** A journey, as the seller's form offers it for resale. */
export const offerOf = ({ departureStation, arrivalStation, segments, serviceDate }: Travel) => ({
  departureStationUic: departureStation.UICStationCode,
  arrivalStationUic: arrivalStation.UICStationCode,
  serviceName: segments[0]!.serviceName,
  serviceDate,
});
