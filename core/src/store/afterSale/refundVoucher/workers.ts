import { takeEvery } from 'redux-saga/effects';
import { getApi } from '../../../api';
import { dataOf } from '../../responses';
import { RequestFailure } from '../../failure';
import { guarded, select } from '../../saga';
import { settle } from '../../settle';
import { askAsCustomer } from '../../user/auth/askAsCustomer';
import { askForBooking } from '../auth/askForBooking';
import { bookingNumberSelector } from '../booking/selectors/record';
import { forOpenBooking } from '../dropping';
import { withFailureRecord } from '../refund/failureRecord';
import { refundedVoucher, refundVoucher } from './actions';

type Request = ReturnType<typeof refundVoucher>;

export function* watchAfterSaleVoucherRefund() {
  // A voucher of the account has nothing to do with the booking that is open.
  yield takeEvery(refundVoucher.type, (action: Request) =>
    action.payload.associatedBookingNumber
      ? guarded(recredit)(action)
      : forOpenBooking(recredit)(action),
  );
}

const recredit = ({ payload }: Request) =>
  settle(withFailureRecord(refundedVoucher), askForRecredit(payload));

function* askForRecredit({ voucherCode, associatedBookingNumber }: Request['payload']) {
  const bookingNumber = associatedBookingNumber || (yield* select(bookingNumberSelector));
  if (!bookingNumber) throw new RequestFailure('A booking number must be set for a voucher refund');

  const ask = associatedBookingNumber ? askAsCustomer : askForBooking;
  const response = yield* ask((token, language) =>
    getApi().refundVoucher(token, language, bookingNumber, voucherCode),
  );
  return dataOf(response);
}
