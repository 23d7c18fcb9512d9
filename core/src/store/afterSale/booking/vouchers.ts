import { getApi } from '../../../api';
import type { BookingRecord } from '../../../api/records';
import type { ApiResponse } from '../../../api/response';
import { bookingOf } from '../../bookingAnswer';
import { RefusedVoucher } from '../../sale/booking/change';
import { askForBooking } from '../auth/askForBooking';
import {
  fetchedBooking,
  updatedBooking,
  type addBookingVoucher,
  type deleteBookingVoucher,
} from './actions';
import { askForRecord, changeBooking, notCreatedFor, openBooking } from './change';

export function* addVoucher({ payload }: ReturnType<typeof addBookingVoucher>) {
  try {
    yield* changeBooking(updatedBooking, withVoucher(payload));
  } catch (failure) {
    if (!(failure instanceof RefusedVoucher)) throw failure;
  }
}

function* withVoucher(voucherCode: string) {
  const booking = yield* openBooking(notCreatedFor('addBookingVoucher'));
  const answer = yield* askForBooking((token, language) =>
    getApi().afterSaleAddVoucher(token, { booking, voucherCode }, language),
  );

  if (answer.ok && answer.data?.error) throw new RefusedVoucher(answer.data.error);
  return bookingOf(answer as ApiResponse<BookingRecord>);
}

export function* deleteVoucher({ payload }: ReturnType<typeof deleteBookingVoucher>) {
  yield* changeBooking(fetchedBooking, withoutVoucher(payload));
}

function* withoutVoucher(voucherCode: string) {
  const booking = yield* openBooking(notCreatedFor('deleteBookingVoucher'));
  return yield* askForRecord((token, language) =>
    getApi().afterSaleDeleteVoucher(token, { booking, voucherCode }, language),
  );
}
