import type { contactForm as french } from '#core/i18n/fr/sale/contactForm';
import type { Translated } from '#core/i18n/translated';

export const contactForm: Translated<typeof french> = {
  title: 'Your details',
  whoBooks: 'Who is booking?',
  clientInfo: 'Contact information',
  whoTravels: 'Who is travelling?',
  whoTravelsInfo: "Each ticket carries a name, so enter it as it appears on the passenger's ID.",
  assistanceLink: 'Need help at the station?',
  parentID: "A parent's ID",
  noResult: 'No results found',
  passengerChoice: 'Passenger',
  selectPassenger: 'Choose a passenger',
  me: 'Me',
  newPassenger: 'New passenger',
  addToFavourites: 'Add to my favourite travellers',
  addToFavouritesDisclaimer:
    'Make sure that this person, or their legal guardian, agrees to their details being saved in your account.',
  missingData: "Some of this passenger's details are missing",
  separatedInfo: {
    outboundSeparation: 'Your outbound seats are not together.',
    inboundSeparation: 'Your inbound seats are not together.',
    info1: 'This train is nearly full.',
    info2: 'To sit together, try another time.',
    selectNewTrain: 'Choose another train',
    status: { sameCar: 'You are in the same coach', differentCar: 'You are in different coaches' },
  },
  emergency: { subtitle: 'So that we can reach you in an emergency', title: 'Emergency contact' },
  largeFamily: {
    subtitle: 'Enter your card number and the community that issued it',
    title: 'Large family',
  },
  terms: {
    acknowledgement: 'I have read and accept the ',
    conditions: 'conditions of sale',
    approval: "I would like to receive offers from ZENTA's partners by email",
    refusal: 'I do not want to receive offers from ZENTA by email',
  },
  disclaimer: {
    title: 'LEGAL NOTICE',
    disclaimerContent: [
      'ZENTA uses the details you enter to manage your booking and keep you informed about your trip. You can see, correct or erase them, as explained in our ',
      'confidentiality and cookies charter',
      '. If you have an account, please also read ',
      'the general conditions',
      ' of use and our legal information.',
    ],
    userPreferencesIsKnownContent: [
      'You chose which offers to receive when you created your account. You can change your mind at any time under ',
      '"My Information"',
      '.',
    ],
  },
  nbBabies: { title: 'Little One #', subtitle: "Travels on an adult's lap" },
};
