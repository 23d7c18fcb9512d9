import { createAction } from '@reduxjs/toolkit';
import type {
  Registration,
  SellerRegistrationEntry,
  Withdrawal,
} from '../../../api/operations/resale';
import type { Refusal } from '../../../api/response';
import { asPayload, createActionWithCallback, createResultAction } from '../../actions';

export type SellerFailure = string | Refusal;

// A refusal with a message for the traveller completes with neither data nor error.
export const sellerSignUp = createActionWithCallback<Registration | undefined>()(
  'afterSale/vedereviro/sellerSignUp',
  asPayload<{ bookingNumber: string; data: SellerRegistrationEntry[] }>,
);
export const sellerCancelRegistration = createActionWithCallback<Registration | undefined>()(
  'afterSale/vedereviro/sellerCancelRegistration',
  asPayload<{ bookingNumber: string; data: Withdrawal }>,
);

const createSellerResult = createResultAction<Registration | undefined, SellerFailure>;

export const sellerSignedUp = createSellerResult('afterSale/vedereviro/sellerSignedUp');
export const sellerCanceledRegistration = createSellerResult(
  'afterSale/vedereviro/sellerCanceledRegistration',
);

export const resetVedereviro = createAction('afterSale/vedereviro/reset');
