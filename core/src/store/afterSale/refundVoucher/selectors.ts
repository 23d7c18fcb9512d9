/*
 * Reads the voucher refund's state for the screens: its status, its error, and the result with the
 * icon of its modal.
 */
import { createSelector } from '../../selectors';
import type { RootState } from '../../state';
import { getIconNameByRefundModalType } from '../refund/modal';

const refundVoucherSlice = (state: RootState) => state.afterSale.refundVoucher;
const resultSelector = (state: RootState) => refundVoucherSlice(state).data;

export const refundVoucherStatusSelector = (state: RootState) => refundVoucherSlice(state).status;
export const refundVoucherErrorSelector = (state: RootState) => refundVoucherSlice(state).error;

export const hasRefundVoucherErrorSelector = (state: RootState) =>
  refundVoucherStatusSelector(state) === 'error';

/**
 * Gives an object even before there is a result. It then holds only iconNameModal, which is
 * 'cardPending48' for an undefined type, so test the status or typeModal and not the object
 * itself.
 */
export const refundVoucherDataSelector = createSelector(
  resultSelector,
  result =>
    ({
      ...result,
      iconNameModal: getIconNameByRefundModalType(result?.typeModal),
    }) as const,
);

export const refundVoucherTypeModalSelector = (state: RootState) =>
  resultSelector(state)?.typeModal;

export const refundVoucherErrorMessageSelector = (state: RootState) =>
  resultSelector(state)?.errorMessage;
