import type { SalesOpening } from '../../../api/operations/sale';
import type { ApiResponse } from '../../../api/response';
import { asPayload, createActionWithCallback } from '../../actions';

/** Never fails: its callback gets the response, whose status 409 means "registered already". */
export const registerSalesOpeningNotification = createActionWithCallback<ApiResponse<object>>()(
  'sale/registerSalesOpeningNotification',
  asPayload<SalesOpening>,
);
