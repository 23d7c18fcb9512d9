import type { noResult as french } from '../../fr/search/noResult';
import type { Translated } from '../../translated';

export const noResult: Translated<typeof french> = {
  title: 'No trains that day',
  content: 'Try another date or a nearby station.',
  button: 'MODIFY YOUR CRITERIA',
  bookButton: 'Book outbound only',
};
