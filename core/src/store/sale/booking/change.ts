import type { BookingRecord } from '#core/api/records';
import { isSameCart, type CartPart } from '#core/booking/comparison';
import { FAILURES } from '#core/constants/payment';
import type { Operation } from '#core/store/ask';
import { bookingOf } from '#core/store/bookingResponse';
import { isSettled, requireBooking } from '#core/store/common/changes/gateway';
import { sendChange, showCurrent, upToDate } from '#core/store/common/changes/lostResponses';
import { voucherRefusalOf } from '#core/store/common/changes/vouchers';
import { RequestFailure } from '#core/store/failure';
import { attempt, select } from '#core/store/saga';
import { settle } from '#core/store/settle';
import type { RootState } from '#core/store/state';
import { saleGateway } from './gateway';
import { bookingNumberSelector, bookingSelector } from './selectors';
import { updatedBooking } from './state';

export { noBookingFor } from '#core/store/common/changes/gateway';

/** First finishes the release of a seat that was cut off: the change's response would hide it. */
export function* heldBooking(failure: string) {
  const booking = yield* requireBooking(saleGateway, failure);
  return booking.seatRelease ? yield* upToDate(saleGateway, booking) : booking;
}

export function* askForSaleChange(operation: Operation<BookingRecord>) {
  const before = yield* select(bookingSelector);
  const booking = bookingOf(yield* sendChange(saleGateway, operation));
  const held = yield* select(bookingSelector);
  if (held === before || held?.bookingNumber !== booking.bookingNumber) return booking;

  // Two changes have overlapped, and the response that came last may be the older one.
  const stale = { ...booking, isStale: true };
  return (yield* attempt(upToDate(saleGateway, stale))) ?? stale;
}

type Work = Generator<unknown, BookingRecord>;

/** For a change that leaves the trains alone. Another one, of the contacts or options, may overlap. */
export const ALL_BUT_TRAINS: CartPart[] = ['contacts', 'extras', 'amounts'];

/** For a change that is made in the cart, so after the contacts were confirmed. */
export const IN_CART: CartPart[] = ['extras', 'amounts'];

/**
 * Dispatches the result of a booking request, then returns the new record or throws. A late
 * response never restores a booking that was abandoned meanwhile.
 */
export function* recordBooking(result: typeof updatedBooking, work: Work) {
  const asked = yield* select(bookingNumberSelector);
  const isAwaited = (state: RootState) => bookingNumberSelector(state) === asked;

  const booking = yield* settle(result, work, { isAwaited, detailOf: voucherRefusalOf });
  return { booking, isHeld: yield* select(isAwaited) };
}

/**
 * Fails if the booking was cleared meanwhile: a success would open a screen without a booking. With
 * `changing`, it also fails if the response differs in any other part.
 */
export function* changeSale(result: typeof updatedBooking, change: Work, changing?: CartPart[]) {
  const work = changing ? onlyChanging(changing, change) : change;
  const { isHeld } = yield* recordBooking(result, work);
  if (!isHeld) throw new RequestFailure('Booking has been given up meanwhile');
}

/** A change that the app had given up may have been made meanwhile. */
function* onlyChanging(parts: CartPart[], change: Work) {
  const shown = yield* select(bookingSelector);
  const booking = yield* change;
  if (!shown || isSameCart(booking, shown, parts)) return booking;
  // The payment finds that out, and takes nothing.
  if (isSettled(saleGateway, booking, shown)) return shown;

  yield* showCurrent(saleGateway, booking);
  throw new RequestFailure(FAILURES.CART_CHANGED);
}
