import type { moreTab as french } from '#core/i18n/fr/more/moreTab';
import type { Translated } from '#core/i18n/translated';

export const moreTab: Translated<typeof french> = {
  faq: 'Help and FAQs',
  legalInfos: 'Legal information',
  cgv: 'Conditions of sale',
  confidentiality: 'Privacy policy',
  live: 'Live trains',
  booking: 'My bookings',
  newsletter: 'Newsletter',
  version: 'Version',
  accessibility: 'Accessibility',
  settings: 'Settings',
};
