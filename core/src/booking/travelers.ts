import type { Passenger } from '#core/api/records';

export const TRAVELERS_TYPE = { ADULT: 'A', CHILD: 'C' } as const;

/** The most passengers, adults and children together, of one search or booking. */
export const MAX_PAX = 9;

export type TravelerType = Passenger['type'];

export const ALLOWED_WHEELCHAIR_USERS: readonly TravelerType[] = [
  TRAVELERS_TYPE.ADULT,
  TRAVELERS_TYPE.CHILD,
];

export type TravelerProfile = 'adults' | 'children';

export type PassengerGroup<Value> = Record<TravelerProfile, Value>;

/** A passenger in a search, who has no name yet. */
export interface Traveler {
  type: TravelerType;
  disabilityType?: Passenger['disabilityType'];
  discountCards?: Passenger['discountCards'];
}

/** Who travels, as the travellers form holds it. */
export interface TravelerCounts {
  adults?: number;
  children?: number;
  wheelchairUser?: TravelerType;
  disabilityCard?: boolean;
  pets?: number;
  nbBabies?: number;
}

export const isPassengerMobilityDisabled = ({ disabilityType }: Traveler) =>
  disabilityType === 'DCH' || disabilityType === 'WH';
