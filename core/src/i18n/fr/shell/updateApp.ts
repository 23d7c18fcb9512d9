/**
 * Words the prompt to update the app; continue is the button that puts it off.
 */
export const updateApp = {
  title: 'Une mise à jour est nécessaire',
  subtitle: "Une nouvelle version de l'appli ZENTA vous attend.",
  cta: 'Mettre à jour',
  continue: 'Plus tard',
  version: 'Version',
} as const;
