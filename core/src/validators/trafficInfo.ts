import { ErrorKeys } from './errorKeys';
import { type Fields, matches, type TextRule } from './rule';
import { stationRule } from './stations';
import { validateWithSchema } from './validate';

const date: TextRule = {
  type: 'text',
  required: 'dateRequired',
  empty: 'dateRequired',
  checks: [[matches(/^\d{4}-(0[1-9]|1[0-2])-(0[1-9]|[12]\d|3[01])$/), 'dateRequired']],
};

const time: TextRule = { type: 'text', checks: [[matches(/^\d\d:\d\d:\d\d$/)]] };

const serviceNumber: TextRule = {
  type: 'text',
  required: ErrorKeys.REQUIRED,
  empty: ErrorKeys.REQUIRED,
  checks: [[text => text.length === 4, 'invalidTrainNumber']],
};

export function getSchema(kind?: string): Fields {
  switch (kind) {
    case 'serviceNumber':
      return { serviceNumber, date };
    case 'itinerary':
      return { origin: stationRule, destination: stationRule, time, date };
    default:
      return { station: stationRule, time, date };
  }
}

export const trafficInfo = (values: unknown, kind?: string) =>
  validateWithSchema(getSchema(kind), values);
