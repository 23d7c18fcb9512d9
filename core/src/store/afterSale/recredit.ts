/*
 * Pays a voucher back and keeps the outcome for the modal that reports it. The request action
 * starts a saga that asks the back end, consults the voucher list when the answer leaves doubt,
 * and settles the slice with a result or a failure record. Confirming the result empties the slice
 * again. A voucher with its own booking number is asked for in the customer's name, any other with
 * the token of the open booking.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { takeEvery } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { RecreditResult, Voucher } from '#core/api/records';
import { createResultAction } from '#core/store/actions';
import { isRefusal } from '#core/store/common/changes/lostResponses';
import { RequestFailure } from '#core/store/failure';
import { ttSelector } from '#core/store/locale';
import { trying } from '#core/store/user/openTries';
import { restarted, settled, type RequestState } from '#core/store/request';
import { dataOf } from '#core/store/responses';
import { guarded, select } from '#core/store/saga';
import { createSelector } from '#core/store/selectors';
import { settle } from '#core/store/settle';
import type { RootState } from '#core/store/state';
import { askAsCustomer } from '#core/store/user/auth/crmToken';
import { askWithBookingToken } from './auth/workers';
import { bookingNumberSelector } from './booking/selectors/record';
import { forOpenBooking } from './dropping';
import { getIconNameByRefundModalType, withFailureRecord, type FailureRecord } from './refundLink';

/** With a booking number only for a voucher of the customer's account. */
export const refundVoucher = createAction(
  'afterSale/voucher/refund',
  (voucherCode: string, associatedBookingNumber?: string) => ({
    payload: { voucherCode, associatedBookingNumber },
  }),
);
/**
 * The failure is a record and not a text, hence withFailureRecord in the saga that dispatches
 * this.
 */
export const refundedVoucher = createResultAction<RecreditResult, FailureRecord>(
  'afterSale/voucher/refunded',
);

/** The traveller has read the result. */
export const confirmRefundVoucher = createAction('afterSale/voucher/confirmRefund');

const INITIAL_STATE: RequestState<RecreditResult, FailureRecord> = {};

export const refundVoucherReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(refundVoucher, restarted);
  builder.addCase(refundedVoucher, settled);
  // Returns to the empty state, so status, data and error all become undefined.
  builder.addCase(confirmRefundVoucher, () => INITIAL_STATE);
});

type Request = ReturnType<typeof refundVoucher>;

/**
 * With takeEvery, a second voucher does not cancel a recredit that is still under way, as
 * takeLatest would.
 */
export function* watchAfterSaleVoucherRefund() {
  // A voucher of the account has nothing to do with the booking that is open.
  yield takeEvery(refundVoucher.type, (action: Request) =>
    action.payload.associatedBookingNumber
      ? guarded(refundVoucherSaga)(action)
      : forOpenBooking(refundVoucherSaga)(action),
  );
}

/**
 * The flag mayBeDone is passed in by trying and decides below whether a refusal can be taken at
 * its word.
 */
const refundVoucherSaga = ({ payload }: Request) =>
  settle(
    withFailureRecord(refundedVoucher),
    trying('recredit', mayBeDone => askForRecredit(payload, mayBeDone)),
  );

function* askForRecredit(
  { voucherCode, associatedBookingNumber }: Request['payload'],
  mayBeDone: boolean,
) {
  // An empty number counts as none, in line with the truthiness checks in the watcher and below.
  const bookingNumber = associatedBookingNumber || (yield* select(bookingNumberSelector));
  if (!bookingNumber) throw new RequestFailure('A booking number must be set for a voucher refund');

  // The same way of asking serves the recredit and the later look at the vouchers, so both run
  // under one identity.
  const ask = associatedBookingNumber ? askAsCustomer : askWithBookingToken;
  const response = yield* ask((token, language) =>
    getApi().refundVoucher(token, language, bookingNumber, voucherCode),
  );
  // After an earlier try that may have gone through, a refusal may only mean that the voucher is
  // already paid back. It is final only when no such try is open.
  const isRefused = isRefusal(response) && !mayBeDone;
  // A successful response with no data is not accepted here either, and goes on to the voucher
  // list.
  if (isRefused || (response.ok && response.data)) return dataOf(response);

  // A response is lost, but the money may be on its way. The booking's vouchers tell.
  const { ok, data: vouchers } = yield* ask((token, language) =>
    getApi().afterSaleGetVouchers(token, bookingNumber, language),
  );
  // If the list cannot be read, or lacks the code, there is no proof of a recredit and the first
  // response decides.
  const voucher = ok ? vouchers?.find(({ code }) => code === voucherCode) : undefined;
  // For example, when the response was cut off but the list says 'Recredited', the saga ends in
  // success with a result made from the voucher. With another status, dataOf turns the first
  // response into the outcome.
  return voucher?.status === 'Recredited' ? yield* resultFor(voucher) : dataOf(response);
}

/**
 * Builds the result that the lost response would have brought, with the voucher's own status
 * message, or an empty text if it has none.
 */
function* resultFor({ statusMessage }: Voucher): Generator<unknown, RecreditResult> {
  const t = yield* select(ttSelector);
  return {
    typeModal: 'info',
    titreModal: t('refundSuccess.title'),
    contenuModal: statusMessage ?? '',
  };
}

const refundVoucherSlice = (state: RootState) => state.afterSale.refundVoucher;
const resultSelector = (state: RootState) => refundVoucherSlice(state).data;

const refundVoucherStatusSelector = (state: RootState) => refundVoucherSlice(state).status;

/**
 * Before there is a result, spreading undefined adds nothing, and the object holds just the icon
 * name.
 */
const refundVoucherDataSelector = createSelector(
  resultSelector,
  result =>
    ({
      ...result,
      iconNameModal: getIconNameByRefundModalType(result?.typeModal),
    }) as const,
);

export const recredit = {
  actions: { refundVoucher, confirmRefundVoucher },
  selectors: {
    refundVoucherStatusSelector,
    refundVoucherErrorSelector: (state: RootState) => refundVoucherSlice(state).error,
    hasRefundVoucherErrorSelector: (state: RootState) =>
      refundVoucherStatusSelector(state) === 'error',
    refundVoucherDataSelector,
    // The type and the error message below are read from an answer that did arrive. A request that
    // failed shows in refundVoucherErrorSelector instead.
    refundVoucherTypeModalSelector: (state: RootState) => resultSelector(state)?.typeModal,
    refundVoucherErrorMessageSelector: (state: RootState) => resultSelector(state)?.errorMessage,
  },
};
