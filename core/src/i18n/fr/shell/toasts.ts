/**
 * Words brief pop-up messages. The seatTaken text is built from head, seat numbers, body and tail,
 * with "et" between seats; head and body must use the same count, or singular and plural would
 * mix.
 */
export const toasts = {
  copyPast: { text: 'Copié dans le presse-papiers' },
  seatTaken: {
    title: 'Un voyageur a été plus rapide',
    text: {
      head: { one: 'La place', other: 'Les places' },
      and: 'et',
      body: {
        one: "n'est malheureusement plus disponible,",
        other: 'ne sont malheureusement plus disponibles,',
      },
      tail: 'merci de faire un autre choix.',
    },
  },
} as const;
