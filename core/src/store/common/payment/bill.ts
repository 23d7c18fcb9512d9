// What is being paid or confirmed. It is kept apart from the open booking: no log-out, reset or other
// booking takes it away before the traveller has seen how the payment has ended.
import { createReducer, type Action } from '@reduxjs/toolkit';
import type { BookingRecord } from '#core/api/records';
import { logout } from '#core/store/user/auth/state';
import type { PaymentActions } from './state';

export interface BillState {
  /**
   * "sent" lasts until the outcome is shown, so also while the bank's page is open. "ended" means that
   * the booking is paid, or may be if nobody can tell.
   */
  stage?: 'preparing' | 'sent' | 'ended';
  booking?: BookingRecord;
}

const NO_BILL: BillState = {};

export function createBillReducer(actions: PaymentActions) {
  const { preparePayment, endPreparation, authorisePayment, paymentReset } = actions.requests;

  return createReducer(NO_BILL, builder => {
    builder.addCase(preparePayment, bill => (isOpen(bill) ? bill : { stage: 'preparing' }));
    builder.addCase(endPreparation, bill => (bill.stage === 'preparing' ? NO_BILL : bill));
    builder.addCase(authorisePayment, () => ({ stage: 'sent' }));
    builder.addCase(actions.sentBill, (_, { payload }) => ({ stage: 'sent', booking: payload }));
    builder.addCase(actions.readBill, ({ stage, booking }, { payload }) =>
      // A booking is also read again without a payment, as while it waits for the bank.
      stage ? { stage: 'ended', booking: payload ?? booking } : NO_BILL,
    );
    builder.addCase(actions.droppedBill, () => NO_BILL);
    builder.addCase(paymentReset, () => NO_BILL);
  });
}

/** From the press that starts a payment or a confirmation until its outcome is shown. */
export const isOpen = ({ stage }: BillState) => stage === 'preparing' || stage === 'sent';

/** What a reset leaves of a bill. */
export const openBill = (bill?: BillState) => (bill && isOpen(bill) ? bill : undefined);

/** A session that ends by itself does not empty the confirmation either. */
export const outlivesLogout = (bill: BillState, action: Action) =>
  logout.match(action) && (isOpen(bill) || (!!bill.stage && !!action.payload?.isByApp));

/** The confirmation is about the booking that was paid, whatever has taken its place meanwhile. */
export function withPaidBooking<
  Area extends { bill: BillState; booking: { data?: BookingRecord } },
>(area: Area): Area {
  const paid = area.bill.booking;
  if (!paid || paid.bookingNumber === area.booking.data?.bookingNumber) return area;
  return { ...area, booking: { status: 'loading', data: paid } };
}
