import type { toasts as french } from '#core/i18n/fr/shell/toasts';
import type { Translated } from '#core/i18n/translated';

export const toasts: Translated<typeof french> = {
  copyPast: { text: 'Copied to the clipboard' },
  seatTaken: {
    title: 'Another traveller got there first',
    text: {
      head: { one: 'Unfortunately the seat', other: 'Unfortunately the seats' },
      and: 'and',
      body: {
        one: 'is unfortunately no longer available,',
        other: 'are unfortunately no longer available,',
      },
      tail: 'please choose again.',
    },
  },
};
