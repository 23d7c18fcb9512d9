import type { Action } from '@reduxjs/toolkit';
import type { APITypes } from '@zenta/core';
import type { SubmitResult } from '@zenta/seat-map';
import { useState } from 'react';
import { useDispatch } from 'react-redux';

/** The sale and the after-sale name these alike. */
type SeatActions = {
  updateBookingSeats(): Action;
  updatedBookingSeats(...result: [APITypes.BookingRecord] | [undefined, string]): Action;
  bypassedUpdateBookingSeats(): Action;
};

const isBooking = (data: unknown): data is APITypes.BookingRecord =>
  typeof data === 'object' && data !== null && 'bookingNumber' in data;

/** The seat map sends the chosen seats itself. This tells the store how that goes. */
export function useSeatSubmission(
  actions: SeatActions,
  onSuccess: () => void,
  onFailure?: () => void,
) {
  const dispatch = useDispatch();
  const [status, setStatus] = useState<'submitting' | 'failed'>();

  function resultActionOf(result?: SubmitResult) {
    if (!result) return undefined;
    if ('bypassed' in result) return actions.bypassedUpdateBookingSeats();
    return isBooking(result.data) ? actions.updatedBookingSeats(result.data) : undefined;
  }

  async function handleSubmit(submit: () => Promise<SubmitResult>) {
    setStatus('submitting');
    dispatch(actions.updateBookingSeats());
    const success = resultActionOf(await submit().catch(() => undefined));
    setStatus(success ? undefined : 'failed');

    dispatch(success ?? actions.updatedBookingSeats(undefined, 'unknown'));
    if (success) onSuccess();
    else onFailure?.();
  }

  return {
    isSubmitting: status === 'submitting',
    hasSubmitFailed: status === 'failed',
    handleSubmit,
  };
}
