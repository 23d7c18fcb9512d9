import { getApi } from '../../../api';
import type { BookingRecord } from '../../../api/records';
import type { ApiResponse } from '../../../api/response';
import { bookingOf } from '../../bookingAnswer';
import { askAsBuyer } from '../ensureSaleToken';
import type { addBookingVoucher, deleteBookingVoucher } from './actions';
import { askForBooking, changeBooking, heldBooking, noBookingFor, RefusedVoucher } from './change';

export const addVoucher = ({ payload }: ReturnType<typeof addBookingVoucher>) =>
  changeBooking(withVoucher(payload));

function* withVoucher(voucherCode: string) {
  const booking = yield* heldBooking(noBookingFor('addBookingVoucher'));
  const answer = yield* askAsBuyer((token, language) =>
    getApi().saleAddVoucher(token, { booking, voucherCode }, language),
  );

  if (answer.ok && answer.data?.error) throw new RefusedVoucher(answer.data.error);
  return bookingOf(answer as ApiResponse<BookingRecord>);
}

export const deleteVoucher = ({ payload }: ReturnType<typeof deleteBookingVoucher>) =>
  changeBooking(withoutVoucher(payload));

function* withoutVoucher(voucherCode: string) {
  const booking = yield* heldBooking(noBookingFor('deleteBookingVoucher'));
  return yield* askForBooking((token, language) =>
    getApi().saleDeleteVoucher(token, { booking, voucherCode }, language),
  );
}
