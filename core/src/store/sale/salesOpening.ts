import { getApi } from '#core/api';
import type { SalesOpening } from '#core/api/operations/sale';
import type { ApiResponse } from '#core/api/response';
import { asPayload, createActionWithCallback } from '#core/store/actions';
import { takeLatestChange } from '#core/store/common/changes/takeLatestChange';
import { sagaWithCallback } from '#core/store/saga';
import { saleGateway } from './booking/gateway';
import { askAsBuyer } from './ensureSaleToken';

/** Never fails: its callback gets the response, whose status 409 means "registered already". */
export const registerSalesOpeningNotification = createActionWithCallback<ApiResponse<object>>()(
  'sale/registerSalesOpeningNotification',
  asPayload<SalesOpening>,
);

export function* watchSalesOpeningNotification() {
  yield takeLatestChange(
    saleGateway,
    registerSalesOpeningNotification.type,
    sagaWithCallback(register),
  );
}

const register = ({ payload }: ReturnType<typeof registerSalesOpeningNotification>) =>
  askAsBuyer((token, language) =>
    getApi().saleRegisterSalesOpeningNotification(token, payload, language),
  );

export const salesOpening = { actions: { registerSalesOpeningNotification } };
