import type { user as french } from '#core/i18n/fr/user';
import type { Translated } from '#core/i18n/translated';
import { bookings } from './bookings';
import { passwords } from './passwords';
import { payments } from './payments';
import { session } from './session';

export const user: Translated<typeof french> = {
  documentTitle: 'My account - ZENTA',
  account: {
    welcome: 'Welcome to your account',
    newBooking: 'Book a trip',
    hello: { day: 'Hello {{name}},', night: 'Hello {{name}},' },
    deleteAccount: { link: 'Delete my account' },
  },
  menu: {
    myAccount: 'My account',
    myBookings: 'My bookings',
    myCreditCards: 'My payment cards',
    myFavorites: 'My favourites',
    myInformation: 'My information',
    myVouchers: 'My vouchers',
    logout: 'Log out',
    migrateAccount: 'Switch to Ravlid VARN',
    activateIdentifier: 'Activate my Ravlid VARN account',
  },
  accountInfo: {
    documentTitle: 'Create my account - ZENTA',
    metaDescription: '',
    cta: 'Create my account',
    migrate: 'Switch to Ravlid VARN',
    heading: 'Tell us about yourself',
    title: 'Create an account',
    connectedTitle: 'All aboard {{name}}',
    terms: {
      approval: "I would like to receive offers from ZENTA's partners by email",
      refusal: 'I do not want to receive offers from ZENTA by email',
      overFifteen: 'I confirm that I am over 15',
      acknowledgement: 'I have read and accept the ',
      cgu: 'terms of use',
      ravlidAccount: ' of the Ravlid VARN account',
      personalData: 'data protection policy',
      connectCgu: 'Ravlid VARN terms of use',
      zentaIdentifier: ' of the ZENTA account',
      andThe: ' and the ',
      connectDcp: 'Ravlid VARN data protection policy',
      cguTitle: 'Terms of use',
      myRavlid: 'My Ravlid VARN account',
    },
    disclaimer: {
      content1: 'I acknowledge having read, understood and agreed to all the ',
      link1: 'Terms and Conditions',
      link2: 'Learn more',
      content2: ' about your rights, the conservation of your data and ways to contact us',
    },
  },
  progress: { status: 'Your profile so far' },
  accountUpdate: {
    myInformation: 'My information',
    birthDate: 'Date of birth',
    zipCode: 'Postcode',
    email: 'Email address',
    phoneNumber: 'Mobile number',
    save: 'Save',
    updatePassword: 'Change my password',
    deleteAccount: 'Request deletion of my data',
    restrictedUpdate: [
      'Some details cannot be changed here. Go to ',
      'this page',
      ' to update them.',
    ],
    info: {
      disruption: 'So that we can reach you if your journey is disrupted.',
      marketing: 'So that we can show you deals on trains from your area.',
    },
  },
  validationModal: {
    title: 'Your details have been saved',
    confirmUpdatePassword: 'Your password has been changed',
    close: 'Close',
  },
  accountCompletion: {
    completionRate: 'Profile completed at %{completionRate}%',
    contactInformation: 'Complete my details',
    creditCards: 'Add a payment card',
    favoriteDepartureStation: 'Choose my favourite station',
    favouritesTrips: 'Add a favourite trip',
  },
  deleteAccountModal: {
    title: 'Delete your account?',
    description:
      'Your details, favourites and cards will be permanently deleted. Your tickets will still be valid.\nTo find out more:',
    cguZenta: 'ZENTA terms of use',
    cguVARN: 'Ravlid VARN terms',
    dcp: 'personal data',
    and: ' and ',
    confirm: 'Delete my account',
    cancel: 'Keep my account',
    error: {
      message:
        'Your attempt to delete your account could not be completed. Please check your wifi connexion or fill in the',
      link: 'online form',
    },
  },
  ...session,
  ...passwords,
  bookings,
  ...payments,
};
