import { type SaleTypes, Store } from '@zenta/core';

type Party = Partial<Pick<SaleTypes.JourneySearchParams, 'passengers' | 'nbBabies' | 'nbAnimal'>>;

/** In the order in which the summary names them. */
export function passengersCountOf({ passengers = [], nbBabies, nbAnimal }: Party = {}) {
  const { adults, children } = Store.Sale.utils.passengerTypesToCount(passengers);
  return { adults, children, nbBabies: Number(nbBabies ?? 0), pets: Number(nbAnimal ?? 0) };
}

export type PassengersCount = ReturnType<typeof passengersCountOf>;
