import { Store, Validators } from '@zenta/core';
import { useDispatch, useSelector } from 'react-redux';
import { useBookingOpener } from '#app/components/bookings/useBookingOpener';
import { useBookingsRefresh } from '#app/components/bookings/useBookingsRefresh';
import { FailureNotice } from '#app/components/failures/FailureNotice';
import { Box } from '#app/design-system/primitives';
import { ScrollView } from '#app/DesignSystem';
import { useIntl } from '#app/intl';
import type { BookingsTabScreenProps } from '#app/routes';
import { BookingImport, Bookings } from '#app/ScreenContents';
import { useBookingImport } from './useBookingImport';

const { SavedBookings, SavedInputs, User } = Store;

export function AccountUpcomingBookings({ navigation }: BookingsTabScreenProps<'Upcoming'>) {
  const lastEmail = useSelector(SavedInputs.selectors.afterSaleEmailSelector);
  useBookingsRefresh();

  return <BookingsTab lastEmail={lastEmail} openOtherTab={() => navigation.navigate('Past')} />;
}

export function AccountPastBookings({ navigation }: BookingsTabScreenProps<'Past'>) {
  const lastEmail = useSelector(SavedInputs.selectors.userEmailSelector);

  return (
    <BookingsTab
      isPast
      lastEmail={lastEmail}
      openOtherTab={() => navigation.navigate('Upcoming')}
    />
  );
}

type Props = { isPast?: boolean; lastEmail?: string; openOtherTab(): void };

function BookingsTab({ isPast = false, lastEmail, openOtherTab }: Props) {
  const { allOldBookingsSelector, allUpcomingBookingsSelector } = SavedBookings.selectors;
  const bookings = useSelector(isPast ? allOldBookingsSelector : allUpcomingBookingsSelector);
  const accountEmail = useSelector(User.selectors.userEmailSelector);
  const openBooking = useBookingOpener();
  const bookingImport = useBookingImport(result => {
    if ((result === 'IMPORTED_PAST_BOOKING') !== isPast) openOtherTab();
  });

  return (
    <ScrollView>
      <BookingImport
        {...bookingImport}
        initialValues={{ booking: '', email: accountEmail || lastEmail || '' }}
        hasBookings={bookings.length > 0}
        handleValidate={Validators.user.importBooking}
      />
      <MissingBookingsNotice />
      <Bookings
        bookings={bookings}
        isLoading={bookingImport.submitting}
        isPastBookings={isPast}
        displayShowMore={isPast}
        onBookingPress={openBooking}
      />
    </ScrollView>
  );
}

/** Without it, the empty list would say that the account has no bookings. */
function MissingBookingsNotice() {
  const { t } = useIntl();
  const dispatch = useDispatch();
  const areMissing = useSelector(User.selectors.userBookingsAreMissingSelector);
  if (!areMissing) return null;

  return (
    <Box padding="xs">
      <FailureNotice
        text={t('common.notLoaded.bookings')}
        onRefresh={() => dispatch(User.actions.fetchBookings())}
      />
    </Box>
  );
}
