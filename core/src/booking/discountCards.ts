import type { Passenger } from '#core/api/records';
import { MILITARY_CARD } from '#core/constants';
import { groupPassengersByTypes } from './passengers';
import type { Traveler } from './travelers';

export type DiscountCard = Passenger['discountCards'][number];

export const holdsMilitaryCard = (passenger: Traveler) => holdsCard(passenger, MILITARY_CARD);

export const holdsPoliceCard = (passenger: Traveler) => holdsCard(passenger, 'C02');

const holdsCard = ({ discountCards }: Traveler, code: string) =>
  !!discountCards?.some(card => card.code === code);

export const largeFamilyCardOf = ({ discountCards }: Traveler) =>
  discountCards?.find(card => card.code?.includes('FAM'));

export const getPassengersCard = (passengers?: readonly Traveler[]) =>
  cardsWhereFirst(passengers, code => !!code);

export const getPassengersCardByCode = (passengers: readonly Traveler[], wanted: string) =>
  cardsWhereFirst(passengers, code => !!code && code === wanted);

/** All cards of the passengers whose first card has a matching code. */
const cardsWhereFirst = (
  passengers: readonly Traveler[] | undefined,
  fits: (code?: string) => boolean,
) =>
  groupPassengersByTypes(passengers, members =>
    members.flatMap(({ discountCards }) =>
      discountCards && fits(discountCards[0]?.code) ? discountCards : [],
    ),
  );
