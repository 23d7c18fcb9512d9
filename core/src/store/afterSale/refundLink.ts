/*
 * Runs a refund that starts from a link: it loads what the link's token leads to, sends the
 * payment data for it, and asks for the address of a refund form. The details and the payment each
 * go from a request action through a watched saga and settle to a result action, and end in their
 * own branch of the refund state. The form's address has no branch in that state; it is handed
 * back through the action's callback. The selectors split the details into an amount or a modal,
 * so that a screen need not tell the two bodies apart.
 */
import { combineReducers, createAction, createReducer, type Action } from '@reduxjs/toolkit';
import { takeLatest } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { RefundForm } from '#core/api/operations/afterSale';
import type { RecreditResult, RefundDetails } from '#core/api/records';
import {
  asPayload,
  createActionWithCallback,
  createResultAction,
  type ResultArgs,
} from '#core/store/actions';
import { askPublicly } from '#core/store/APIAuth';
import { RequestFailure } from '#core/store/failure';
import { ensureLocale } from '#core/store/locale';
import { restarted, settled, type RequestState } from '#core/store/request';
import { dataFrom, dataOf } from '#core/store/responses';
import { call, guarded, sagaWithCallback } from '#core/store/saga';
import { createSelector } from '#core/store/selectors';
import { settle } from '#core/store/settle';
import type { RootState } from '#core/store/state';

/** What a refund link leads to: an amount, or a message in its place. */
type RefundAnswer = RefundDetails | RecreditResult;

/** A failed refund has its own modal. A failure stored as a text would count as a server error. */
export interface FailureRecord {
  message: string;
}

export const fetchPreRefundDetails = createAction(
  'afterSale/refund/fetchPreDetails',
  (token: string) => ({ payload: { token } }),
);
export const fetchedPreRefundDetails = createResultAction<RefundAnswer, FailureRecord>(
  'afterSale/refund/fetchedPreDetails',
);

export const getRefundFormLink = createActionWithCallback<{ url: string }>()(
  'afterSale/refund/getFormLink',
  asPayload<RefundForm>,
);

export const submitRefundPayment = createAction(
  'afterSale/refund/submitPayment',
  (voucherCode: string, token: string, encryptedData: string) => ({
    payload: { voucherCode, token, encryptedData },
  }),
);
export const submittedRefundPayment = createResultAction<object, FailureRecord>(
  'afterSale/refund/submittedPayment',
);

/**
 * Empty until the first request, so the status, error and data selectors all give undefined before
 * it.
 */
const NO_DETAILS: RequestState<RefundAnswer, FailureRecord> = {};
const NO_PAYMENT: RequestState<object, FailureRecord> = {};

export const refundReducer = combineReducers({
  details: createReducer(NO_DETAILS, builder => {
    builder.addCase(fetchPreRefundDetails, restarted);
    builder.addCase(fetchedPreRefundDetails, settled);
  }),
  payment: createReducer(NO_PAYMENT, builder => {
    builder.addCase(submitRefundPayment, restarted);
    builder.addCase(submittedRefundPayment, settled);
  }),
});

type DetailsRequest = ReturnType<typeof fetchPreRefundDetails>;
type PaymentRequest = ReturnType<typeof submitRefundPayment>;

/** A refund link is independent: none of these needs an open booking. */
export function* watchAfterSaleRefund() {
  // The sagas passed here are constants declared further down, which works because this body runs
  // only when the watcher is started, after the module has loaded. With takeLatest, a new request
  // cancels the saga of an earlier one of the same type, so a late answer for an old token cannot
  // replace a newer one.
  yield takeLatest(fetchPreRefundDetails.type, guarded(preRefundDetailsSaga));
  yield takeLatest(submitRefundPayment.type, guarded(refundPaymentSaga));
  yield takeLatest(getRefundFormLink.type, sagaWithCallback(getRefundFormLinkSaga));
}

const preRefundDetailsSaga = ({ payload }: DetailsRequest) =>
  settle(withFailureRecord(fetchedPreRefundDetails), askForDetails(payload));

/**
 * The link's token is renamed because askPublicly hands its own token to the callback, and the API
 * call needs both. An empty refund token fails here, before any request is sent.
 */
