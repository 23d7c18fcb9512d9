/*
 * Reads the refund state and sorts the one stored answer into an amount or a message. Both
 * selectors test it with describesModal, so at most one of them returns a value.
 */
import { createSelector } from '../../selectors';
import type { RootState } from '../../state';
import { describesModal, getIconNameByRefundModalType, type RefundDetailsModal } from './modal';

const detailsSlice = (state: RootState) => state.afterSale.refund.details;
const paymentSlice = (state: RootState) => state.afterSale.refund.payment;

export const refundDetailsStatusSelector = (state: RootState) => detailsSlice(state).status;
export const refundDetailsErrorSelector = (state: RootState) => detailsSlice(state).error;

/**
 * An answer with a typeModal gives undefined here, even though the request's status is a success.
 */
export function refundDetailsDataSelector(state: RootState) {
  const { data } = detailsSlice(state);
  return describesModal(data) ? undefined : data;
}

export const refundDetailsModalSelector = createSelector(
  (state: RootState) => detailsSlice(state).data,
  (data): RefundDetailsModal | undefined => {
    // Covers an answer that has not arrived as well as one that holds an amount.
    if (!describesModal(data)) return undefined;

    const { typeModal, contenuModal, errorMessage, titreModal } = data;
    const iconNameModal = getIconNameByRefundModalType(typeModal);
    // Lists the fields by name, so nothing else from the response body reaches the modal.
    return { typeModal, contenuModal, errorMessage, titreModal, iconNameModal };
  },
);

export const refundPaymentStatusSelector = (state: RootState) => paymentSlice(state).status;
export const refundPaymentErrorSelector = (state: RootState) => paymentSlice(state).error;
export const refundPaymentDataSelector = (state: RootState) => paymentSlice(state).data;
