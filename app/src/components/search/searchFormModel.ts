import {
  type APITypes,
  Constants,
  type JourneySearchTypes,
  type SaleTypes,
  Utils,
  Validators,
} from '@zenta/core';
import { getFormattedToday } from '#app/intl';
import type { CalendarSearchParams, TravelDates } from '#app/routes';
import { sanitizeDate, sanitizePassengers, type UncheckedPassenger } from './sanitize';
import { isPartyAllowed } from './travelersForm';

type StationRecord = APITypes.StationRecord;

export type JourneySearchFormState = {
  originStation?: StationRecord;
  destinationStation?: StationRecord;
  outboundDate?: APITypes.Day;
  inboundDate?: APITypes.Day;
  passengers: JourneySearchTypes.Traveler[];
  nbAnimal?: number;
  nbBabies?: number;
  isComparePrices: boolean;
};

type State = JourneySearchFormState;

/** A key without a value clears its field. */
export type SearchPatch = Partial<Omit<State, 'passengers'>> & {
  passengers?: readonly UncheckedPassenger[];
};

export type SearchFormMode = {
  /** The direction of the screen that shows the form. */
  direction: APITypes.Direction | 'both';
  isAfterSales?: boolean;
  /** Only the outbound journey is exchanged, so the return keeps its day. */
  isReturnFixed?: boolean;
  isUpdate?: boolean;
  shouldShowSearchAnywhere?: boolean;
};

export const initialSearch = (): State => ({
  outboundDate: getFormattedToday(),
  passengers: sanitizePassengers(),
  nbAnimal: 0,
  nbBabies: 0,
  isComparePrices: false,
});

/** A favourite journey gives a record without a code for a station that is no longer served. */
const listed = (station?: StationRecord) => (station?.UICStationCode ? station : undefined);

export function sanitizeParams({ passengers, ...patch }: SearchPatch): Partial<State> {
  return {
    ...patch,
    ...('originStation' in patch && { originStation: listed(patch.originStation) }),
    ...('destinationStation' in patch && { destinationStation: listed(patch.destinationStation) }),
    ...('outboundDate' in patch && { outboundDate: sanitizeDate(patch.outboundDate) }),
    ...('inboundDate' in patch && { inboundDate: sanitizeDate(patch.inboundDate) }),
    ...(passengers && { passengers: sanitizePassengers(passengers) }),
  };
}

const notPast = (day?: APITypes.Day) => day && Utils.date.futureDateOrToday(day);

export const isAnywhere = (station?: StationRecord) =>
  station?.UICStationCode === Constants.ANYWHERE_STATION.UICStationCode;

export const reaches = (from: StationRecord, to?: StationRecord) =>
  // Missing from a search that an older version of the app has saved.
  !!to && !!from.connectedStations?.includes(to.UICStationCode);

export const hasWayBack = (origin?: StationRecord, destination?: StationRecord) =>
  !origin || !destination || isAnywhere(destination) || reaches(destination, origin);

/** The search after a change. What a rule forbids is left out, wherever the change comes from. */
export function changed(search: State, patch: SearchPatch, mode: SearchFormMode): State {
  const { direction, isAfterSales } = mode;
  const next = { ...search, ...sanitizeParams(patch) };
  const { originStation, destinationStation, outboundDate, inboundDate } = next;
  // The party of a booking is as it is.
  const { passengers, nbAnimal, nbBabies } = isAfterSales || isPartyAllowed(next) ? next : search;
  const canReturn = isAfterSales || hasWayBack(originStation, destinationStation);

  return {
    ...next,
    passengers,
    nbAnimal,
    nbBabies,
    // A day may pass after it was chosen. On the way back, that of the outbound journey is fixed.
    outboundDate: direction === 'inbound' ? outboundDate : notPast(outboundDate),
    inboundDate: canReturn ? notPast(inboundDate) : undefined,
  };
}

/** The price table needs a return. A one-way search with flexible dates opens the month view. */
export const needsPriceTable = (search: SaleTypes.JourneySearchParams) =>
  !!search.isComparePrices && !!search.inboundDate;

