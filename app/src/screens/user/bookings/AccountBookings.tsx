import { useFocusEffect } from '@react-navigation/native';
import { Store, Validators } from '@zenta/core';
import { useCallback, useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useAccountBookingPressHandler } from '#app/components/bookings/useAccountBookingPressHandler';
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
  useRefreshOnFocus();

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
  const { oldBookingsSelector, upcomingBookingsSelector, userEmailSelector } = User.selectors;
  const bookings = useSelector(isPast ? oldBookingsSelector : upcomingBookingsSelector);
  const accountEmail = useSelector(userEmailSelector);
  const openBooking = useAccountBookingPressHandler();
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

/** Reloads the lists, and then the copies stored on the device for offline use. */
function useRefreshOnFocus() {
  const dispatch = useDispatch();
  const status = useSelector(User.selectors.userBookingsStatusSelector);
  const isAwaited = useRef(false);

  // No callback: the request is dropped when whoever opened the tab has just made the same one.
  useEffect(() => {
    if (!isAwaited.current || status === 'loading') return;
    isAwaited.current = false;
    if (status === 'success') dispatch(SavedBookings.actions.refreshUpcomingBookingsCrm());
  }, [dispatch, status]);

  useFocusEffect(
    useCallback(() => {
      isAwaited.current = true;
      dispatch(User.actions.fetchBookings());
    }, [dispatch]),
  );
}
