/**
 * Asks the user to turn off the browser's automatic translation and then reload, in that order.
 */
export const browserTranslationIssue = {
  title: 'La traduction automatique perturbe cette page',
  text: 'Désactivez-la dans votre navigateur, puis rechargez la page. ZENTA existe en français et en anglais.',
  buttonLabel: 'Recharger la page',
} as const;
