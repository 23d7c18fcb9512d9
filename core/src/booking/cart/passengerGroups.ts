import type { BookingRecord, Passenger, Travel } from '#core/api/records';
import { holdsMilitaryCard, holdsPoliceCard } from '#core/booking/discountCards';
import {
  getPassengerInfo,
  getPassengersInfo,
  getPassengersName,
  type PassengerInfo,
  type Seating,
} from '#core/booking/passengerInfo';
import { passengerTypesToCount } from '#core/booking/passengers';
import { isCancelled } from '#core/booking/trains';
import { TRAVELERS_TYPE } from '#core/booking/travelers';
import { roundedOrZero } from './prices';

export interface CartPassengerGroup {
  count: number;
  totalPrice: number;
  names: string[];
  info: PassengerInfo[];
}

/** The passengers by age, each group with what all its members pay. */
export interface CartPassengers {
  adults: CartPassengerGroup;
  children?: CartPassengerGroup;
}

export interface CartAnimals {
  count: number;
  totalPrice: number;
}

export interface SummaryGroup {
  count: number;
  price: number;
  info: PassengerInfo[];
}

type Fare = 'adults' | 'militaries' | 'policemen' | 'children' | 'freeAccompanist';

/** The travellers by fare, each group with what one member pays. */
export type PassengersSummary = Partial<Record<Fare | 'animals', SummaryGroup>>;

export function cartPassengersOf(
  passengers: Passenger[],
  { totalAdultPrice, totalChildrenPrice }: Travel,
  seating: Seating,
): CartPassengers {
  const counts = passengerTypesToCount(passengers);
  const names = getPassengersName(passengers);
  const info = getPassengersInfo({ passengers, ...seating });

  const group = (profile: keyof CartPassengers, totalPrice: number) => ({
    count: counts[profile],
    totalPrice: roundedOrZero(totalPrice),
    names: names[profile],
    info: info[profile],
  });

  return {
    adults: group('adults', totalAdultPrice),
    ...(counts.children > 0 && { children: group('children', totalChildrenPrice) }),
  };
}

export function animalsOf({ nbAnimal }: BookingRecord, travel: Travel): CartAnimals {
  const hasAnimals = !!nbAnimal && travel.animalPrice !== null;
  return {
    count: hasAnimals ? nbAnimal - (travel.addedAnimalProvisionalCount ?? 0) : 0,
    totalPrice: roundedOrZero(travel.animalPrice),
  };
}

export function passengersSummaryOf(
  passengers: Passenger[],
  animals: CartAnimals,
  seating: Seating,
) {
  const hasCardHolder = passengers.some(({ disabilityType }) => disabilityType === 'DCH');
  const summary: PassengersSummary = {};

  for (const passenger of passengers) {
    for (const fare of faresOf(passenger, hasCardHolder)) {
      const group = (summary[fare] ??= {
        count: 0,
        price: fare === 'freeAccompanist' ? 0 : seatsPriceOf(passenger, seating),
        info: [],
      });
      group.count += 1;
      if (passenger.firstName || passenger.lastName) {
        group.info.push(getPassengerInfo({ passenger, ...seating }));
      }
    }
  }

  if (animals.count > 0) {
    summary.animals = { count: animals.count, price: animals.totalPrice / animals.count, info: [] };
  }
  return summary;
}

/** A passenger can be listed twice: a child with a military card, for one. */
function faresOf(passenger: Passenger, hasCardHolder: boolean) {
  const isMilitary = holdsMilitaryCard(passenger);
  const isPoliceman = holdsPoliceCard(passenger);
  const travelsFree = hasCardHolder && passenger.disabilityType === 'ACC';
  const paysInFull = !isMilitary && !isPoliceman && !travelsFree;

  const fares = [
    passenger.type === TRAVELERS_TYPE.ADULT && paysInFull && 'adults',
    isMilitary && 'militaries',
    isPoliceman && 'policemen',
    passenger.type === TRAVELERS_TYPE.CHILD && 'children',
    travelsFree && 'freeAccompanist',
  ] as const;

  return fares.filter(fare => fare !== false);
}

const seatsPriceOf = ({ id }: Passenger, { segments = [] }: Seating) =>
  segments
    .filter(train => !isCancelled(train))
    .flatMap(segment => segment.seatMapPassengers ?? [])
    .filter(({ passengerId }) => passengerId === id)
    .reduce((sum, { seatPrice }) => sum + (seatPrice ?? 0), 0);
