// Each conversion leaves what it cannot read as it is, for the type check to refuse.
import dayjs from 'dayjs';
import { formatBirthdateToISO, formatISOToBirthdate } from '#core/utils/time/date';

const DECIMAL = /^[+-]?(\d+(\.\d*)?|\.\d+)$/;
const TYPED_DAY = /^\d\d\/\d\d\/\d{4}$/;
const ISO_DATE = /^\d{4}-\d\d-\d\d(T\d\d:\d\d(:\d\d(\.\d+)?)?(Z|[+-]\d\d:?\d\d)?)?$/;

export const isText = (value: unknown) => typeof value === 'string';

export const isNumber = (value: unknown): value is number => Number.isFinite(value);

export const isDate = (value: unknown): value is Date =>
  value instanceof Date && !Number.isNaN(value.getTime());

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The fields of a record, and none for anything else. */
export const fieldsOf = (value: unknown) => (isRecord(value) ? value : {});

export const asNumber = (value: unknown) =>
  isText(value) && DECIMAL.test(value) ? Number(value) : value;

export function numberOrZero(value: unknown) {
  const number = asNumber(value);
  return isNumber(number) ? number : 0;
}

export const asBoolean = (value: unknown) =>
  isText(value) && /^(true|false)$/i.test(value) ? value.toLowerCase() === 'true' : value;

/** Milliseconds or an ISO 8601 text. A day alone is midnight UTC. */
export function asDate(value: unknown) {
  const isISO = isText(value) && ISO_DATE.test(value) && formatISOToBirthdate(value) !== null;
  return isISO || isNumber(value) ? new Date(value) : value;
}

/** Strictly "DD/MM/YYYY", as midnight in the device's time zone. */
export function asTypedDate(value: unknown) {
  const day = isText(value) && TYPED_DAY.test(value) && formatBirthdateToISO(value);
  return day ? dayjs(day).toDate() : value;
}
