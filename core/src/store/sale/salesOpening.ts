import { takeLeading } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { SalesOpening } from '#core/api/operations/sale';
import type { ApiResponse } from '#core/api/response';
import { asPayload, createActionWithCallback } from '#core/store/actions';
import { sagaWithCallback } from '#core/store/saga';
import { askAsBuyer } from './ensureSaleToken';

/** Never fails: its callback gets the response, whose status 409 means "registered already". */
export const registerSalesOpeningNotification = createActionWithCallback<ApiResponse<object>>()(
  'sale/registerSalesOpeningNotification',
  asPayload<SalesOpening>,
);

export function* watchSalesOpeningNotification() {
  yield takeLeading(registerSalesOpeningNotification.type, sagaWithCallback(register));
}

const register = ({ payload }: ReturnType<typeof registerSalesOpeningNotification>) =>
  askAsBuyer((token, language) =>
    getApi().saleRegisterSalesOpeningNotification(token, payload, language),
  );

export const salesOpening = { actions: { registerSalesOpeningNotification } };
