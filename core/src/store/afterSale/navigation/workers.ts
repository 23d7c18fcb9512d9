import { put, takeLatest } from 'redux-saga/effects';
import { buildPath } from '#core/booking/afterSale/path/buildPath';
import { NO_CHANGE, PENDING_PAYMENT, RC_PAYMENT } from '#core/booking/afterSale/path/fixedPaths';
import type { Navigation } from '#core/booking/afterSale/path/steps';
import { sagaWithCallback, select } from '#core/store/saga';
import { journeyFactsSelector, sanitizedPathSelector } from './followedPath';
import {
  appliedPath,
  applyInitialPath,
  applyPendingPaymentPath,
  applyRcPaymentPath,
  applyTicketPath,
} from './state';

export function* watchAfterSaleNavigation() {
  yield takeLatest(applyInitialPath.type, applying(NO_CHANGE));
  yield takeLatest(applyTicketPath.type, sagaWithCallback(applyRules));
  yield takeLatest(applyPendingPaymentPath.type, applying(PENDING_PAYMENT));
  yield takeLatest(applyRcPaymentPath.type, applying(RC_PAYMENT));
}

function* apply({ path, tunnel }: Navigation) {
  yield put(appliedPath(path, tunnel));
  return path;
}

const applying = (navigation: Navigation) => sagaWithCallback(() => apply(navigation));

function* applyRules({ payload: { rules } }: ReturnType<typeof applyTicketPath>) {
  const followed = yield* select(sanitizedPathSelector);
  return yield* apply(buildPath(rules, followed, yield* select(journeyFactsSelector)));
}
