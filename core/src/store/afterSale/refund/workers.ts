/*
 * Serves the three requests of a refund link: its details, its payment and the address of its
 * form. Details and payment settle into the store with a failure record, while the form address is
 * returned through the action's callback. Each kind has its own takeLatest, so a repeated request
 * replaces only its own predecessor.
 */
import { takeLatest } from 'redux-saga/effects';
import { getApi } from '../../../api';
import { dataFrom, dataOf } from '../../responses';
import { askPublicly } from '../../APIAuth/askPublicly';
import { RequestFailure } from '../../failure';
import { ensureLocale } from '../../locale/ensureLocale';
import { call, guarded, sagaWithCallback } from '../../saga';
import { settle } from '../../settle';
import * as actions from './actions';
import { withFailureRecord } from './failureRecord';
import { describesModal } from './modal';

type DetailsRequest = ReturnType<typeof actions.fetchPreRefundDetails>;
type PaymentRequest = ReturnType<typeof actions.submitRefundPayment>;

/** A refund link is independent: none of these needs an open booking. */
export function* watchAfterSaleRefund() {
  yield takeLatest(actions.fetchPreRefundDetails.type, guarded(preRefundDetailsSaga));
  yield takeLatest(actions.submitRefundPayment.type, guarded(refundPaymentSaga));
  yield takeLatest(actions.getRefundFormLink.type, sagaWithCallback(getRefundFormLinkSaga));
}

const preRefundDetailsSaga = ({ payload }: DetailsRequest) =>
  settle(withFailureRecord(actions.fetchedPreRefundDetails), askForDetails(payload));

/**
 * The link's token is renamed because askPublicly supplies another one, for access to the API. The
 * two go to the back end side by side.
 */
function* askForDetails({ token: refundToken }: DetailsRequest['payload']) {
  if (!refundToken) throw new RequestFailure('A token must be set to get the pre refund details');

  const response = yield* askPublicly((token, language) =>
    getApi().afterSaleGetPreRefundDetails(token, refundToken, language),
  );
  // The message is looked for before dataOf judges the response, since it may come with a failing
  // status. A body such as { code: 500 } has no typeModal, so dataOf decides and the request
  // fails.
  return describesModal(response.data) ? response.data : dataOf(response);
}

const refundPaymentSaga = ({ payload }: PaymentRequest) =>
  settle(withFailureRecord(actions.submittedRefundPayment), askForPayment(payload));

function* askForPayment({ voucherCode, token, encryptedData }: PaymentRequest['payload']) {
  // An empty string counts as missing, so incomplete input fails before anything is sent.
  if (!voucherCode || !token || !encryptedData)
    throw new RequestFailure(
      'A voucher code, a token, and encrypted users data must be set to process the refund',
    );

  const language = yield* ensureLocale();
  const body = { token, encryptedData };
  // The link's token travels in the body, and no public token is fetched for this call.
  return dataOf(yield* call(getApi().afterSaleRefundVoucherPayment, voucherCode, body, language));
}

/**
 * Nothing is stored, so the caller learns of a failure only through the callback.
 */
const getRefundFormLinkSaga = ({ payload }: ReturnType<typeof actions.getRefundFormLink>) =>
  dataFrom(
    askPublicly((token, language) => getApi().afterSaleGetRefundFormLink(token, payload, language)),
  );
