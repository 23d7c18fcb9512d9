import type { World } from '../frame/world';

export type Running =
  | 'lateAtDeparture'
  | 'lateAtArrival'
  | 'lateInBetween'
  | 'doesNotRun'
  | 'endsEarly';

/** Everything in which a train may differ from an ordinary one. */
export interface Traits {
  /** An adult's price, the same on every day. */
  fare?: number;
  /** The seats that are for sale here, and how many of them in "PLUS". */
  capacity?: number;
  plusCapacity?: number;
  /** One more package beside the usual ones. */
  extraFamily?: 'BENCH' | 'WHEEL';
  hasBenchesOnly?: boolean;
  isRestricted?: boolean;
  /** Not on sale yet, and the outcome of a request for the alert. */
  salesAlert?: 'accepted' | 'alreadyRegistered';
  hasNoResale?: boolean;
  /** Who is on the waiting list from the start. */
  waiting?: string[];
  /** A seller without a booking here offers seats, and this is what a buyer gets. */
  standingOffer?: 'granted' | 'taken' | 'refused';
  seatMap?: 'none' | 'filling' | 'short' | 'allTaken';
  /** The seats that other travellers have taken while the map was open. */
  takenMeanwhile?: string[];
  skippedStop?: string;
  running?: Running;
  isHiddenFromTraffic?: boolean;
}

const full = { capacity: 0 };

const BY_NUMBER: Partial<Record<string, Traits>> = {
  7801: { running: 'lateAtDeparture' },
  7803: { running: 'doesNotRun' },

  7901: { fare: 0 },
  7903: { fare: 9, seatMap: 'filling', running: 'lateAtDeparture' },
  7905: { capacity: 3, plusCapacity: 2, running: 'lateAtArrival' },
  7907: { ...full, hasNoResale: true, running: 'lateInBetween' },
  7909: { ...full, running: 'doesNotRun' },
  7911: { ...full, waiting: ['zoe@example.test', 'alice@example.test'], running: 'endsEarly' },
  7913: { ...full, standingOffer: 'granted', isHiddenFromTraffic: true },
  7915: { ...full, standingOffer: 'taken' },
  7917: { ...full, standingOffer: 'refused' },
  7919: { isRestricted: true },
  7921: { salesAlert: 'accepted' },
  7923: { salesAlert: 'alreadyRegistered' },
  7925: { extraFamily: 'BENCH', plusCapacity: 0 },
  7933: { extraFamily: 'WHEEL' },
  7935: { seatMap: 'short' },
  7937: { seatMap: 'allTaken' },
  7951: { hasBenchesOnly: true, running: 'lateAtDeparture' },
};

const ORDINARY: Traits = {};

/** What holds for this number on every day, and what has happened to the train of this day. */
export function traitsOf({ state }: World, train: { id: string; number: string }): Traits {
  const lasting = BY_NUMBER[train.number] ?? ORDINARY;
  const incident = state.incidents.get(train.id);
  return incident ? { ...lasting, ...incident } : lasting;
}

export function noteIncident({ state }: World, { id }: { id: string }, traits: Traits) {
  state.incidents.set(id, { ...state.incidents.get(id), ...traits });
}
