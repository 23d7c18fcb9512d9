import type { Token } from '../../../api/records';
import type { ApiResponse } from '../../../api/response';
import { ensureLocale } from '../../locale/ensureLocale';
import { call } from '../../saga';
import { whileLoggedIn } from '../../user/auth/askAsCustomer';
import { ensureBookingToken } from './ensureBookingToken';

/** A response after a logout is dropped, or the device would store the booking again. */
export function* askForBooking<Data>(
  operation: (token: Token, language?: string) => Promise<ApiResponse<Data>>,
) {
  const token = yield* whileLoggedIn(ensureBookingToken());
  const language = yield* ensureLocale();
  return yield* whileLoggedIn(call(operation, token, language));
}
