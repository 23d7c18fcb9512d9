import type { Day, Passenger, Travel } from '#core/api/records';
import { type CartOption, OptionIds } from '#core/booking/bookedOptions';
import { getSegmentsPassengersSeat, type SegmentSeats } from '#core/booking/seats';
import type { CartSegment } from './cartInfos';

interface Added {
  quantity: number;
  unitPrice: number;
}

/** What is being added to one direction and has not been paid yet. */
export interface ProvisionalPassengersAndOptions {
  animals?: Added;
  children?: Added & { passengers: { name: string; birthDate?: Day | null }[] };
  options: CartOption[];
  passengersSeats?: SegmentSeats[];
  seatmapProvisionalPriceDifference?: number;
  upgradeProvisionalTotalPrice?: number;
}

/** Pets and seats are booked as options, but have lines of their own. */
const LISTED_APART = ['ANEWANI_GLOB_ALL_01', OptionIds.SEATMAP];

export function getProvisionalPassengersAndOptions(
  travel: Travel,
  passengers: readonly Passenger[],
  cartInfoSegments: readonly CartSegment[],
) {
  return unlessEmpty({
    animals: addedAnimals(travel),
    children: addedChildren(travel, passengers),
    options: addedOptions(travel),
    passengersSeats: getSegmentsPassengersSeat({
      passengers,
      cartInfoSegments,
      provisionalsOnly: true,
    }),
    seatmapProvisionalPriceDifference: travel.seatmapPriceDifference,
    upgradeProvisionalTotalPrice: travel.upgradeProvisionalTotalPrice ?? undefined,
  });
}

export function unlessEmpty(additions: ProvisionalPassengersAndOptions) {
  const { animals, children, options, passengersSeats, upgradeProvisionalTotalPrice } = additions;
  const hasUpgrade = typeof upgradeProvisionalTotalPrice === 'number';
  const addsSomething = animals || children || passengersSeats || options.length > 0 || hasUpgrade;
  return addsSomething ? additions : undefined;
}

const addedAnimals = ({ addedAnimalProvisionalCount: quantity, animalProvisionalPrice }: Travel) =>
  quantity ? { quantity, unitPrice: (animalProvisionalPrice ?? 0) / quantity } : undefined;

function addedChildren({ addedPassengers }: Travel, passengers: readonly Passenger[]) {
  if (!addedPassengers?.passengers?.length) return undefined;

  return {
    quantity: addedPassengers.passengers.length,
    unitPrice: addedPassengers.unitPrice,
    passengers: addedPassengers.passengers.map(({ passengerId }) => {
      const child = passengers.find(({ id }) => id === passengerId);
      return {
        name: `${child?.firstName ?? ''} ${child?.lastName ?? ''}`,
        birthDate: child?.birthDate,
      };
    }),
  };
}

const addedOptions = ({ options }: Travel) =>
  (options ?? []).flatMap(({ addedProvisionalCount, ...option }) =>
    addedProvisionalCount && !LISTED_APART.includes(option.optionName)
      ? [{ ...option, quantity: addedProvisionalCount }]
      : [],
  );
