import type { cartHandler as french } from '#core/i18n/fr/checkout/cartHandler';
import type { Translated } from '#core/i18n/translated';

export const cartHandler: Translated<typeof french> = {
  whoTravels: 'Who is travelling?',
  includedOptions: { one: 'included option', other: 'included options' },
  pack: 'Fare',
  options: { one: 'Additional option', other: 'Additional options' },
  seatUnassigned: 'Seat allocated automatically',
  cta: { opened: 'Hide ticket', closed: 'View ticket' },
  total: {
    inbound: 'Total inbound journey',
    outbound: 'Total outbound journey',
    both: 'Total round trip',
    generic: 'Total',
  },
  leftToPay: {
    inbound: 'Left to pay for the inbound journey',
    outbound: 'Left to pay for the outbound journey',
    both: 'Left to pay',
  },
};
