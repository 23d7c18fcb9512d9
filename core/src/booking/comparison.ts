import type { BookingRecord, Travel } from '#core/api/records';
import { fingerprint, isEqualOptions } from './bookedOptions';
import { DIRECTIONS } from './directions';
import { isSameData } from '#core/utils/isSameData';

type MaybeTravel = Travel | null | undefined;

const partyOf = ({ customer, passengers, nbAnimal, nbBabies }: BookingRecord) => [
  customer,
  passengers,
  nbAnimal,
  nbBabies,
];

const trainsOf = (travel: MaybeTravel) =>
  travel?.segments.map(({ serviceIdentifier, departureStation, arrivalStation }) => [
    serviceIdentifier,
    departureStation.UICStationCode,
    arrivalStation.UICStationCode,
  ]);

const familiesOf = (travel: MaybeTravel) =>
  travel?.segments.map(({ productFamilyId }) => productFamilyId);

const seatsOf = (travel: MaybeTravel) =>
  travel?.segments.flatMap(({ serviceIdentifier, seatMapPassengers }) =>
    seatMapPassengers.map(({ passengerId, seat, isSeatProvisional }) => ({
      isNew: isSeatProvisional,
      seat: [serviceIdentifier, passengerId, seat?.carriage, seat?.number].join(),
    })),
  ) ?? [];

function holdsJourney(firm: MaybeTravel, due: MaybeTravel) {
  const isUpgrade = !!due?.upgradeProvisionalTotalPrice;
  const seats = seatsOf(firm).map(({ seat }) => seat);

  return (
    isSameData(trainsOf(firm), trainsOf(due)) &&
    isEqualOptions(firm?.options ?? [], due?.options ?? []) &&
    // An upgraded train gets its new family only when the change is firm.
    isSameData(familiesOf(firm), familiesOf(due)) !== isUpgrade &&
    seatsOf(due).every(({ isNew, seat }) => !isNew || seats.includes(seat))
  );
}

/**
 * Whether a firm booking has what the change that was due was to bring. Its amounts do not tell: the
 * change may have been free, and a train that is cancelled later costs nothing.
 */
export const holdsChange = (firm: BookingRecord, due: BookingRecord) =>
  isSameData(partyOf(firm), partyOf(due)) &&
  DIRECTIONS.every(direction => holdsJourney(firm[direction], due[direction]));

/** All that the traveller sees in the cart, and agrees to when paying or confirming. */
const CART = {
  outbound: ({ outbound }: BookingRecord) => trainsOf(outbound),
  inbound: ({ inbound }: BookingRecord) => trainsOf(inbound),
  party: ({ passengers, nbAnimal, nbBabies }: BookingRecord) => [
    passengers.map(({ id, type }) => [id, type]),
    nbAnimal,
    nbBabies,
  ],
  contacts: ({ customer, passengers }: BookingRecord) => [customer, passengers],
  extras: ({ outbound, inbound }: BookingRecord) =>
    [outbound, inbound].map(travel => [
      familiesOf(travel),
      travel?.upgradeProvisionalTotalPrice,
      fingerprint(travel?.options ?? []),
      seatsOf(travel).map(({ seat }) => seat),
    ]),
  amounts: ({ price, totalPriceToBePaid }: BookingRecord) => [price, totalPriceToBePaid],
};

export type CartPart = keyof typeof CART;

/** Whether a booking still is what the traveller was shown, apart from what they are changing. */
export const isSameCart = (now: BookingRecord, shown: BookingRecord, changing: CartPart[] = []) =>
  Object.entries(CART).every(
    ([part, read]) => changing.includes(part as CartPart) || isSameData(read(now), read(shown)),
  );
