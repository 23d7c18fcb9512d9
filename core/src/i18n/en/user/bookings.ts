import type { bookings as french } from '#core/i18n/fr/user/bookings';
import type { Translated } from '#core/i18n/translated';

export const bookings: Translated<typeof french> = {
  title: 'My bookings',
  emptyComing: 'No upcoming trips. Why not plan your next one?',
  emptyPast: 'Your past trips will appear here.',
  import: 'Add a booking',
  info: 'You will find this 6-character number in your confirmation email.',
  forgottenBookingNumber: 'Forgotten your booking number?',
  cta: 'Find my booking',
  showMore: 'Show more bookings',
  bookingReference: 'Booking number %{bookingReference}',
  bookingReferenceHead: 'Booking',
  outbound: 'Outbound : %{date}',
  inbound: 'Return : %{date}',
  tabs: { upcoming: 'Upcoming', past: 'Past' },
  email: { label: 'Email address', placeholder: 'camille@zenta.example' },
  bookingNumber: { label: 'Booking number', placeholder: 'A1BC23' },
  upcomingBooking: {
    title: 'Add a booking',
    infoText: 'You will find this 6-character number in your confirmation email.',
    forgottenBookingCode: 'Forgotten your booking number?',
    button: 'Find my booking',
    inputEmail: { label: 'Email address', placeholder: 'camille@zenta.example' },
    inputBooking: { label: 'Booking number', placeholder: 'A1BC23' },
    canceledBooking: {
      message: 'This booking has been cancelled. If you received a voucher, ',
      link: 'see how to have it refunded.',
    },
  },
};
