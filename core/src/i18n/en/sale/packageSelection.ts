import type { packageSelection as french } from '#core/i18n/fr/sale/packageSelection';
import type { Translated } from '#core/i18n/translated';

export const packageSelection: Translated<typeof french> = {
  title: 'Choose your fare',
  wheelChairTitle: 'Travelling in a wheelchair on this train',
  textSelectButton: 'Choose',
  included: 'Included',
  plusTitle: 'ZENTA PLUS',
  flexTitle: 'ZENTAFLEX',
  reduction: 'Discount',
  perPassenger: 'per passenger',
  perPassengerAndJourney: 'per passenger, per journey',
  full: 'Sold out',
  familyCardInfo: 'The large family discount is applied in your basket.',
  addLuggage: 'Add luggage',
  withoutChangingSeat: 'Without changing seat',
  physicalRemainingSeat: { one: '1 last seat', other: '{{count}} last seats' },
  requiredOptionsTitle: 'Included for each passenger',
  benchDescription: [
    'A side bench in the corridor',
    'No table or power socket',
    'No seat choice',
    'Hand luggage included',
  ],
  benchDescriptionLink: 'What is a side bench?',
  recommendedText: 'Recommended',
  optionsCanBeLostDesc:
    'This train is nearly full. If you travel on a side bench, you lose your ZENTA PLUS options and your choice of seat.',
};
