import { MAX_PAX, TRAVELERS_TYPE } from '#core/booking/travelers';
import { ANYWHERE_STATION, DATE_PARSING_FORMAT } from '#core/constants/general';
import { inParis } from '#core/utils/time/paris';
import { asDate, fieldsOf, isDate } from '#core/validators/conversions';
import { ErrorKeys } from '#core/validators/errorKeys';
import type { Fields } from '#core/validators/rule';
import { destinationRule } from '#core/validators/stations';
import { validateWithSchema } from '#core/validators/validate';

export const hasAdult = (passengers: unknown[]) =>
  passengers.some(passenger => fieldsOf(passenger).type === TRAVELERS_TYPE.ADULT);

const schema: Fields = {
  origin: { type: 'record', required: 'originRequired' },
  destination: destinationRule('destinationRequired', [ANYWHERE_STATION.UICStationCode]),
  outboundDate: {
    type: 'date',
    required: 'outboundRequired',
    checks: [[(date, { context }) => !isBefore(date, context.today), 'outboundLowerThanToday']],
  },
  inboundDate: {
    type: 'date',
    checks: [
      [(date, { parent }) => !isBefore(date, parent.outboundDate), 'inboundLowerThanOutbound'],
    ],
  },
  passengers: {
    type: 'list',
    required: 'noPassengers',
    checks: [
      [hasAdult, 'noAdultPassenger'],
      [passengers => passengers.length <= MAX_PAX, ErrorKeys.MAX_PAX],
    ],
  },
  nbAnimal: { type: 'number', checks: [[count => count >= 0]] },
};

/** When only the return is searched, the outbound journey may have been made already. */
const inboundOnlySchema: Fields = { ...schema, outboundDate: { type: 'date' } };

export function journeySearch(
  values: unknown,
  currentServiceDate: string,
  outboundOptional = false,
) {
  const clock = inParis(currentServiceDate);
  if (!clock.isValid()) throw new Error('currentServiceDate should be valid');

  return validateWithSchema(outboundOptional ? inboundOnlySchema : schema, values, {
    context: { today: clock.format(DATE_PARSING_FORMAT) },
  });
}

/** Compares days in Paris. False for an invalid date. */
function isBefore(date: Date, other: unknown) {
  const bound = asDate(other);
  return isDate(bound) && inParis(date).isBefore(inParis(bound), 'day');
}
