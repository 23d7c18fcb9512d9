import type { RootState } from '#core/store/state';
import { bookingSlice } from '../booking/state';
import { authErrorSelector, type BookingLogin } from './state';

/**
 * The number and e-mail of the open booking. They give it a new session when its own has ended, or
 * when it was opened offline and never had one. Undefined after the back end has refused a login.
 */
export function repeatableLoginSelector(state: RootState): BookingLogin | undefined {
  const { bookingNumber, customer } = bookingSlice(state).data ?? {};
  if (!bookingNumber || !customer?.email || authErrorSelector(state) === 'CLIENT_ERROR')
    return undefined;
  return { bookingNumber, email: customer.email };
}
