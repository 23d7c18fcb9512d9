import { type JourneySearchTypes, Store, TSUtils, Validators } from '@zenta/core';
import type { DiscountCardRecord, TravelersFormValues } from '#app/routes';

type Traveler = JourneySearchTypes.Traveler;
type TravelerProfile = JourneySearchTypes.TravelerProfile;
type DiscountCards = TravelersFormValues['discountCards'];

type Party = { passengers: readonly Traveler[]; nbAnimal?: number; nbBabies?: number };

const { utils } = Store.Sale;

export function byType({ type }: Pick<Traveler, 'type'>): TravelerProfile {
  if (type === 'A') return 'adults';
  return type === 'C' ? 'children' : TSUtils.assertNever(type);
}

export const byPassengerKey = utils.passengerProfileToType;

const someoneHasDiscountCard = (passengers: readonly Traveler[]) =>
  passengers.some(({ discountCards }) => !!discountCards);

function passengersToDiscountCards(passengers: readonly Traveler[]) {
  const cards: DiscountCards = { adults: [], children: [] };
  for (const passenger of passengers) cards[byType(passenger)].push(passenger.discountCards?.[0]);
  return cards;
}

export const passengersAndPetsToFormValues = (
  passengers: readonly Traveler[],
  pets: number,
  nbBabies: number,
): TravelersFormValues => ({
  ...utils.passengerTypesAndPetsAndBabiesToPax(passengers),
  pets,
  nbBabies,
  discountCard: someoneHasDiscountCard(passengers),
  discountCards: passengersToDiscountCards(passengers),
});

/** Adults first. A card whose traveller has been removed since is left out. */
export function formValuesToPassengers(values: TravelersFormValues): Traveler[] {
  const passengers = utils.paxParamsToPassengerTypes(values);

  return (['adults', 'children'] as const).flatMap(profile =>
    passengers
      .filter(({ type }) => type === byPassengerKey(profile))
      .map((passenger, index) => {
        const card = values.discountCard && values.discountCards[profile][index];
        return card ? { ...passenger, discountCards: [card] } : passenger;
      }),
  );
}

export const paxOf = (values: TravelersFormValues) => {
  const { adults, children, wheelchairUser, pets, disabilityCard, nbBabies } = values;
  return { adults, children, wheelchairUser, pets, disabilityCard, nbBabies };
};

export const isPartyAllowed = ({ passengers, nbAnimal = 0, nbBabies = 0 }: Party) =>
  !validateOnlyPax(passengersAndPetsToFormValues(passengers, nbAnimal, nbBabies));

export const validateOnlyPax = (values: TravelersFormValues) =>
  Validators.journeySearchPAX.validate(paxOf(values));

export function setDiscountCard(
  cards: DiscountCards,
  type: TravelerProfile,
  index: number,
  card?: DiscountCardRecord,
): DiscountCards {
  const ofType = [...cards[type]];
  ofType[index] = card;
  return { ...cards, [type]: ofType };
}
