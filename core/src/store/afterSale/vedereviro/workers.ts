import { takeLeading } from 'redux-saga/effects';
import { getApi } from '../../../api';
import type { Registration } from '../../../api/operations/resale';
import { answerIn, FailedAnswer, unlessExplained } from '../../answers';
import type { Operation } from '../../common/changes/desk';
import { catchUpAfterLoss, isRefusal } from '../../common/changes/lostAnswers';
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

function bodyOfFailure(failure: unknown) {
  const answer = answerIn(failure);
  return answer?.ok === false ? answer.data || {} : undefined;
}

const register = (result: typeof sellerSignedUp, operation: Operation<Registration>) =>
  unlessExplained(settle(result, send(operation), { detailOf: bodyOfFailure }));

function* send(operation: Operation<Registration>) {
  const answer = yield* askForBooking(operation);
  if (answer.ok) return answer.data;

  // The seats may be on offer although the answer was lost, and the booking must show that.
  if (!isRefusal(answer)) yield* catchUpAfterLoss(afterSaleDesk);
  throw new FailedAnswer(answer);
}
