import { useIsFocused } from '@react-navigation/native';
import { type APITypes, type CommonTypes, Constants, Store } from '@zenta/core';
import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { isResponseLost } from '#app/components/payment/paymentResult';
import { Countdown, type CountdownProps } from '#app/design-system/countdown/Countdown';
import { useModalNavigation } from '#app/design-system/navigation';

const { actions, selectors } = Store.AfterSale;

/** Warns that an unpaid change is about to be lost, and says so when it is. */
export function AfterSaleCountdown(props: Omit<CountdownProps, 'duration' | 'onComplete'>) {
  const dispatch = useDispatch();
  const modals = useModalNavigation();
  const [isOver, setOver] = useState(false);
  const bookingNumber = useSelector(selectors.bookingNumberSelector);
  const isProvisional = !!useSelector(selectors.bookingIsProvisionalSelector);
  const isPaying = useSelector(Store.Payment.selectors.isPayingSelector);
  // The steps below this one count as well, and a question or the bank's page may cover them all.
  const isFocused = useIsFocused();
  const mustTell = isOver && isProvisional && isFocused && !isPaying;

  const tell = useEffectEvent((paid: CommonTypes.CompletionResult<APITypes.PaymentResult>) => {
    if (!mustTell) return;

    setOver(false);
    // The confirmation opens instead.
    if (paid.data) return;
    if (isResponseLost(paid))
      return modals.navigate('PaymentNetworkErrorModal', { isAfterSale: true });
    modals.navigate('ChangeExpiredModal');
    if (bookingNumber) dispatch(actions.fetchBooking(bookingNumber));
  });

  useEffect(() => {
    // It may have been paid at the last moment, in the bank's own app.
    if (mustTell) dispatch(actions.lookUpPayment(paid => tell(paid)));
  }, [mustTell, dispatch]);

  return (
    <Countdown
      {...props}
      duration={Constants.AFTER_SALE_SESSION_EXPIRATION_TIMER}
      onComplete={() => setOver(true)}
    />
  );
}
