import { UserTypes } from '@zenta/core';

const { RequestErrorCodeImportBooking: Codes } = UserTypes.UserBookingsTypes;

type ImportRefusalName = keyof typeof Codes;

// An enum also maps its codes back to names, which are strings.
export const isBookingError = (text: string): text is ImportRefusalName =>
  typeof Reflect.get(Codes, text) === 'number';

/** Both tabs read one stored error. Each shows it only when it refused that tab's own import. */
export function shownRefusal(
  stored?: UserTypes.UserBookingsTypes.BookingsFailure,
  submitError = '',
) {
  if (typeof stored !== 'object' || !isBookingError(submitError)) return undefined;
  return Number(stored.code) === Codes[submitError]
    ? { name: submitError, message: stored.message }
    : undefined;
}
