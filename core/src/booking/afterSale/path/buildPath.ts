import type { Direction } from '#core/api/records';
import { DIRECTIONS } from '#core/booking/directions';
import { NO_RULE, openingOf } from './fixedPaths';
import {
  CHECKOUT,
  hasStep,
  isDetailsStep,
  journeyRulesOf,
  seatMapSteps,
  steps,
  type Journeys,
  type Navigation,
  type PathStep,
  type TicketPathRules,
  type TunnelName,
} from './steps';

/** Rules accumulate during one change: those of `followed`, the path so far, stay set. */
export function buildPath(
  request: TicketPathRules,
  followed: PathStep[],
  journeys: Journeys,
): Navigation {
  const rules = { ...NO_RULE, ...followed.find(isDetailsStep)?.payload, ...request };
  const change =
    exchangeSteps(rules, journeys) ??
    assistanceSteps(rules) ??
    modificationSteps(rules, journeys) ??
    stationSteps({ ...rules, segmentIndex: request.segmentIndex }, journeys, followed) ??
    [];

  return { tunnel: tunnelOf(rules), path: [...openingOf(rules), ...change] };
}

type Wish = keyof ReturnType<typeof journeyRulesOf>;

const directionsWhere = (rules: TicketPathRules, wish: Wish) =>
  DIRECTIONS.filter(direction => journeyRulesOf(rules, direction)[wish]);

function exchangeSteps(rules: TicketPathRules, journeys: Journeys) {
  const exchanged = directionsWhere(rules, 'isExchanged');
  if (exchanged.length === 0) return undefined;

  return [
    ...exchanged.flatMap(direction =>
      journeys[direction].hasOptionsOnOffer
        ? steps(`rebook-${direction}`, `options-${direction}`)
        : steps(`rebook-${direction}`),
    ),
    ...steps('contact'),
    ...seatMapSteps(journeys, direction => exchanged.includes(direction)),
    ...CHECKOUT,
  ];
}

const assistanceSteps = ({ requiresAssistance }: TicketPathRules) =>
  requiresAssistance ? steps('assistance-selection', 'confirmation') : undefined;

function modificationSteps(rules: TicketPathRules, journeys: Journeys) {
  const { requiresAddingPassengers, requiresContactUpdate, isChildAdded } = rules;
  const modified = directionsWhere(rules, 'isModified');
  const reseated = directionsWhere(rules, 'isReseated');
  const isAsked =
    requiresAddingPassengers || requiresContactUpdate || modified.length + reseated.length > 0;
  if (!isAsked) return undefined;

  const forms = [
    ...(requiresAddingPassengers ? steps('add-passengers') : []),
    ...modified.flatMap(direction => steps(`options-${direction}`)),
    ...(isChildAdded || requiresContactUpdate ? steps('contact') : []),
    ...seatMapSteps(journeys, direction => reseated.includes(direction)),
  ];
  return forms.length > 0 ? [...forms, ...CHECKOUT] : [];
}

function stationSteps(rules: TicketPathRules, journeys: Journeys, followed: PathStep[]) {
  const moved = directionsWhere(rules, 'hasNewStations');
  if (moved.length === 0) return undefined;

  const hasComfortSeating = Object.values(journeys).some(
    ({ hasPlusPackage, holdsSeatOption }) => hasPlusPackage || holdsSeatOption,
  );
  const hadSeatMap = {
    outbound: hasStep(followed, 'seat-map-outbound-0'),
    inbound: hasStep(followed, 'seat-map-inbound-0') || hasStep(followed, 'seat-map-inbound-1'),
  };
  const choosesSeats = (direction: Direction) =>
    (journeys[direction].canChangeSeat && hasComfortSeating) || hadSeatMap[direction];

  return [
    ...steps('change-stations'),
    ...seatMapSteps(
      journeys,
      (direction, train) =>
        moved.includes(direction) &&
        choosesSeats(direction) &&
        (rules.segmentIndex ?? train) === train,
    ),
    ...CHECKOUT,
  ];
}

/** The kinds of change rank differently here than among the steps, on purpose. */
function tunnelOf(rules: TicketPathRules): TunnelName {
  const asks = (wish: Wish) => directionsWhere(rules, wish).length > 0;
  const { requiresSeatsChange, requiresOutboundSeatsChange, requiresInboundSeatsChange } = rules;

  if (rules.requiresContactUpdate) return 'update-contact';
  if (asks('isModified')) return 'modification';
  if (requiresSeatsChange || requiresOutboundSeatsChange || requiresInboundSeatsChange)
    return 'update-seat';
  if (rules.isChildAdded) return 'add-passenger';
  if (asks('isUpgraded')) return 'upgrade-package';
  if (asks('isExchanged')) return 'exchange';
  if (asks('hasNewStations')) return 'update-station';
  return 'initial';
}
