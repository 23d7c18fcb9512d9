import { Constants, JourneySearchTypes } from '@zenta/core';
import type { TrackedBooking } from '#app/tracking/trackedBooking';
import { getDirectionRouteCode } from './items';

const MAX_ROUTE_LENGTH = 100;

export function getTransactionId(booking?: TrackedBooking | null) {
  if (!booking) return undefined;

  const { bookingNumber, isAftersale, outbound, inbound } = booking;
  const routes = (inbound ? [outbound, inbound] : [outbound]).map(getDirectionRouteCode).join('|');
  return `${isAftersale ? 'af|' : ''}${bookingNumber}|${routes.slice(0, MAX_ROUTE_LENGTH)}`;
}

type Search = { passengers?: readonly JourneySearchTypes.Traveler[] };

export function getVariantFromJourneySearchParams({ passengers = [] }: Search) {
  const hasReducedMobility = passengers.some(JourneySearchTypes.isPassengerMobilityDisabled);
  const hasMilitary = passengers.some(({ discountCards }) =>
    discountCards?.some(({ code }) => code === Constants.MILITARY_CARD),
  );

  return [hasReducedMobility && 'mobilite reduite', hasMilitary && 'militaire']
    .filter(Boolean)
    .join(', ');
}

/** A plain copy, without what is null or absent at any depth. */
export const removeEmptyFields = (payload: object): Record<string, unknown> =>
  JSON.parse(JSON.stringify(payload), (_, value: unknown) =>
    Array.isArray(value) ? value.filter(item => item !== undefined) : (value ?? undefined),
  );

/** In snake case the digit stays with its word: `item_category2` to `item_category11`. */
export const camelCaseExceptions = Object.fromEntries(
  Array.from({ length: 10 }, (_, index) => [
    `itemCategory${index + 2}`,
    `item_category${index + 2}`,
  ]),
);
