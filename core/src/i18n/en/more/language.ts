import type { language as french } from '../../fr/more/language';
import type { Translated } from '../../translated';

export const language: Translated<typeof french> = {
  title: 'Language',
};
