import { getApi } from '../../../api';
import { RefusedVoucher, withVoucher, withoutVoucher } from '../../common/changes/vouchers';
import {
  fetchedBooking,
  updatedBooking,
  type addBookingVoucher,
  type deleteBookingVoucher,
} from './actions';
import { changeBooking, noBookingFor, heldBooking } from './change';
import { afterSaleGateway } from './gateway';

export function* addVoucher({ payload }: ReturnType<typeof addBookingVoucher>) {
  try {
    yield* changeBooking(updatedBooking, added(payload));
  } catch (failure) {
    if (!(failure instanceof RefusedVoucher)) throw failure;
  }
}

function* added(voucherCode: string) {
  const booking = yield* heldBooking(noBookingFor('addBookingVoucher'));
  return yield* withVoucher(afterSaleGateway, getApi().afterSaleAddVoucher, {
    booking,
    voucherCode,
  });
}

export function* deleteVoucher({ payload }: ReturnType<typeof deleteBookingVoucher>) {
  yield* changeBooking(fetchedBooking, deleted(payload));
}

function* deleted(voucherCode: string) {
  const booking = yield* heldBooking(noBookingFor('deleteBookingVoucher'));
  const change = { booking, voucherCode };
  return yield* withoutVoucher(afterSaleGateway, getApi().afterSaleDeleteVoucher, change);
}
