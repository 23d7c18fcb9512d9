// What is being paid or confirmed, or may still be. It is kept apart from the open booking: no log-out,
// reset or other booking takes it away before the traveller has seen how the payment has ended.
import { createReducer, type Action } from '@reduxjs/toolkit';
import type { BookingRecord } from '#core/api/records';
import { logout } from '#core/store/user/auth/state';
import type { PaymentActions } from './state';

export interface BillState {
  /**
   * Where the traveller is. "sent" lasts until the outcome is shown, so also while the bank's page is
   * open. "ended" means that the booking is paid, or that nobody can tell. None: free to try again.
   */
  stage?: 'preparing' | 'sent' | 'ended';
  /** As it was when it was last paid or confirmed. */
  booking?: BookingRecord;
  /** An attempt may still go through: its response is lost, or the bank waits for the traveller. */
  mayBePaid?: boolean;
  /** Whether that was so before the last attempt. */
  wasInDoubt?: boolean;
}

export const NO_BILL: BillState = {};

const withoutStage = ({ booking, mayBePaid }: BillState): BillState =>
  booking ? { booking, mayBePaid } : NO_BILL;

/** `confirmation` is the request with which the confirmation reads the booking when it opens. */
export function createBillReducer(actions: PaymentActions, confirmation: { type: string }) {
  const { preparePayment, endPreparation, authorisePayment, paymentReset } = actions.requests;

  return createReducer(NO_BILL, builder => {
    builder.addCase(preparePayment, bill =>
      isOpen(bill) ? bill : { ...withoutStage(bill), stage: 'preparing' },
    );
    builder.addCase(endPreparation, bill =>
      bill.stage === 'preparing' ? withoutStage(bill) : bill,
    );
    builder.addCase(authorisePayment, bill => ({ ...bill, stage: 'sent' }));
    builder.addCase(actions.sentBill, ({ booking, mayBePaid }, { payload }) => {
      const wasInDoubt = mayBePaid && booking?.bookingNumber === payload?.bookingNumber;
      return { stage: 'sent', booking: payload, mayBePaid: wasInDoubt, wasInDoubt };
    });
    builder.addCase(actions.doubtedBill, bill => ({ ...bill, mayBePaid: true }));
    builder.addCase(actions.refusedBill, bill => ({ ...bill, mayBePaid: bill.wasInDoubt }));
    builder.addCase(actions.unpaidBill, withoutStage);
    builder.addCase(actions.foundPaid, ({ booking, stage = 'ended' }) => ({ stage, booking }));
    builder.addCase(actions.readBill, (bill, { payload }) =>
      // A booking is also read again without a payment, as while it waits for the bank.
      bill.stage ? { ...bill, stage: 'ended', booking: payload ?? bill.booking } : bill,
    );
    builder.addCase(paymentReset, withoutStage);
    builder.addCase(confirmation.type, bill => (bill.stage ? { ...bill, mayBePaid: false } : bill));
  });
}

/** From the press that starts a payment or a confirmation until its outcome is shown. */
export const isOpen = ({ stage }: BillState) => stage === 'preparing' || stage === 'sent';

/** A session that ends by itself does not empty the confirmation either. */
export const outlivesLogout = (bill: BillState, action: Action) =>
  logout.match(action) && (isOpen(bill) || (!!bill.stage && !!action.payload?.isByApp));

type Area = { bill: BillState; booking: { data?: BookingRecord } };

const isOfHeldBooking = ({ bill, booking }: Area) =>
  bill.booking?.bookingNumber === booking.data?.bookingNumber;

/** The confirmation is about the booking that was paid, whatever has taken its place meanwhile. */
export const withPaidBooking = <Held extends Area>(area: Held): Held =>
  !area.bill.booking || isOfHeldBooking(area)
    ? area
    : { ...area, booking: { status: 'loading', data: area.bill.booking } };

/** A bill goes with its booking, unless a payment is under way. */
export const withBillOfBooking = <Held extends Area>(area: Held): Held =>
  isOpen(area.bill) || !area.bill.booking || isOfHeldBooking(area)
    ? area
    : { ...area, bill: NO_BILL };
