import { Store, Validators } from '@zenta/core';
import { useSelector } from 'react-redux';
import { useBookingPressHandler } from '#app/components/bookings/useBookingPressHandler';
import { useBookingsRefresh } from '#app/components/bookings/useBookingsRefresh';
import { ScrollView } from '#app/DesignSystem';
import type { BookingsTabScreenProps } from '#app/routes';
import { BookingImport, Bookings as BookingsView } from '#app/ScreenContents';
import { useErrorHandler, useIsImporting, useSubmitHandler } from './bookingImport';
import { useBookingAddedEffect } from './useBookingAddedEffect';

const { selectors } = Store.SavedBookings;

function UpcomingBookings({ navigation, route }: BookingsTabScreenProps<'Upcoming'>) {
  useBookingsRefresh();

  return (
    <BookingsTab email={route.params?.email} openOtherTab={() => navigation.navigate('Past')} />
  );
}

const PastBookings = ({ navigation }: BookingsTabScreenProps<'Past'>) => (
  <BookingsTab isPast openOtherTab={() => navigation.navigate('Upcoming')} />
);

/** The two lists of the bookings stored on the device. */
export const Bookings = { UpcomingBookings, PastBookings };

type Props = { isPast?: boolean; email?: string; openOtherTab(): void };

function BookingsTab({ isPast = false, email, openOtherTab }: Props) {
  const { oldBookingsSelector, upcomingBookingsSelector } = selectors;
  const bookings = useSelector(isPast ? oldBookingsSelector : upcomingBookingsSelector);
  const lastEmail = useSelector(Store.SavedInputs.selectors.afterSaleEmailSelector);
  const openBooking = useBookingPressHandler();

  return (
    <ScrollView keyboardShouldPersistTaps="handled">
      <BookingImport
        initialValues={{ booking: '', email: email || lastEmail || '' }}
        hasBookings={bookings.length > 0}
        handleValidate={Validators.user.importBooking}
        handleSubmit={useSubmitHandler(useBookingAddedEffect(openOtherTab, isPast))}
        submitting={useIsImporting()}
        errorMessage={useErrorHandler()}
      />
      <BookingsView
        bookings={bookings}
        isPastBookings={isPast}
        displayShowMore={isPast}
        onBookingPress={booking => openBooking(booking)}
      />
    </ScrollView>
  );
}
