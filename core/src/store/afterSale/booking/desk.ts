import { getApi } from '../../../api';
import type { Desk } from '../../common/changes/desk';
import { askForBooking } from '../auth/askForBooking';
import { staleActions } from './actions';
import { bookingSlice } from './slices';

export const afterSaleDesk: Desk = {
  slice: bookingSlice,
  actions: staleActions,
  ask: askForBooking,
  askForRecord: ({ bookingNumber }) =>
    askForBooking((token, language) =>
      getApi().afterSaleGetBookingWithoutRevert(token, bookingNumber, language),
    ),
};
