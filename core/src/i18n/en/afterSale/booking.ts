import type { booking as french } from '#core/i18n/fr/afterSale/booking';
import type { Translated } from '#core/i18n/translated';

export const booking: Translated<typeof french> = {
  title: 'My booking',
  bookingNumber: 'Booking no. ',
  downloadTicket: 'Access your tickets',
  downloadTicketWeb: ['Download your tickets here,', 'or find them in'],
  applicationName: 'the ZENTA app',
  reservationChanges: 'Your trip has changed',
  modifyMyTrip: 'Change my trip',
  informationTitle: 'Useful information',
  askAssistance: 'Request assistance',
  vouchers: 'My vouchers',
  vouchersSubText: 'The vouchers linked to this booking',
  readyToGo: 'Ready to board',
  savedCopy: 'This is the copy saved on this device. It will be updated as soon as possible.',
  copiedBookingNumber: 'Booking number copied',
  share: 'Share my trip',
  addToCalendar: 'Add to my calendar',
  stayOnTrain: {
    button: {
      label: 'Stay on the %{origin} - %{destination} train',
      description: 'Keep this train at no extra cost',
    },
  },
  changeTicketDate: { title: 'Change date or time' },
  infoModification: {
    title: 'Change passenger details',
    price: '€10',
    description: ' per name change',
    freeModification: { price: 'Free', description: ' for this booking' },
  },
  addPassengers: {
    title: 'Add a child or a pet',
    description: ['€8', ' per child and ', '€10', ' per pet, for each train'],
  },
  addOptionOrModifyInfo: {
    title: 'Add options or change my details',
    childModification: { price: '€8', description: ' per child, per train' },
    bikeModification: { price: 'Optional', description: ' for each bike' },
    petModification: { price: '€10', description: ' per pet, per train' },
    luggageModification: { price: 'Optional', description: ' for each extra bag' },
    pramModification: { price: 'Free', description: ' for a pram' },
    seatMap: { description: 'Choose your seat' },
    zentaPlus: { description: 'Upgrade to ZENTA PLUS' },
    infoModification: {
      title: 'Change passenger details',
      price: '€10',
      description: ' per name change',
      freeModification: {
        price: 'Free',
        description: ['Change passenger details ', 'free of charge', ' on this booking.'],
      },
    },
  },
  myVouchers: { title: 'My vouchers', description: 'The vouchers linked to this booking' },
  sellMySeat: { title: 'Resell my seat', description: 'Get a voucher if someone takes it' },
  blockedTooManyItems: {
    strongText: 'Nothing more can be added to this booking in the app. ',
    normalText: 'It holds the maximum number of items. To add another, ',
    contactText: 'contact our customer service team',
    phoneNumberText: ' in writing or by phone.',
  },
};
