import type { Service } from '#core/api/records';
import { roundPrice } from '#core/utils/price';

export function isSaleableService(service?: Service | null) {
  if (!service) return false;
  // Such a train can be chosen, to show the message that replaces its packages.
  if (service.messageUfrKelm) return true;
  return !service.full && !!service.packages && (!!service.price || service.price === 0);
}

export function getServiceInfos(service?: Service | null) {
  if (!service) return undefined;

  const { departureStation, arrivalStation, segments } = service;
  return {
    date: departureStation.departureTimestamp,
    price: roundPrice(service.price ?? 0),
    departureStation,
    arrivalStation,
    segments,
  };
}
