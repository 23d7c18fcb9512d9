import { accountSelectors } from './account/selectors';
import { accountActions } from './account/state';
import { auth } from './auth/state';
import { bookings } from './bookings';
import { vouchers } from './vouchers';

export const User = {
  actions: {
    ...auth.actions,
    ...accountActions,
    ...bookings.actions,
    ...vouchers.actions,
  },
  selectors: {
    ...auth.selectors,
    ...accountSelectors,
    ...bookings.selectors,
    ...vouchers.selectors,
  },
};
