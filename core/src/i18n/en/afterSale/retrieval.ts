import type { retrieval as french } from '#core/i18n/fr/afterSale/retrieval';
import type { Translated } from '#core/i18n/translated';

export const retrieval: Translated<typeof french> = {
  loginByEmail: {
    title: 'My tickets',
    heading: 'Find your booking',
    bookingNumberTip: 'You will find this 6-character number in your confirmation email.',
    forgotLink: 'Forgotten your booking number?',
    noUserFound:
      'No user was found for the provided email/booking number combination. \nPlease check the data provided and try again.',
    noBooking:
      'No booking was found for the provided email/booking number combination. \nPlease check the data provided and try again.',
    notAvailableForToOrGroup:
      'Your file has been reserved through a Travel Agency / Tour Operator. Please contact your point of sale for any after-sales operation, or information regarding your reservation.',
    email: { label: 'Email address', placeholder: 'camille@zenta.example' },
    bookingNumber: { label: 'Booking number', placeholder: 'A1BC23' },
  },
  forgottenBookingNumber: {
    title: 'Find my booking',
    sectionTitle: 'Forgotten booking number',
    infos:
      'Enter your journey and the email address you booked with, and we will send you your booking number.',
    subInfo:
      'We only use these details to find your booking. To exercise your rights over your data, use ',
    address: 'this form',
    moreInfo: 'To find out more, read our ',
    link: 'privacy policy',
    noUserFound: 'No booking was found for the provided data. Please check it. If it is correct, ',
    textLink: 'see our help pages.',
    confirmModalContent:
      'We have just emailed you your booking number.\nRemember to check your junk folder.',
    documentTitle: 'Find my booking - ZENTA',
    form: {
      destination: { label: 'Arrival', placeholder: 'Arrival station' },
      emailAddress: { label: 'Email address', placeholder: 'camille@zenta.example' },
      origin: { label: 'Departure', placeholder: 'Departure station' },
      outboundDate: { label: 'Outbound date', placeholder: 'Choose a date' },
    },
  },
};
