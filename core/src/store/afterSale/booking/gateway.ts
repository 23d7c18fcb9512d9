import { getApi } from '../../../api';
import type { BookingGateway } from '../../common/changes/gateway';
import { askForBooking } from '../auth/workers';
import { bookingSlice, staleActions } from './state';

export const afterSaleGateway: BookingGateway = {
  slice: bookingSlice,
  actions: staleActions,
  ask: askForBooking,
  askForRecord: ({ bookingNumber }) =>
    askForBooking((token, language) =>
      getApi().afterSaleGetBookingWithoutRevert(token, bookingNumber, language),
    ),
};
