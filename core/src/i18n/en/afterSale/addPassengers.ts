import type { addPassengers as french } from '#core/i18n/fr/afterSale/addPassengers';
import type { Translated } from '#core/i18n/translated';

export const addPassengers: Translated<typeof french> = {
  headerTitle: 'Add passengers',
  title: 'Who is joining you?',
  confirm: 'Got it',
  backToBooking: 'Back to my booking',
  failedToFindSeatTitle: 'No seat is available in your ZENTA car',
  failedToFindSeat: [
    'Unfortunately we could not find a place near yours for your little traveler. We invite you to modify the placement of your tickets or to make an exchange for another train.',
    'For more information, see our',
    'dedicated page.',
  ],
  documentTitle: 'Add passengers - ZENTA',
  validForTheEntireReservation: 'They will be added to every journey in your booking.',
  badgeTitle: 'One more adult? ',
  badgeLink: "Here's what to do",
  validForEntireReservation: 'For the whole booking',
  travelers: {
    children: {
      title: 'Child',
      description: 'Under 12',
      descriptionOfThePlace: 'Under 12, with their own seat',
      priceInfo: '€8 per train',
      priceInfoAddPassenger: '+€8 per child, per train',
      info: {
        title: 'Travelling with a child',
        content:
          '<div><p>Children under 12 travel for €8 per train, with their own seat and luggage.</p>' +
          '<p>They must be with an adult. We will seat them as close to you as we can.</p></div>',
      },
    },
    nbBabies: {
      title: 'Little One',
      description: 'Under 4',
      descriptionOfThePlace: 'Under 4, on your lap',
      priceInfo: 'Free',
      priceInfoAddPassenger: 'Free',
      info: {
        title: 'Travelling with a Little One',
        content:
          '<div><p>Little Ones under 4 travel free on your lap, one per adult.</p>' +
          '<p>To give them a seat of their own, add them as a child.</p></div>',
      },
    },
    pets: {
      title: 'Animal',
      descriptionOfThePlace: '',
      priceInfo: '€10 per train',
      priceInfoAddPassenger: '+€10 per pet, per train',
      info: {
        title: 'Travelling with a pet',
        content:
          '<div><p>Pets travel for €10 per train, one per adult:</p>' +
          '<ul style="list-style-type: disc">' +
          '<li>small ones in a closed bag or carrier</li>' +
          '<li>large ones at your feet, on a lead and muzzled</li></ul>' +
          '<p>Guide dogs and assistance dogs travel free.</p></div>',
      },
    },
  },
  modal: {
    title: 'Adding an adult',
    description: 'An adult cannot be added to an existing booking.',
    description1: 'Make a new booking for them on the same train.',
    description2: 'To sit together, pick a seat for them near yours.',
  },
  cta: { addOutboundOptions: 'Add outbound options' },
};
