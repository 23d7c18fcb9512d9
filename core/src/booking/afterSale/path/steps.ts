import type { Direction } from '#core/api/records';
import { byDirection, DIRECTIONS } from '#core/booking/directions';

/** What a change asks for. A flag that is not given is false. */
export interface TicketPathRules {
  requiresAssistance?: boolean;
  requiresContactUpdate?: boolean;
  requiresOutboundExchange?: boolean;
  requiresInboundExchange?: boolean;
  /** Options are added to that journey. */
  requiresOutboundModification?: boolean;
  requiresInboundModification?: boolean;
  /** On both journeys. */
  requiresSeatsChange?: boolean;
  requiresOutboundSeatsChange?: boolean;
  requiresInboundSeatsChange?: boolean;
  requiresAddingPassengers?: boolean;
  requiresOutboundUpgradePackage?: boolean;
  requiresInboundUpgradePackage?: boolean;
  isChildAdded?: boolean;
  isOutboundStationsUpdated?: boolean;
  isInboundStationsUpdated?: boolean;
  /** The train whose stations were changed. */
  segmentIndex?: number;
}

export type TunnelName =
  | 'initial'
  | 'pending-payment'
  | 'rc-payment'
  | 'update-contact'
  | 'modification'
  | 'update-seat'
  | 'add-passenger'
  | 'upgrade-package'
  | 'exchange'
  | 'update-station';

type PlainKey =
  | 'connection'
  | 'pending-payment'
  | `rebook-${Direction}`
  | `options-${Direction}`
  | 'add-passengers'
  | 'contact'
  | 'change-stations'
  | 'assistance-selection'
  | 'recap'
  | 'payment'
  | 'confirmation';

interface Step<Key, Payload> {
  key: Key;
  isCheckpoint?: boolean;
  payload: Payload;
}

type DetailsStep = Step<'details', TicketPathRules>;
type SeatMapStep = Step<
  `seat-map-${Direction}-${0 | 1}`,
  { direction: Direction; segmentIndex: 0 | 1 }
>;
export type PathStep = DetailsStep | SeatMapStep | { key: PlainKey; isCheckpoint?: boolean };
export type PathStepKey = PathStep['key'];

/** The screens that a change goes through, and the type of that change. */
export interface Navigation {
  tunnel: TunnelName;
  path: PathStep[];
}

/** What the booking and its offer of options say of one journey. */
export interface JourneyFacts {
  /** Where a seat map can be opened. */
  seatMaps: { firstSegment: boolean; secondSegment: boolean };
  canChangeSeat: boolean;
  holdsSeatOption: boolean;
  hasPlusPackage: boolean;
  hasOptionsOnOffer: boolean;
}

export type Journeys = Record<Direction, JourneyFacts>;

export const steps = (...keys: PlainKey[]): PathStep[] => keys.map(key => ({ key }));

export const CHECKOUT = steps('recap', 'payment', 'confirmation');

export const isDetailsStep = (step: PathStep): step is DetailsStep => step.key === 'details';
export const isSeatMapStep = ({ key }: PathStep) => key.startsWith('seat-map');
export const hasStep = (path: PathStep[], key: PathStepKey) => path.some(step => step.key === key);

const SEAT_MAP_STEPS = DIRECTIONS.flatMap(direction =>
  ([0, 1] as const).map((segmentIndex): SeatMapStep => ({
    key: `seat-map-${direction}-${segmentIndex}`,
    payload: { direction, segmentIndex },
  })),
);

export type SeatWish = (direction: Direction, segmentIndex: number) => boolean | undefined;

/** The seat maps that are wanted and can be opened, in the order of travel. */
export const seatMapSteps = (journeys: Journeys, isWanted: SeatWish) =>
  SEAT_MAP_STEPS.filter(({ payload: { direction, segmentIndex } }) => {
    const { firstSegment, secondSegment } = journeys[direction].seatMaps;
    return (segmentIndex === 0 ? firstSegment : secondSegment) && isWanted(direction, segmentIndex);
  });

export const inTravelOrder = (some: PathStep[]) =>
  SEAT_MAP_STEPS.filter(({ key }) => hasStep(some, key));

/** The rules that apply to one journey. */
export function journeyRulesOf(rules: TicketPathRules, direction: Direction) {
  const side = direction === 'outbound' ? 'Outbound' : 'Inbound';
  const isUpgraded = !!rules[`requires${side}UpgradePackage`];

  return {
    isExchanged: !!rules[`requires${side}Exchange`],
    isModified: !!rules[`requires${side}Modification`],
    isUpgraded,
    /** An upgrade moves the travellers to another carriage. */
    isReseated: isUpgraded || !!rules.requiresSeatsChange || !!rules[`requires${side}SeatsChange`],
    hasNewStations: !!rules[`is${side}StationsUpdated`],
  };
}

/** The rules of the last request only. The details step holds the accumulated rules. */
export interface LastRequest {
  directionsToRebook: Record<Direction, boolean>;
  directionsToUpgrade: Record<Direction, boolean>;
  segmentToStayOn?: Partial<Record<Direction, number>>;
}

export function lastRequestOf(rules: TicketPathRules): LastRequest {
  const journeys = byDirection(direction => journeyRulesOf(rules, direction));
  const moved = DIRECTIONS.find(direction => journeys[direction].hasNewStations);

  return {
    directionsToRebook: byDirection(direction => journeys[direction].isExchanged),
    directionsToUpgrade: byDirection(direction => journeys[direction].isUpgraded),
    segmentToStayOn: moved && { [moved]: rules.segmentIndex },
  };
}
