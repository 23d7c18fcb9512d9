import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { useGreyNavigationBarColor } from '../../../Hooks';
import type { AfterSalesScreenProps } from '../../../routes';
import { ActiveBookingView } from './ActiveBookingView';
import { BookingLoader } from './BookingLoader';
import { CancelledBookingView } from './CancelledBookingView';
import { useBookingLink } from './link/useBookingLink';
import { useFreshStart } from './useFreshStart';
import { useLoginFailurePage, usePendingPayments, useSavedCopy } from './useOpening';

const { selectors } = Store.AfterSale;

export function Booking({ route: { params } }: AfterSalesScreenProps<'Booking'>) {
  const { isStarting } = useBookingLink(params);
  useGreyNavigationBarColor();

  // Until the link has been handled, the store holds whichever booking was open before.
  return isStarting ? <BookingLoader /> : <OpenBooking wantedNumber={params?.bookingNumber} />;
}

function OpenBooking({ wantedNumber }: { wantedNumber?: string }) {
  const loadedNumber = useSelector(selectors.bookingNumberSelector);
  const hasData = useSelector(selectors.bookingHasDataSelector);
  const { cancelledBooking } = useSelector(selectors.bookingRulesSelector);
  const bookingNumber = wantedNumber ?? loadedNumber ?? '';
  useFreshStart();
  useSavedCopy(bookingNumber);
  useLoginFailurePage();
  usePendingPayments();

  if (!hasData) return <BookingLoader />;
  if (cancelledBooking) return <CancelledBookingView />;
  return <ActiveBookingView bookingNumber={bookingNumber} />;
}
