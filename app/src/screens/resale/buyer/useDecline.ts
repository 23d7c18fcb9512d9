import { Store } from '@zenta/core';
import { useDispatch } from 'react-redux';
import { hasFailed } from '#app/components/failures/requestResult';
import { areSeatsGone } from '#app/components/resale/areSeatsGone';
import { useIsMounted, useModalNavigation } from '#app/Hooks';

const { actions } = Store.Sale;

/** Returns the function that releases the offered seats. It shows a failure itself. */
export function useDecline() {
  const dispatch = useDispatch();
  const modals = useModalNavigation();
  const isMounted = useIsMounted();

  return (match: { matchingId: string; token?: string }, onDeclined: () => void) => {
    // A buyer who has come back from the options holds a booking, which goes with the seats.
    dispatch(actions.resetBooking());
    dispatch(
      actions.declineMatching(match, result => {
        if (!isMounted()) return;
        // Seats whose hold has ended are released already.
        if (hasFailed(result) && !areSeatsGone(result)) modals.navigate('ErrorModal');
        else onDeclined();
      }),
    );
  };
}
