import type { moreTab as french } from '../fr/moreTab';
import type { Translated } from '../translated';

export const moreTab: Translated<typeof french> = {
  faq: 'Help and FAQs',
  legalInfos: 'Legal information',
  cgv: 'Conditions of sale',
  confidentiality: 'Confidentiality charter',
  live: 'Traffic info',
  booking: 'My bookings',
  newsletter: 'Newsletter',
  version: 'Version',
  accessibility: 'Accessibility',
  settings: 'Settings',
};
