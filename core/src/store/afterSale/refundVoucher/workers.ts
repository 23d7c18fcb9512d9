/*
 * Refunds a voucher and reports the outcome as a refundedVoucher action. The voucher belongs
 * either to the customer's account, when the action names a booking, or to the open booking, and
 * that choice decides both the guard and the way the API is asked. When the answer does not settle
 * the matter, the booking's vouchers are read to find out what happened.
 */
import { takeEvery } from 'redux-saga/effects';
import { getApi } from '../../../api';
import type { RecreditResult, Voucher } from '../../../api/records';
import { isRefusal } from '../../common/changes/lostResponses';
import { RequestFailure } from '../../failure';
import { ttSelector } from '../../locale/selectors';
import { dataOf } from '../../responses';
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
  // An explicit number wins; the open booking is only the fallback.
  const bookingNumber = associatedBookingNumber || (yield* select(bookingNumberSelector));
  if (!bookingNumber) throw new RequestFailure('A booking number must be set for a voucher refund');

  const ask = associatedBookingNumber ? askAsCustomer : askForBooking;
  const response = yield* ask((token, language) =>
    getApi().refundVoucher(token, language, bookingNumber, voucherCode),
  );
  // A refusal, or an ok response with a body, is final. An ok response with an empty body is not,
  // and goes on to the check below.
  if (isRefusal(response) || (response.ok && response.data)) return dataOf(response);

  // The response is lost, but the money may be on its way. The booking's vouchers tell.
  const { ok, data: vouchers } = yield* ask((token, language) =>
    getApi().afterSaleGetVouchers(token, bookingNumber, language),
  );
  // If this second request fails too, voucher stays undefined and the first response decides the
  // outcome.
  const voucher = ok ? vouchers?.find(({ code }) => code === voucherCode) : undefined;
  return voucher?.status === 'Recredited' ? yield* resultFor(voucher) : dataOf(response);
}

/**
 * Builds the result that the lost response would have carried, from the voucher's own status
 * message.
 */
function* resultFor({ statusMessage }: Voucher): Generator<unknown, RecreditResult> {
  const t = yield* select(ttSelector);
  return {
    typeModal: 'info',
    titreModal: t('refundSuccess.title'),
    contenuModal: statusMessage ?? '',
  };
}