/** Which controls can be pressed. `canSwap`: the return journey exists. */
export function searchFormModel(search: State, mode: SearchFormMode, canSwap: boolean) {
  const { isAfterSales, isReturnFixed, isUpdate, shouldShowSearchAnywhere } = mode;
  const isReturnOnly = mode.direction === 'inbound';

  return {
    canSwap,
    swapEnabled: canSwap && !isReturnOnly,
    destinationEditable: !(isUpdate && shouldShowSearchAnywhere),
    outboundEditable: !isReturnOnly,
    inboundEditable: isAfterSales
      ? !!search.inboundDate && !isReturnFixed
      : canSwap || isAnywhere(search.destinationStation),
    inboundClearable: !isReturnOnly && !isAfterSales && !!search.inboundDate,
    travelersEditable: !isAfterSales && !isReturnOnly,
  };
}

export function originChange(
  { destinationStation, inboundDate }: State,
  originStation: StationRecord,
  isAfterSales?: boolean,
): SearchPatch {
  const keepsDestination =
    isAnywhere(destinationStation) || (isAfterSales && reaches(originStation, destinationStation));

  return {
    originStation,
    destinationStation: keepsDestination ? destinationStation : undefined,
    inboundDate: isAfterSales ? inboundDate : undefined,
  };
}

/** A return never stays before the new outbound day. */
export const outboundChange = ({ outbound, inbound }: TravelDates): SearchPatch => ({
  outboundDate: outbound,
  inboundDate: outbound && inbound && outbound > inbound ? outbound : inbound,
});

export function calendarSearchOf(
  { originStation, destinationStation, passengers, nbAnimal = 0, nbBabies = 0 }: State,
  bookingNumber?: string,
): CalendarSearchParams | undefined {
  if (!originStation || !destinationStation) return undefined;

  return {
    origin: originStation.UICStationCode,
    destination: destinationStation.UICStationCode,
    passengers,
    nbAnimal,
    nbBabies,
    ...(bookingNumber && { bookingNumber }),
  };
}

export type SearchErrors = ReturnType<typeof Validators.journeySearch>;

/** The errors, or the values to search with if there are none. */
export function checkSearch(
  { originStation: origin, destinationStation: destination, ...search }: State,
  mode?: SearchFormMode,
): { errors?: SearchErrors; values?: SaleTypes.JourneySearchParams } {
  const { outboundDate, inboundDate, passengers, isComparePrices } = search;
  const { nbAnimal = 0, nbBabies = 0 } = search;
  const criteria = { outboundDate, inboundDate, passengers, nbAnimal, nbBabies, isComparePrices };

  const isReturnOnly = mode?.direction === 'inbound';
  const isOutboundOptional = isReturnOnly && mode.isAfterSales;

  const errors = Validators.journeySearch(
    { origin, destination, ...criteria },
    Utils.clock.now().toISOString(),
    isOutboundOptional,
  );
  // A new origin clears the return, and the results of the return would have no day to show.
  if (isReturnOnly && !inboundDate) return { errors: { ...errors, inboundDate: 'mandatory' } };
  if (errors || !origin || !destination) return { errors };
  return { values: { origin, destination, ...criteria, outboundDate: outboundDate ?? '' } };
}

/** The key under `form.errors` of the text that each field shows. */
export function shownErrorsOf(search: State, errors: SearchErrors) {
  const { originStation, destinationStation } = search;
  const destinationError = () => {
    if (!errors?.destination) return undefined;
    if (!destinationStation) return 'mandatory';
    // Only a station that no train reaches is refused for a field of its record.
    const isNotConnected = typeof errors.destination === 'object';
    return isNotConnected && !isAnywhere(destinationStation)
      ? 'destinationNotConnected'
      : undefined;
  };

  const inboundError = () => {
    if (errors?.inboundDate === 'mandatory') return search.inboundDate ? undefined : 'mandatory';
    return errors?.inboundDate ? 'invalidDate' : undefined;
  };

  return {
    origin: errors?.origin && !originStation ? 'mandatory' : undefined,
    destination: destinationError(),
    outboundDate: errors?.outboundDate ? 'invalidDate' : undefined,
    inboundDate: inboundError(),
  } as const;
}
