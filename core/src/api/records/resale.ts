import type { Day } from './basics';
import type { Passenger } from './booking';

export interface VedereviroAssignment {
  // origin and destination: codes of connected stations
  journeySearchInput: {
    origin: string;
    destination: string;
    outboundDate: Day;
    passengers: Passenger[];
    nbAnimal: number;
    nbBabies: number;
    vedereviroMatchingId: string;
  };
  seats: { carriage: number; seat: string }[];
  matchingId?: string; // seats in the order of the passengers
}
