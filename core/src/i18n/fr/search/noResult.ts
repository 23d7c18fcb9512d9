/**
 * Words an empty search, suggesting other criteria or, through bookButton, the outbound trip
 * alone.
 */
export const noResult = {
  title: 'Aucun train ce jour-là',
  content: 'Essayez une autre date ou une gare voisine.',
  button: 'Modifier vos critères',
  bookButton: "Réserver l'aller seul",
} as const;
