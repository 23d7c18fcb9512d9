import { Constants } from '@zenta/core';
import { Countdown, type CountdownProps } from '#app/design-system/countdown/Countdown';
import { useAfterSalesNavigation } from '#app/design-system/navigation/nestedNavigation';

/** Warns that an unpaid change is about to be lost, and returns to the booking when it is. */
export function AfterSaleCountdown(props: Omit<CountdownProps, 'duration' | 'onComplete'>) {
  const { navigate } = useAfterSalesNavigation();

  return (
    <Countdown
      {...props}
      duration={Constants.AFTER_SALE_SESSION_EXPIRATION_TIMER}
      onComplete={() => navigate('Booking')}
    />
  );
}
