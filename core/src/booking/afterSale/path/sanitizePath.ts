import type { Direction } from '#core/api/records';
import { DIRECTIONS } from '#core/booking/directions';
import { isSameData } from '#core/utils/isSameData';
import { UNTOUCHED } from './fixedPaths';
import {
  CHECKOUT,
  inTravelOrder,
  isDetailsStep,
  isSeatMapStep,
  journeyRulesOf,
  seatMapSteps,
  steps,
  type Journeys,
  type LastRequest,
  type Navigation,
  type PathStep,
  type SeatWish,
} from './steps';

export interface Dues {
  isPaymentRequired: boolean;
  /** Customer care has asked for a payment. */
  isCRCPending?: boolean;
  isPaymentPending?: boolean;
}

/** The path that screens follow: its payment and its seat maps fit the booking as it is now. */
export function sanitizePath(
  navigation: Navigation,
  lastRequest: LastRequest,
  journeys: Journeys,
  dues: Dues,
): PathStep[] {
  const { path: stored } = navigation;
  const path = [...stored, ...(isSameData(stored, UNTOUCHED.path) ? stepsToSettle(dues) : [])]
    .filter(({ key }) => key !== 'payment' || dues.isPaymentRequired)
    .filter(step => !isSeatMapStep(step));

  // Without a recap the index is -1, which puts the seat maps before the last step.
  const recap = path.findIndex(({ key }) => key === 'recap');
  path.splice(recap, 0, ...seatMapsOf(navigation, lastRequest, journeys));
  return path;
}

function stepsToSettle({ isCRCPending, isPaymentPending }: Dues) {
  if (isCRCPending) return CHECKOUT;
  return isPaymentPending ? steps('payment', 'confirmation') : [];
}

function seatMapsOf({ tunnel, path }: Navigation, lastRequest: LastRequest, journeys: Journeys) {
  const { directionsToRebook, directionsToUpgrade, segmentToStayOn } = lastRequest;
  const rules = path.find(isDetailsStep)?.payload ?? {};
  const isReseated = (direction: Direction) => journeyRulesOf(rules, direction).isReseated;
  // A new child must get a seat beside those that the family has chosen.
  const seatsNewChild: SeatWish = direction =>
    rules.isChildAdded && journeys[direction].holdsSeatOption;
  const staysOn: SeatWish = (direction, train) =>
    journeys[direction].holdsSeatOption && segmentToStayOn?.[direction] === train;

  switch (tunnel) {
    case 'update-station':
      return inTravelOrder([...path, ...seatMapSteps(journeys, staysOn)]);
    case 'add-passenger':
      return seatMapSteps(journeys, seatsNewChild);
    case 'exchange':
      return seatMapSteps(journeys, direction => directionsToRebook[direction]);
    case 'upgrade-package':
      return seatMapSteps(journeys, direction => directionsToUpgrade[direction]);
    case 'modification':
    case 'update-seat':
      return seatMapSteps(journeys, DIRECTIONS.some(isReseated) ? isReseated : seatsNewChild);
    default:
      return [];
  }
}
