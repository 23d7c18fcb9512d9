import { assertNever } from '#core/utils/assertNever';
import {
  isPassengerMobilityDisabled,
  type PassengerGroup,
  type Traveler,
  type TravelerCounts,
  type TravelerProfile,
  TRAVELERS_TYPE,
  type TravelerType,
} from './travelers';

const { ADULT, CHILD } = TRAVELERS_TYPE;

export function passengerProfileToType(profile: TravelerProfile): TravelerType {
  switch (profile) {
    case 'adults':
      return ADULT;
    case 'children':
      return CHILD;
    default:
      return assertNever(profile);
  }
}

export function groupPassengersByTypes<Member extends { type: string }, Value>(
  passengers: readonly Member[] | undefined,
  valueOf: (members: Member[]) => Value,
): PassengerGroup<Value> {
  const ofType = (type: TravelerType) => passengers?.filter(member => member.type === type) ?? [];
  return { adults: valueOf(ofType(ADULT)), children: valueOf(ofType(CHILD)) };
}

export const passengerTypesToCount = (passengers?: readonly Traveler[]) =>
  groupPassengersByTypes(passengers, members => members.length);

export const passengerCountToTypes = ({ adults = 0, children = 0 }: TravelerCounts): Traveler[] => [
  ...Array.from({ length: adults }, () => ({ type: ADULT })),
  ...Array.from({ length: children }, () => ({ type: CHILD })),
];

export const passengersHasDiscountCards = (passengers: readonly Traveler[]) =>
  passengers.some(({ discountCards }) => !!discountCards?.length);

export function passengerTypesAndPetsAndBabiesToPax(
  passengers: readonly Traveler[],
  pets?: number,
  nbBabies?: number,
) {
  const wheelchairUser = passengers.find(isPassengerMobilityDisabled);

  return {
    ...passengerTypesToCount(passengers),
    wheelchairUser: wheelchairUser?.type,
    disabilityCard: wheelchairUser?.disabilityType === 'DCH',
    pets,
    nbBabies,
  };
}

export function paxParamsToPassengerTypes(counts: TravelerCounts): Traveler[] {
  const { user, accompanist } = wheelchairPositions(counts);

  return passengerCountToTypes(counts).map((passenger, position) => {
    if (position === user) {
      return { ...passenger, disabilityType: counts.disabilityCard ? 'DCH' : 'WH' };
    }
    return position === accompanist ? { ...passenger, disabilityType: 'ACC' } : passenger;
  });
}

/** Where the wheelchair user and the accompanist stand in a list of adults, then children. */
function wheelchairPositions({ wheelchairUser, disabilityCard, adults = 0 }: TravelerCounts) {
  if (wheelchairUser === CHILD) return { user: adults, accompanist: 0 };
  if (wheelchairUser !== ADULT) return {};

  // The holder of a disability card cannot be accompanied by a child.
  return adults > 1 || !disabilityCard ? { user: 0, accompanist: 1 } : { user: 0 };
}
