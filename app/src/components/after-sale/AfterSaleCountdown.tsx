import { type CommonTypes, Constants, Store } from '@zenta/core';
import { useDispatch, useStore } from 'react-redux';
import { Countdown, type CountdownProps } from '#app/design-system/countdown/Countdown';
import { useModalNavigation } from '#app/design-system/navigation/useModalNavigation';
import { useUntilInFront } from '#app/design-system/navigation/useWhileInFront';

const { actions, selectors } = Store.AfterSale;

/** Warns that an unpaid change is about to be lost, and says so when it is. */
export function AfterSaleCountdown(props: Omit<CountdownProps, 'duration' | 'onComplete'>) {
  const dispatch = useDispatch();
  const store = useStore<CommonTypes.RootState>();
  const modals = useModalNavigation();
  const untilInFront = useUntilInFront();

  async function conclude() {
    // The steps below this one count as well, and a question or a payment may cover them all.
    await untilInFront();
    const state = store.getState();
    const isPaying = Store.Payment.selectors.isPayingSelector(state);
    if (isPaying || !selectors.bookingIsProvisionalSelector(state)) return;

    modals.navigate('ChangeExpiredModal');
    const bookingNumber = selectors.bookingNumberSelector(state);
    if (bookingNumber) dispatch(actions.fetchBooking(bookingNumber));
  }

  return (
    <Countdown
      {...props}
      duration={Constants.AFTER_SALE_SESSION_EXPIRATION_TIMER}
      onComplete={conclude}
    />
  );
}
