import { getApi } from '../../../api';
import { withoutVoucher, withVoucher } from '../../common/changes/vouchers';
import type { addBookingVoucher, deleteBookingVoucher } from './actions';
import { changeBooking, heldBooking, noBookingFor } from './change';
import { saleGateway } from './gateway';

export const addVoucher = ({ payload }: ReturnType<typeof addBookingVoucher>) =>
  changeBooking(added(payload));

function* added(voucherCode: string) {
  const booking = yield* heldBooking(noBookingFor('addBookingVoucher'));
  return yield* withVoucher(saleGateway, getApi().saleAddVoucher, { booking, voucherCode });
}

export const deleteVoucher = ({ payload }: ReturnType<typeof deleteBookingVoucher>) =>
  changeBooking(deleted(payload));

function* deleted(voucherCode: string) {
  const booking = yield* heldBooking(noBookingFor('deleteBookingVoucher'));
  return yield* withoutVoucher(saleGateway, getApi().saleDeleteVoucher, { booking, voucherCode });
}
