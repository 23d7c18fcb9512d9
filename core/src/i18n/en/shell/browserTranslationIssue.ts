import type { browserTranslationIssue as french } from '#core/i18n/fr/shell/browserTranslationIssue';
import type { Translated } from '#core/i18n/translated';

export const browserTranslationIssue: Translated<typeof french> = {
  title: 'Automatic translation is disrupting this page',
  text: 'Turn it off in your browser, then reload the page. ZENTA is available in French and English.',
  buttonLabel: 'Reload page',
};
