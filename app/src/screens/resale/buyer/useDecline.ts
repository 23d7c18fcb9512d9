import { type CommonTypes, Store } from '@zenta/core';
import { useStore } from 'react-redux';
import { causeOf, hasFailed } from '#app/components/requests/requestResult';
import { useRequest } from '#app/components/requests/useRequest';
import { areSeatsGone } from '#app/components/resale/areSeatsGone';
import { useModalNavigation } from '#app/Hooks';

const { actions, selectors } = Store.Sale;

/** Returns the function that releases the offered seats. It shows a failure itself. */
export function useDecline() {
  const { dispatch, getState } = useStore<CommonTypes.RootState>();
  const modals = useModalNavigation();
  const request = useRequest();

  return async (match: { matchingId: string; token?: string }, onDeclined: () => void) => {
    // A buyer who has come back from the options holds a booking, which goes with the seats. Below an
    // offer that was not accepted, the booking is that of another purchase.
    const isAccepted =
      !match.token || selectors.vedereviroMatchingIdSelector(getState()) === match.matchingId;
    const bookingNumber = isAccepted ? selectors.bookingNumberSelector(getState()) : undefined;
    if (isAccepted) dispatch(actions.resetBooking());

    const result = await request(done =>
      actions.declineMatching({ ...match, bookingNumber }, done),
    );
    // Seats whose hold has ended are released already.
    if (hasFailed(result) && !areSeatsGone(result))
      modals.navigate('ErrorModal', { cause: causeOf(result) });
    else onDeclined();
  };
}
