import type { zentaland as french } from '#core/i18n/fr/search/zentaland';
import type { Translated } from '#core/i18n/translated';

export const zentaland: Translated<typeof french> = {
  title: 'ZENTALAND',
  webTitle: 'ZENTALAND, the price map',
  infoPrice: 'Best prices found for your search, subject to availability.',
  noResults:
    "Oops! Looks like we couldn't find any trips matching your search criteria. You can modify them to find your ideal trip.",
  zoomIn: 'Zoom in',
  zoomOut: 'Zoom out',
  filters: {
    title: 'Filters',
    type: 'Type of train',
    highSpeed: 'High speed',
    classicSpeed: 'Classic train',
    monoSegment: 'Direct journeys only',
    budget: 'Budget',
    max: 'Up to',
  },
};
