import { takeLeading } from 'redux-saga/effects';
import { failureOf, getApi, refusalOf } from '../../../api';
import type { Registration } from '../../../api/operations/resale';
import type { ApiResponse } from '../../../api/response';
import type { Operation } from '../../common/changes/desk';
import { catchUpAfterLoss, isRefusal } from '../../common/changes/lostAnswers';
import { RequestFailure } from '../../failure';
import { settle } from '../../settle';
import { askForBooking } from '../auth/askForBooking';
import { afterSaleDesk } from '../booking/desk';
import { forOpenBooking } from '../dropping';
import {
  sellerCanceledRegistration,
  sellerCancelRegistration,
  sellerSignedUp,
  sellerSignUp,
} from './actions';

export function* watchAfterSaleSellerRegistration() {
  yield takeLeading(sellerSignUp.type, forOpenBooking(sellerSignUpWorker));
  yield takeLeading(sellerCancelRegistration.type, forOpenBooking(sellerCancelRegistrationWorker));
}

const sellerSignUpWorker = ({ payload }: ReturnType<typeof sellerSignUp>) =>
  register(sellerSignedUp, (token, language) =>
    getApi().sellersWaitingListRegistration(token, payload.data, payload.bookingNumber, language),
  );

const sellerCancelRegistrationWorker = ({ payload }: ReturnType<typeof sellerCancelRegistration>) =>
  register(sellerCanceledRegistration, (token, language) =>
    getApi().sellerCancelRegistrationApi(token, payload.data, payload.bookingNumber, language),
  );

class FailedRegistration extends RequestFailure {
  constructor(readonly answer: Extract<ApiResponse<Registration>, { ok: false }>) {
    super(failureOf(answer));
  }
}

const bodyOfFailure = (failure: unknown) =>
  failure instanceof FailedRegistration ? failure.answer.data || {} : undefined;

/** A refusal that the screen can show is no failure to the caller, who then gets no data. */
function* register(result: typeof sellerSignedUp, operation: Operation<Registration>) {
  try {
    return yield* settle(result, send(operation), { detailOf: bodyOfFailure });
  } catch (failure) {
    if (failure instanceof FailedRegistration && refusalOf(failure.answer)?.messageFront) return;
    throw failure;
  }
}

function* send(operation: Operation<Registration>) {
  const answer = yield* askForBooking(operation);
  if (answer.ok) return answer.data;

  // The seats may be on offer although the answer was lost, and the booking must show that.
  if (!isRefusal(answer)) yield* catchUpAfterLoss(afterSaleDesk);
  throw new FailedRegistration(answer);
}
