import type { Day } from './basics';
import type { Passenger } from './booking';

export interface VedereviroAssignment {
  journeySearchInput: {
    origin: string; // codes of connected stations
    destination: string;
    outboundDate: Day;
    passengers: Passenger[];
    nbAnimal: number;
    nbBabies: number;
    vedereviroMatchingId: string;
  };
  seats: { carriage: number; seat: string }[]; // in the order of the passengers
  matchingId?: string;
}
