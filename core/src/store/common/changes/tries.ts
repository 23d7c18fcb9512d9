import type { BookingRecord } from '#core/api/records';
import { select } from '#core/store/saga';
import { isSameData } from '#core/utils/isSameData';
import type { BookingGateway } from './gateway';

export type Tries = ReturnType<typeof followTries>;

/**
 * Options are sent as additions, and a failed attempt may have added some of them. So every retry
 * of the same `wish` gets the booking as it was before the first attempt, until one succeeds.
 */
export function followTries(gateway: BookingGateway) {
  let unfinished: { of: unknown; before?: BookingRecord } | undefined;

  return function* (wish: unknown, send: (before?: BookingRecord) => Generator<unknown, unknown>) {
    const { data: held } = yield* select(gateway.slice);
    const of = [held?.bookingNumber, wish];
    if (!unfinished || !isSameData(unfinished.of, of)) unfinished = { of, before: held };

    yield* send(unfinished.before);
    unfinished = undefined;
  };
}
