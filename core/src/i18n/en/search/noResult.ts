import type { noResult as french } from '#core/i18n/fr/search/noResult';
import type { Translated } from '#core/i18n/translated';

export const noResult: Translated<typeof french> = {
  title: 'No trains that day',
  content: 'Try another date or a nearby station.',
  button: 'MODIFY YOUR CRITERIA',
  bookButton: 'Book outbound only',
};
