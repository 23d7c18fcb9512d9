import { isOperationalError } from '../../../../api/operationalError';
import { createSelector } from '../../../selectors';
import { userVouchersSelector } from '../../../user/vouchers/selectors';
import { bookingErrorSelector, bookingSelector } from './record';

export const bookingVouchersSelector = createSelector(
  bookingSelector,
  booking => booking?.vouchers ?? [],
);

export const bookingVouchersCodesSelector = createSelector(bookingVouchersSelector, vouchers =>
  vouchers.map(({ code }) => code),
);

export const bookingVouchersErrorSelector = createSelector(bookingErrorSelector, error =>
  isOperationalError(error) ? error.messageUser : undefined,
);

export const unusedUserVouchersSelector = createSelector(
  userVouchersSelector,
  bookingVouchersCodesSelector,
  (vouchers, used) =>
    vouchers.filter(({ status, code }) => status === 'Available' && !used.includes(code)),
);
