import { API, type APITypes, type CommonTypes, Utils } from '@zenta/core';
import { FailedRequest, type SubmitResult } from '@zenta/seat-map';
import { useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import type { SaleOrAfterSale } from '#app/components/saleOrAfterSale';
import { useUntilInFront } from '#app/design-system/navigation/useWhileInFront';

function causeOf(failure: unknown): APITypes.Cause {
  if (!(failure instanceof FailedRequest)) return 'connection';
  if (failure.status >= 500) return 'server';
  return failure.status === 401 ? 'session' : 'rules';
}

/** The seat map sends the chosen seats itself. This reports the progress to the store. */
export function useSeatSubmission(
  { actions, selectors }: SaleOrAfterSale,
  onSuccess: () => void,
  onFailure?: (cause: APITypes.Cause) => void,
) {
  const dispatch = useDispatch();
  const store = useStore<CommonTypes.RootState>();
  const untilInFront = useUntilInFront();
  const [status, setStatus] = useState<'submitting' | 'failed'>();
  const heldBooking = () => selectors.bookingSelector(store.getState());

  function successOf(result?: SubmitResult, before?: APITypes.BookingRecord) {
    if (!result) return undefined;
    if ('bypassed' in result) return actions.bypassedUpdateBookingSeats();
    const booking = API.bookingFrom(result.data);
    // Meanwhile it may have been read again, with the new seats or without.
    const isNewest = [before, booking].some(one => Utils.isSameData(one, heldBooking()));
    return booking && isNewest ? actions.updatedBookingSeats(booking) : undefined;
  }

  /** Resolves with whether the seats were saved, like `useRequest` only while this page is in front. */
  async function save(submit: () => Promise<SubmitResult>) {
    const before = heldBooking();
    setStatus('submitting');
    dispatch(actions.updateBookingSeats());
    const result = await submit().catch(() => undefined);

    // A late response never restores a booking that was abandoned.
    if (heldBooking()?.bookingNumber !== before?.bookingNumber) {
      setStatus(undefined);
      return new Promise<never>(() => {});
    }

    // Nor does it undo a newer change. It counts as lost, and the store reads the booking again.
    const success = successOf(result, before);
    setStatus(success ? undefined : 'failed');
    dispatch(success ?? actions.updatedBookingSeats(undefined, 'unknown'));

    // Never goes on when the traveller has gone back.
    await untilInFront();
    return !!success;
  }

  async function handleSubmit(submit: () => Promise<SubmitResult>) {
    // Of a response that cannot be used.
    let cause: APITypes.Cause = 'server';
    const isSaved = await save(() =>
      submit().catch((failure: unknown) => {
        cause = causeOf(failure);
        throw failure;
      }),
    );
    if (isSaved) onSuccess();
    else onFailure?.(cause);
  }

  return {
    isSubmitting: status === 'submitting',
    hasSubmitFailed: status === 'failed',
    save,
    handleSubmit,
  };
}