function* askForDetails({ token: refundToken }: DetailsRequest['payload']) {
  if (!refundToken) throw new RequestFailure('A token must be set to get the pre refund details');

  const response = yield* askPublicly((token, language) =>
    getApi().afterSaleGetPreRefundDetails(token, refundToken, language),
  );
  // A body with a typeModal is kept as it stands and does not pass through dataOf, so its message
  // reaches the modal selector whatever the status of the response. Any other body is left to
  // dataOf.
  return describesModal(response.data) ? response.data : dataOf(response);
}

const refundPaymentSaga = ({ payload }: PaymentRequest) =>
  settle(withFailureRecord(submittedRefundPayment), askForPayment(payload));

function* askForPayment({ voucherCode, token, encryptedData }: PaymentRequest['payload']) {
  // An empty string fails this check just as a missing value does, so no request leaves with a
  // blank field.
  if (!voucherCode || !token || !encryptedData)
    throw new RequestFailure(
      'A voucher code, a token, and encrypted users data must be set to process the refund',
    );

  const language = yield* ensureLocale();
  const body = { token, encryptedData };
  return dataOf(yield* call(getApi().afterSaleRefundVoucherPayment, voucherCode, body, language));
}

const getRefundFormLinkSaga = ({ payload }: ReturnType<typeof getRefundFormLink>) =>
  dataFrom(
    askPublicly((token, language) => getApi().afterSaleGetRefundFormLink(token, payload, language)),
  );

/** Adapts a result action that takes its failure as a record, for `settle`. */
export const withFailureRecord =
  <Data>(result: (...outcome: ResultArgs<Data, FailureRecord>) => Action) =>
  (...[data, message]: ResultArgs<Data>) =>
    message === undefined ? result(data) : result(undefined, { message });

/**
 * Whatever is not listed falls through to the pending icon, undefined included: 'refundKO' gives
 * 'cardFail48', 'emailSent' gives 'mail48', and 'info' gives 'cardPending48'.
 */
export function getIconNameByRefundModalType(typeModal: RecreditResult['typeModal']) {
  if (typeModal === 'erreur' || typeModal === 'refundKO') return 'cardFail48';
  return typeModal === 'emailSent' ? 'mail48' : 'cardPending48';
}

export interface RefundDetailsModal extends RecreditResult {
  iconNameModal: ReturnType<typeof getIconNameByRefundModalType>;
}

/** A body with a message to show in place of the amount. It may come with any status. */
const describesModal = (body: unknown): body is RecreditResult =>
  typeof body === 'object' && body !== null && 'typeModal' in body && !!body.typeModal;

const detailsSlice = (state: RootState) => state.afterSale.refund.details;
const paymentSlice = (state: RootState) => state.afterSale.refund.payment;

/**
 * Gives undefined for a modal body as well as before any answer, so a message is not taken for an
 * amount.
 */
function refundDetailsDataSelector(state: RootState) {
  const { data } = detailsSlice(state);
  return describesModal(data) ? undefined : data;
}

/**
 * The counterpart of refundDetailsDataSelector: for one answer, at most one of the two gives a
 * value. A body with typeModal 'emailSent' comes out with its four fields and iconNameModal
 * 'mail48'.
 */
const refundDetailsModalSelector = createSelector(
  (state: RootState) => detailsSlice(state).data,
  (data): RefundDetailsModal | undefined => {
    if (!describesModal(data)) return undefined;

    const { typeModal, contenuModal, errorMessage, titreModal } = data;
    const iconNameModal = getIconNameByRefundModalType(typeModal);
    return { typeModal, contenuModal, errorMessage, titreModal, iconNameModal };
  },
);

export const refundLink = {
  actions: {
    fetchPreRefundDetails,
    fetchedPreRefundDetails,
    getRefundFormLink,
    submitRefundPayment,
    submittedRefundPayment,
  },
  selectors: {
    refundDetailsStatusSelector: (state: RootState) => detailsSlice(state).status,
    refundDetailsErrorSelector: (state: RootState) => detailsSlice(state).error,
    refundDetailsDataSelector,
    refundDetailsModalSelector,
    refundPaymentStatusSelector: (state: RootState) => paymentSlice(state).status,
    refundPaymentErrorSelector: (state: RootState) => paymentSlice(state).error,
    refundPaymentDataSelector: (state: RootState) => paymentSlice(state).data,
  },
};
