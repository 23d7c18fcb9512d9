import { takeLeading } from 'redux-saga/effects';
import { getApi } from '../../api';
import type { SalesOpening } from '../../api/operations/sale';
import type { ApiResponse } from '../../api/response';
import { asPayload, createActionWithCallback } from '../actions';
import { sagaWithCallback } from '../saga';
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
