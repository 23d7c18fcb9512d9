import type { language as french } from '#core/i18n/fr/more/language';
import type { Translated } from '#core/i18n/translated';

export const language: Translated<typeof french> = {
  title: 'Language',
};
