import { DATE_DISPLAY_FORMAT } from '#core/constants/general';
import { ErrorKeys } from './errorKeys';
import type { DateRule, Scope } from './rule';

/** A date, "now", or the name of a date in the context. */
type Bound = Date | string;

interface Bounds {
  min?: Bound;
  max?: Bound;
  minKey?: string;
  maxKey?: string;
}

export const birthdateSchema = ({
  min = new Date(1900, 0, 1),
  max = 'now',
  minKey = ErrorKeys.INVALID_BIRTHDATE_FORMAT,
  maxKey = ErrorKeys.INVALID_BIRTHDATE_FORMAT,
}: Bounds = {}): DateRule => ({
  type: 'date',
  format: DATE_DISPLAY_FORMAT,
  emptyIsMissing: true,
  required: ErrorKeys.REQUIRED,
  typeKey: ErrorKeys.INVALID_BIRTHDATE_FORMAT,
  checks: [
    [(date, scope) => date.getTime() >= timeOf(min, scope), minKey],
    [(date, scope) => date.getTime() <= timeOf(max, scope), maxKey],
  ],
});

/** NaN when the context lacks the date, so that no birth date passes. */
function timeOf(bound: Bound, { context, now }: Scope) {
  if (bound instanceof Date) return bound.getTime();
  return Number(bound === 'now' ? now : context[bound]);
}
