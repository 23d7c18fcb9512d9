import { Store } from '@zenta/core';
import { useDispatch, useSelector } from 'react-redux';
import { NetworkProblem } from '../../../components/failures/NetworkProblem';
import { CentredBallsLoader } from '../../../design-system/loaders/BallsLoader';
import { useGreyNavigationBarColor } from '../../../Hooks';
import type { AfterSalesScreenProps } from '../../../routes';
import { ActiveBookingView } from './ActiveBookingView';
import { CancelledBookingView } from './CancelledBookingView';
import { useBookingLink } from './link/useBookingLink';
import { useFreshStart } from './useFreshStart';
import { useLoginFailurePage, usePendingPayments, useSavedCopy } from './useOpening';
import { usePageStatus } from './usePageStatus';

const { actions, selectors } = Store.AfterSale;

type Props = AfterSalesScreenProps<'Booking'>;

export function Booking(props: Props) {
  const { isStarting } = useBookingLink(props.route.params);
  useGreyNavigationBarColor();

  // Until the link has been handled, the store holds whichever booking was open before.
  return isStarting ? <CentredBallsLoader /> : <OpenBooking {...props} />;
}

function OpenBooking({ navigation, route: { params } }: Props) {
  const dispatch = useDispatch();
  const loadedNumber = useSelector(selectors.bookingNumberSelector);
  const { cancelledBooking } = useSelector(selectors.bookingRulesSelector);
  const bookingNumber = params?.bookingNumber ?? loadedNumber ?? '';
  const status = usePageStatus();
  useFreshStart();
  useSavedCopy(bookingNumber);
  useLoginFailurePage();
  usePendingPayments();

  const tryAgain = () => {
    // New parameters have a link followed again.
    if (params?.encryptedData && !loadedNumber) navigation.setParams({ ...params });
    else dispatch(actions.fetchBooking(bookingNumber));
  };

  if (status === 'loading') return <CentredBallsLoader />;
  if (status === 'failed') return <NetworkProblem onRefresh={tryAgain} />;
  if (cancelledBooking) return <CancelledBookingView />;
  return <ActiveBookingView bookingNumber={bookingNumber} />;
}
