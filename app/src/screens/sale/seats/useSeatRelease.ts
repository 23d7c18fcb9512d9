import { type APITypes, type BookingTypes, Store } from '@zenta/core';
import { useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { hasFailed } from '#app/components/failures/requestResult';
import { useRequest } from '#app/components/failures/useRequest';
import { heldLines } from '#app/components/options/heldOptions';

const { actions, selectors } = Store.Sale;

/**
 * Gives the chosen seats of a journey up. The back end can only take out all its options at once, so
 * the others are booked again.
 */
export function useSeatRelease(direction: APITypes.Direction, onReleased: () => void) {
  const request = useRequest();
  const cart = useSelector(selectors.cartInfosSelector(direction));
  const [status, setStatus] = useState<'releasing' | 'failed'>();
  /** Until they are booked again, also by a later try. */
  const options = useRef<BookingTypes.SelectedOption[]>(undefined);

  async function release() {
    const kept = (options.current ??= heldLines(cart));
    setStatus('releasing');
    const reverted = await request(done => actions.revertOptions(direction, done));
    const isReleased =
      !hasFailed(reverted) &&
      (kept.length === 0 ||
        !hasFailed(await request(done => actions.submitOptions(direction, kept, done))));

    setStatus(isReleased ? undefined : 'failed');
    if (!isReleased) return;
    options.current = undefined;
    onReleased();
  }

  return { release, isReleasing: status === 'releasing', hasFailed: status === 'failed' };
}
