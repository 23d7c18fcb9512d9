import type { DisabilityType, StationRecord } from '#core/api/records';
import { type Traveler, TRAVELERS_TYPE, type TravelerType } from '#core/booking/travelers';
import { ANYWHERE_STATION } from '#core/constants/general';
import { getTodayFormatted } from '#core/utils/time/date';
import { fieldsOf, isText, numberOrZero } from '#core/validators/conversions';
import { type FieldRule, matches, NO_KEY, type Rule } from '#core/validators/rule';
import { validatorOf } from '#core/validators/validate';
import { hasAdult } from './journeySearch';

const station: Rule = { type: 'text', checks: [[matches(/\d{8}|^[A-Z\d]{3}$|anywhere/)]] };
const day: Rule = { type: 'text', checks: [[matches(/\d{4}-\d\d-\d\d/)]] };
const count: Rule = { type: 'number', checks: [[number => number >= 0]] };

/** A link to the home tab only fills the form in, so it may leave things out. */
const requiredToSearch =
  (rule: Rule): FieldRule =>
  ({ parent }) =>
    parent.target === 'home' ? rule : { ...rule, required: NO_KEY };

const validate = validatorOf({
  origin: station,
  destination: station,
  inboundDate: { ...day, allow: [''] },
  outboundDate: requiredToSearch(day),
  animalCount: count,
  nbBabies: count,
  passengers: requiredToSearch({
    type: 'list',
    items: {
      type: 'record',
      fields: {
        disability_type: { type: 'text' },
        type: { type: 'text', required: NO_KEY, only: [Object.values(TRAVELERS_TYPE)] },
      },
    },
    checks: [[hasAdult]],
  }),
  highContrast: { type: 'number', only: [[0, 1]] },
  target: { type: 'text', allow: [''] },
});

interface ReferenceData {
  stations: readonly StationRecord[];
  disabilities: readonly DisabilityType['code'][];
}

/** The search that a link asks for, or null. Invalid fields are left out. */
export function sanitizeQueryParams(link: unknown, { stations, disabilities }: ReferenceData) {
  const query = fieldsOf(link);
  const passengers = passengersOf(query.passengers, disabilities);
  if (!passengers || !hasAdult(passengers)) return null;

  const origin = stationOf(query.origin, stations);
  const inboundDate = textOf(query.inboundDate);

  return {
    origin,
    destination: destinationOf(query.destination, origin, stations),
    outboundDate: textOf(query.outboundDate) || getTodayFormatted(),
    passengers,
    nbAnimal: numberOrZero(query.animalCount),
    nbBabies: numberOrZero(query.nbBabies),
    highContrast: !!query.highContrast,
    target: textOf(query.target),
    military: query.military === 'true',
    ...(inboundDate ? { inboundDate } : {}),
  };
}

export const journeySearchQuery = { validate, sanitize: sanitizeQueryParams };

const textOf = (value: unknown) => (isText(value) ? value : undefined);

/** Links may name a station by three letters, which the station list does not know. */
const stationOf = (code: unknown, stations: ReferenceData['stations']) =>
  isText(code) && !/[A-Z]{3}/.test(code)
    ? stations.find(({ UICStationCode }) => UICStationCode === code)
    : undefined;

function destinationOf(
  code: unknown,
  origin: StationRecord | undefined,
  stations: ReferenceData['stations'],
) {
  if (code === ANYWHERE_STATION.UICStationCode) return { ...ANYWHERE_STATION, name: '' };

  const destination = stationOf(code, stations);
  if (!origin || !destination) return destination;
  return origin.connectedStations?.includes(destination.UICStationCode) ? destination : undefined;
}

function passengersOf(
  list: unknown,
  disabilities: ReferenceData['disabilities'],
): Traveler[] | null {
  if (!Array.isArray(list)) return [{ type: TRAVELERS_TYPE.ADULT }];

  const passengers: Traveler[] = [];
  for (const { type, disability_type: wanted } of Array.from(list, fieldsOf)) {
    const disabilityType = wanted ? disabilities.find(code => code === wanted) : 'NH';
    if (!disabilityType) return null;
    // Refusing an unknown type is left to `validate`.
    passengers.push({ discountCards: [], disabilityType, type: type as TravelerType });
  }
  return passengers;
}
