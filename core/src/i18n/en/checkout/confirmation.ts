import type { confirmation as french } from '#core/i18n/fr/checkout/confirmation';
import type { Translated } from '#core/i18n/translated';

export const confirmation: Translated<typeof french> = {
  title: 'Your booking is confirmed!',
  mobileTitle: 'Confirmation',
  subtitle: 'We have emailed you the details. Have a good trip!',
  detailsFollow:
    'Your booking is paid, and its details will follow. Check your connection, then refresh.',
  bookingNumber: 'Your booking number',
  myBookings: 'My bookings',
  documentTitle: 'Confirmation - ZENTA',
  createMyAccountButton: {
    title: 'Create my account',
    description1: 'Save time on your next booking: ',
    linkDescription: 'create your account',
    description2: ' and keep all your tickets in one place.',
  },
  actions: {
    accessMyBooking: 'View my booking',
    addOptions: 'Add options',
    bookAgain: 'Book another trip',
    addToCalendar: 'Add to my calendar',
    shareMyBooking: 'Share my trip',
  },
  shareMessage: {
    head: 'I booked this trip',
    outbound:
      'Departure from {{departureStation}} on {{departureDate}} at {{departureTime}}. Arrival in {{arrivalStation}} at {{arrivalTime}}',
    inbound:
      'Return on {{departureDate}} from {{departureStation}} at {{departureTime}}. Arrival in {{arrivalStation}} at {{arrivalTime}}',
    onBoardOf: {
      one: ' aboard ZENTA {{trainNumbers0}}.',
      other: ' aboard ZENTA {{trainNumbers0}} and {{trainNumbers1}}.',
    },
  },
};
