import { type CommonTypes, Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { NetworkProblem } from '#app/components/failures/NetworkProblem';
import { useCause } from '#app/components/failures/useCause';
import { CentredBallsLoader } from '#app/design-system/loaders/BallsLoader';
import { useGreyNavigationBarColor } from '#app/Hooks';
import type { AfterSalesScreenProps } from '#app/routes';
import { ActiveBookingView } from './ActiveBookingView';
import { CancelledBookingView } from './CancelledBookingView';
import { useBookingLink } from './link/useBookingLink';
import { useFreshStart } from './useFreshStart';
import { useBrokenLinkPage, usePendingPayments, useSavedCopy } from './useOpening';
import { usePageStatus } from './usePageStatus';
import { useReloadOfCopy, useRetry } from './useRetry';

const { selectors } = Store.AfterSale;

type Props = AfterSalesScreenProps<'Booking'>;

const failureSelector = (state: CommonTypes.RootState) =>
  selectors.authErrorSelector(state) ?? selectors.bookingErrorSelector(state);

export function Booking(props: Props) {
  const { isStarting } = useBookingLink(props.route.params);
  useGreyNavigationBarColor();

  // Until the link has been handled, the store holds whichever booking was open before.
  return isStarting ? <CentredBallsLoader /> : <OpenBooking {...props} />;
}

function OpenBooking(props: Props) {
  const loadedNumber = useSelector(selectors.bookingNumberSelector);
  const { cancelledBooking } = useSelector(selectors.bookingRulesSelector);
  const bookingNumber = props.route.params?.bookingNumber ?? loadedNumber ?? '';
  const status = usePageStatus();
  const cause = useCause(failureSelector);
  const retry = useRetry(props, bookingNumber);
  useReloadOfCopy(retry, cause);
  useFreshStart();
  useSavedCopy(bookingNumber);
  useBrokenLinkPage(!!bookingNumber || !!props.route.params?.encryptedData);
  usePendingPayments();

  if (status === 'loading') return <CentredBallsLoader />;
  if (status === 'failed') return <NetworkProblem cause={cause} onRefresh={retry} />;
  if (cancelledBooking) return <CancelledBookingView />;
  return <ActiveBookingView bookingNumber={bookingNumber} />;
}
